/**
 * Runs while the game's script is still under way. It sees to it that script, styles and pictures of the page arrive, and
 * remembers what the packaged app reports meanwhile. It has a file of its own because a website may forbid scripts within
 * a page. The page waits for it: Safari's engine would put an `async` one off until the game's script has come.
 */
window.reported = { ready: false, away: false, offline: false };
for (const [event, news] of [
  ['deviceready', { ready: true }],
  ['pause', { away: true }],
  ['resume', { away: false }],
  ['offline', { offline: true }],
  ['online', { offline: false }],
])
  document.addEventListener(event, () => Object.assign(window.reported, news));

// Where this runs, nobody needs the page's own way to ask for it again.
document.addEventListener('readystatechange', () => document.getElementById('again')?.remove(), { once: true });

addEventListener(
  'error',
  ({ target, error, filename }) => {
    // What arrives cut in half can't be read.
    const half = error instanceof SyntaxError && [...document.scripts].find(({ src }) => src === filename);
    const lost = half || target;
    if (lost.matches?.('script, link[rel=stylesheet], img')) askAgain(lost);
  },
  true,
);

// A network may also fall silent: then nothing is lost, and nothing comes.
setTimeout(async () => {
  if (window.game) return;
  let silence;
  const wait = (patience = 10_000) => {
    clearTimeout(silence);
    silence = setTimeout(() => {
      if (window.game) return;
      if (!isWhite()) return offer();
      // It begins anew once there are styles to be had: the network may be gone, or just slow.
      reach(() => (isWhite() ? location.reload() : wait()), wait);
    }, patience);
  };
  // Firefox keeps to itself what is still arriving. After 20 s it asks for it a second time: only then can it be heard.
  wait(CSS.supports('-moz-appearance', 'none') ? 25_000 : undefined);
  // A slow one still brings the script: Chromium gives out what has come of it so far, and asks nobody for it again. Other
  // browsers may, and hear as well whether anything comes.
  const { body } = await fetch(document.querySelector('script[type=module]').src, { cache: 'force-cache' });
  const pieces = body.getReader();
  while (!window.game && !(await pieces.read()).done) wait();
  // The rest of a second copy would only hold up the title's pictures.
  void pieces.cancel();
}, 10_000);

/** While its styles are under way the page shows nothing, and feels no tap. Lost ones leave it in plain text. */
function isWhite() {
  return !document.querySelector('link[rel=stylesheet]').sheet;
}

/** Three times quickly, then it is up to a tap. The page can do without a picture. */
function askAgain(lost) {
  const part = lost.src ? 'src' : 'href';
  const tries = Number(lost.dataset.tries ?? 1);
  const ask = () => {
    const copy = document.createElement(lost.localName);
    for (const { name, value } of lost.attributes) copy.setAttribute(name, value);
    copy.dataset.tries = tries + 1;
    // By an address that is new each time: the browser may have kept what came in halves.
    copy[part] = `${lost[part].split('?')[0]}?${Date.now()}`;
    lost.replaceWith(copy);
  };
  if (tries < 3) setTimeout(ask, 700);
  else if (!lost.matches('img')) offer();
}

function offer() {
  // The newest thing that the game can't do without: Chrome has it since version 93, Safari since 15.4.
  if (!Object.hasOwn) return say('Tumblewick needs a newer browser.');
  // Browsers keep a page's files from it where somebody has opened it from a folder.
  if (location.protocol === 'file:') return say('Tumblewick needs a web server.');
  say('Tap to try again');
  addEventListener('pointerup', beginAnew, { once: true });
}

function beginAnew() {
  if (window.game) return;
  say('Loading...');
  // Until the network answers, the game may have come all the same.
  reach(() => window.game || location.reload(), offer);
}

function say(words) {
  document.getElementById('progress_count').textContent = words;
}

/** Without a network a browser would put a page of its own in place of this one, for good. */
function reach(answered, silent) {
  // Firefox holds a fetch back while styles are under way.
  const styles = new XMLHttpRequest();
  styles.onload = answered;
  styles.onerror = styles.ontimeout = () => silent();
  styles.timeout = 20_000;
  styles.open('GET', `${document.querySelector('link[rel=stylesheet]').href}?${Date.now()}`);
  styles.send();
}
