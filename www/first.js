/**
 * Runs while the game's script is still under way. It sees to it that script, styles and pictures of the page arrive, and
 * remembers what the packaged app reports meanwhile. It has a file of its own because a website may forbid scripts within
 * a page.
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
  if (window.game && !isWhite()) return;
  let silence;
  const wait = (patience = 10_000) => {
    clearTimeout(silence);
    silence = setTimeout(() => {
      if (!window.game) offer(() => window.game || location.reload());
      if (!isWhite()) return;
      // It begins anew once there are styles to be had: the network may be gone, or just slow. Firefox holds a fetch back.
      const styles = new XMLHttpRequest();
      styles.onload = () => isWhite() && location.reload();
      styles.onerror = () => wait();
      styles.open('GET', `${document.querySelector('link[rel=stylesheet]').href}?again`);
      styles.send();
    }, patience);
  };
  // Firefox keeps to itself what is still arriving. After 20 s it asks for it a second time: only then can it be heard.
  wait(CSS.supports('-moz-appearance', 'none') ? 25_000 : undefined);
  // A slow one still brings the script: Chromium gives out what has come of it so far, and asks nobody for it again. Other
  // browsers may, and hear as well whether anything comes.
  const { body } = await fetch(document.querySelector('script[type=module]').src, { cache: 'force-cache' });
  const pieces = body.getReader();
  while (!(await pieces.read()).done) wait();
}, 10_000);

/** Without its styles the page shows nothing, and feels no tap. Safari has the game wait behind it. */
function isWhite() {
  return !document.querySelector('link[rel=stylesheet]').sheet && !window.game?.stage.now;
}

/** Three times quickly, then whenever somebody taps. The page can do without a picture. */
function askAgain(lost) {
  const part = lost.src ? 'src' : 'href';
  const [address, tries = 1] = lost[part].split('?try=');
  const ask = () => {
    const copy = document.createElement(lost.localName);
    for (const { name, value } of lost.attributes) copy.setAttribute(name, value);
    copy[part] = `${address}?try=${Number(tries) + 1}`;
    lost.replaceWith(copy);
  };
  if (tries % 3) setTimeout(ask, 700);
  else if (!lost.matches('img')) offer(ask);
}

function offer(tryAgain) {
  // The newest thing that the game can't do without: Chrome has it since version 93, Safari since 15.4.
  const words = Object.hasOwn ? 'Tap to try again' : 'Tumblewick needs a newer browser.';
  document.getElementById('progress_count').textContent = words;
  addEventListener('pointerup', tryAgain, { once: true });
}
