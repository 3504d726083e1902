/** Shows any symbol: where it is written, step by step, and at play. Only the development server has this page. */
import { Container, type PointData } from 'pixi.js';
import type { Game } from '../game/game';
import { library } from '../game/library';
import { Clip, type ClipSymbol, draws, isOnFrame, type Rect, Stage, tickTime } from '../stage';
import { Drawing, Picture } from '../stage/drawing';
import { quietGame } from '../tools/quiet-game';
import { homeOf, located } from '../tools/sources';
import { drawnCells, sheets } from './assets';
import { Files } from './files';
import { LoadedPictures } from './pictures';
import { openScreen } from './screen';

const element = <Kind extends HTMLElement>(id: string) => document.getElementById(id) as Kind;
const [search, frame, zoom, bounds] = ['search', 'frame', 'zoom', 'bounds'].map((id) => element<HTMLInputElement>(id));
const view = element('view');
const sources = import.meta.glob<string>('../game/**/*.ts', { query: '?raw', import: 'default' });

const screen = await openScreen(element<HTMLCanvasElement>('canvas'));
const pictures = new LoadedPictures(sheets, drawnCells, new Files(), screen.keep);
await Promise.all([pictures.hold('gallery'), ...Array.from(document.fonts, (font) => font.load())]);

let stage: Stage<Game>;
let name = '';
let playing = false;

/** What is looked at stands in the address: so a saved source shows at the same moment, and one can go back. */
const looked = () => Object.fromEntries(new URLSearchParams(location.hash.slice(1)));

function open(): void {
  const { symbol, frame: at = '0', zoom: size } = looked();
  name = library[symbol] ? symbol : 'Welcome';
  frame.max = String((library[name].frames ?? 1) - 1);
  const [, , width, height] = boundsOf(name);
  zoom.value = size ?? String(Math.min(2, (0.9 * view.clientWidth) / width, (0.9 * view.clientHeight) / height));
  for (const link of element('names').querySelectorAll('a')) {
    const isChosen = link.classList.toggle('chosen', link.textContent === name);
    if (isChosen) link.scrollIntoView({ block: 'nearest' });
  }
  describe([name]);
  goTo(Math.min(Number(at), Number(frame.max)));
}

const boundsOf = (name: string): Rect => library[name].bounds ?? [-100, -100, 200, 200];

/** Names a symbol or picture, or one within the other, and where the last one is made. */
function describe(names: readonly string[]): void {
  const last = names[names.length - 1];
  const file = homeOf(last);
  const source = document.createElement('a');
  Object.assign(source, { textContent: file, target: 'editor', href: `/__open-in-editor?file=${file}` });
  void sources[`../${file}`]?.().then((text) => {
    const [before] = text.split(new RegExp(`^export .*\\b${last.split(' ')[0]}\\b`, 'm'));
    source.href += `:${before.split('\n').length}`;
  });
  const loop = library[`${last} loop`] ? ['moves in', linkTo(`${last} loop`)] : [];
  element('about').replaceChildren(...names.flatMap((name) => [linkTo(name), '›']), source, ...loop);
}

function linkTo(symbol: string): HTMLElement {
  const link = document.createElement('a');
  link.textContent = symbol;
  link.title = homeOf(symbol);
  if (library[symbol]) link.href = `#${new URLSearchParams({ symbol })}`;
  return link;
}

/** What is drawn at a point of the view, from front to back: each thing within those that it is a part of. */
function* namesAt(node: Container, point: PointData): Generator<string[]> {
  if (!isOnFrame(node) || !node.visible || !node.renderable || !draws(node, point)) return;
  const own = node instanceof Clip ? [node.symbolName] : node instanceof Picture ? [node.id] : [];
  if ('covers' in node) yield own;
  else
    for (const child of node.children.toReversed())
      if (child !== node.mask) for (const names of namesAt(child, point)) yield [...own, ...names];
}

/** Frames are played from the start, so that parts with a clock of their own are where they would be. */
function goTo(wanted: number): void {
  const easel: ClipSymbol<Game> = {
    frames: Math.max(2, library[name].frames ?? 1),
    layers: [{ part: name, synched: 0 }],
  };
  const fault = (message: string) => console.warn(located(message));
  stage = new Stage<Game>({ library: { ...library, easel }, pictures, game: quietGame(), fault }, 'easel');
  for (let at = 0; at <= wanted; at++) stage.tick();
  draw(wanted);
}

function draw(at: number): void {
  frame.value = String(at);
  element('at').textContent = `frame ${at} of ${Number(frame.max) + 1}`;
  // A browser soon has enough of 30 addresses a second.
  if (!playing) {
    const now = new URLSearchParams({ symbol: name, frame: frame.value, zoom: zoom.value });
    history.replaceState(null, '', `#${now}`);
  }
  const scale = Number(zoom.value);
  const { clientWidth: width, clientHeight: height } = view;
  const [x, y, w, h] = boundsOf(name);
  const page = new Container();
  const figure = page.addChild(new Container());
  figure.position.set(width / 2 - (x + w / 2) * scale, height / 2 - (y + h / 2) * scale);
  figure.scale.set(scale);
  figure.addChild(stage.root);
  if (bounds.checked) figure.addChild(frameOf(boundsOf(name), 1 / scale));
  const pixels = window.devicePixelRatio;
  screen.resize(width * pixels, height * pixels, pixels, pixels);
  screen.draw(page);
}

function frameOf([x, y, width, height]: Rect, line: number): Drawing {
  const frame = new Drawing([{ path: `M${x} ${y}h${width}v${height}h${-width}z`, stroke: '#c0f', width: line }]);
  frame.appear();
  return frame;
}

function list(): void {
  const wanted = search.value.toLowerCase().split(' ');
  const found = Object.keys(library)
    .map((symbol) => ({ symbol, file: homeOf(symbol) }))
    .filter(({ symbol, file }) => wanted.every((word) => `${symbol} ${file}`.toLowerCase().includes(word)))
    .sort((a, b) => a.file.localeCompare(b.file) || a.symbol.localeCompare(b.symbol));
  const lines = found.flatMap(({ symbol, file }, i) => {
    const link = document.createElement('li');
    link.append(linkTo(symbol));
    if (file === found[i - 1]?.file) return link;
    const heading = document.createElement('li');
    heading.className = 'file';
    heading.textContent = file.replace('game/', '');
    return [heading, link];
  });
  element('names').replaceChildren(...lines);
}

const redraw = () => draw(Number(frame.value));
search.oninput = list;
frame.oninput = () => goTo(Number(frame.value));
zoom.oninput = bounds.onchange = redraw;
element('play').onclick = () => {
  playing = !playing;
  element('play').textContent = playing ? 'Stop' : 'Play';
  redraw();
};
view.onclick = ({ offsetX: x, offsetY: y, detail: clicks }) => {
  const found = [...namesAt(stage.root, { x, y })];
  describe([name, ...(found[(clicks - 1) % found.length]?.slice(2) ?? [])]);
};
setInterval(() => {
  if (!playing) return;
  stage.tick();
  draw((Number(frame.value) + 1) % (Number(frame.max) + 1));
}, tickTime);

list();
window.onhashchange = open;
open();
new ResizeObserver(redraw).observe(view);
