/** Shows any symbol by name, to step through and play. Only the development server has this page. */
import { Container } from 'pixi.js';
import type { Game } from '../game/game';
import { library } from '../game/library';
import { type ClipSymbol, type Rect, Stage, ticksPerSecond } from '../stage';
import { Drawing } from '../stage/drawing';
import { quietGame } from '../tools/quiet-game';
import { outlines, sheets } from './assets';
import { Files } from './files';
import { LoadedPictures } from './pictures';
import { openScreen } from './screen';

const element = <Kind extends HTMLElement>(id: string) => document.getElementById(id) as Kind;
const [search, frame, zoom, outline] = ['search', 'frame', 'zoom', 'outline'].map((id) =>
  element<HTMLInputElement>(id),
);
const view = element('view');

const screen = await openScreen(element<HTMLCanvasElement>('canvas'));
const pictures = new LoadedPictures(sheets, outlines, new Files(), screen.keep);
await pictures.hold('gallery');

/** What is looked at stands in the address, so that a saved source shows at the same moment. */
const looked = () => new URLSearchParams(location.hash.slice(1));
const remember = (what: Record<string, string>) => {
  history.replaceState(null, '', `#${new URLSearchParams({ ...Object.fromEntries(looked()), ...what })}`);
};

let stage: Stage<Game>;
let name = '';
let playing = false;

function choose(chosen: string): void {
  name = chosen;
  frame.max = String((library[name].frames ?? 1) - 1);
  remember({ symbol: name });
  for (const link of element('names').querySelectorAll('a')) link.classList.toggle('chosen', link.textContent === name);
  goTo(Math.min(Number(frame.value), Number(frame.max)));
}

/** Frames are played from the start, so that parts with a clock of their own are where they would be. */
function goTo(wanted: number): void {
  const easel: ClipSymbol<Game> = {
    frames: Math.max(2, library[name].frames ?? 1),
    layers: [{ part: name, synched: 0 }],
  };
  const world = { library: { ...library, easel }, pictures, game: quietGame(), fault: console.warn };
  stage = new Stage<Game>(world, 'easel');
  for (let at = 0; at <= wanted; at++) stage.tick();
  draw(wanted);
}

function draw(at: number): void {
  frame.value = String(at);
  element('at').textContent = `frame ${at} of ${Number(frame.max) + 1}`;
  remember({ frame: String(at), zoom: zoom.value });
  const scale = Number(zoom.value);
  const { clientWidth: width, clientHeight: height } = view;
  const bounds = library[name].bounds ?? ([0, 0, 0, 0] as const);
  const [x, y, w, h] = bounds;
  const page = new Container();
  const figure = page.addChild(new Container());
  figure.position.set(width / 2 - (x + w / 2) * scale, height / 2 - (y + h / 2) * scale);
  figure.scale.set(scale);
  figure.addChild(stage.root);
  if (outline.checked) figure.addChild(frameOf(bounds, 1 / scale));
  screen.resize(width, height, 1, 1);
  screen.draw(page);
}

function frameOf([x, y, width, height]: Rect, line: number): Drawing {
  const frame = new Drawing([{ path: `M${x} ${y}h${width}v${height}h${-width}z`, stroke: '#c0f', width: line }]);
  frame.appear();
  return frame;
}

function list(): void {
  const wanted = search.value.toLowerCase();
  const links = Object.keys(library)
    .filter((symbol) => symbol.toLowerCase().includes(wanted))
    .sort((a, b) => a.localeCompare(b))
    .map((symbol) => {
      const item = document.createElement('li');
      const link = item.appendChild(document.createElement('a'));
      link.href = `#symbol=${symbol}`;
      link.textContent = symbol;
      link.onclick = (event) => {
        event.preventDefault();
        frame.value = '0';
        choose(symbol);
      };
      return item;
    });
  element('names').replaceChildren(...links);
}

search.oninput = list;
frame.oninput = () => goTo(Number(frame.value));
zoom.oninput = outline.onchange = () => draw(Number(frame.value));
element('play').onclick = () => {
  playing = !playing;
  element('play').textContent = playing ? 'Stop' : 'Play';
};
setInterval(() => {
  if (!playing) return;
  stage.tick();
  draw((Number(frame.value) + 1) % (Number(frame.max) + 1));
}, 1000 / ticksPerSecond);

list();
frame.value = looked().get('frame') ?? '0';
zoom.value = looked().get('zoom') ?? '1';
choose(looked().get('symbol') ?? 'Welcome');
