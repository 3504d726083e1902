import { afterEach, expect, test, vi } from 'vitest';
import { createGame } from '../../game/controller';
import { silentHost } from '../../game/host';
import { library } from '../../game/library';
import { checkLinkStatus } from '../../platform/links';
import { linkButtons } from '../../www/AllLinkButtons';

afterEach(() => void vi.unstubAllGlobals());

const settings = {
  service: 'https://links.example',
  portal: 'https://portal.example/zuli',
  partner: 'partner.example',
  partnerPortal: 'games.example',
};

/** Each reply is the text of an answer, or a status that is no success. */
function serve(...replies: (string | number)[]) {
  const sent: string[] = [];
  vi.stubGlobal('fetch', async (address: string, { body }: RequestInit = {}) => {
    sent.push(body ? `${address} ${body}` : address);
    const reply = replies.shift();
    if (reply === undefined) throw new TypeError('no network');
    return typeof reply === 'number' ? new Response(null, { status: reply }) : new Response(reply);
  });
  return sent;
}

test.each([
  ['https://play.example:8080/zuli/?a=b', 'play.example%3A8080'],
  ['https://partner.example/', 'games.example'],
  ['file:///app/index.html', 'file%3A'],
  ['', 'portal.example'],
  ['https://cdn.example/g?x=1&REF=https:a.example%26admin=1#top', 'a.example%26admin%3D1'],
])('the service hears that %s is %s', async (page, domain) => {
  const sent = serve();
  await checkLinkStatus(page, settings);
  expect(sent).toEqual([`https://links.example/check_access/check_link.php?domain_name=${domain}`]);
});

const page = 'https://play.example/';

test('the second question repeats the address from the first answer', async () => {
  const sent = serve('{"web_url":"https://a.example/?b=c&url=d"}', '{"adcode":"1"}');
  expect(await checkLinkStatus(page, settings)).toBe(false);
  expect(sent[1]).toBe(
    'https://links.example/check_access/check_adstext.php url=https%3A%2F%2Fa.example%2F%3Fb%3Dc%26url%3Dd',
  );
});

test.each([
  ['links may show', ['{}', '{"adcode":"0"}'], true],
  ['links may not show', ['{}', '{"adcode":1}'], false],
  ['an unknown code', ['{}', '{"adcode":"2"}'], undefined],
  ['no code', ['{}', '[]'], undefined],
  ['a page in place of data', ['<html>'], undefined],
  ['nothing at all', ['null'], undefined],
  ['a failure', [500], undefined],
  ['no network', [], undefined],
])('of the answers, %s', async (_, replies, mayShow) => {
  serve(...replies);
  expect(await checkLinkStatus(page, settings)).toBe(mayShow);
});

test('without a service, or a site to ask about, nothing is sent', async () => {
  const sent = serve();
  await checkLinkStatus(page);
  await checkLinkStatus('https://cdn.example/g', settings);
  expect(sent).toEqual([]);
});

test.each([
  { showLink: true, seen: ['BtnBrand'], answers: true },
  { showLink: false, seen: ['moreBtn', 'BtnYouTube', 'BtnBrand'], answers: false },
])('where links may show: $showLink, the bar has $seen', ({ showLink, seen, answers }) => {
  const pictures = { size: () => [10, 10] as const, texture: () => undefined, covers: () => true };
  const { game } = createGame(silentHost, { library, pictures, fault: () => {} });
  Object.assign(game, linkButtons(game), { showLink });
  game.start();
  const bar = ['moreBtn', 'BtnFacebook', 'BtnYouTube', 'BtnBrand', 'fullScreenBtn'].map((name) =>
    game.currentScreen!.part(name),
  );
  expect(bar.filter(({ visible }) => visible).map(({ name }) => name)).toEqual(seen);
  expect(bar.filter(({ visible, mouseEnabled }) => visible && mouseEnabled)).toHaveLength(answers ? 1 : 0);
});
