/** Plays the game's sounds: at once where the browser allows it, elsewhere from the first touch on. */
import { rate, ticksPerSecond } from '../audio/sound';
import type { SoundId } from '../audio/sound-ids';
import type { SoundEntry } from '../audio/studio/master';
import { soundSlots } from '../game/game';
import type { Host, Playing } from '../game/host';
import { bridge } from '../platform/bridge';
import { connection } from '../platform/connection';
import { type File, type Files, inTurn } from './files';

declare global {
  interface Navigator {
    getAutoplayPolicy?(kind: 'audiocontext'): 'allowed' | 'disallowed';
  }
}

export type SoundList = Partial<Record<SoundId, SoundEntry & File>>;
type Services = Pick<Host, 'playSound' | 'setVolume' | 'setMute' | 'holdEffects'>;

/** Of one sound; one more cuts off the earliest. */
const mostVoices = 4;
/** Seconds in which a stopped sound fades away, and in which one fades in that does not start from silence. */
const fade = 0.15;
const rise = 0.02;
/** Milliseconds after which a laugh would come too late. A tune may begin at any time. */
const latest = 300;

/**
 * Loops that may begin on any beat of so many ticks, where their voice pauses and the pictures repeat, too: a child does
 * not always laugh or chatter alike.
 */
const beats: Partial<Record<SoundId, number>> = { laughSound: 12, talkSound: 44, sobbingSound: 32 };

const tunes = new Set<string>(Object.entries(soundSlots).flatMap(([slot, id]) => (slot.endsWith('MSC') ? [id] : [])));
const isEffect = (id: SoundId) => !tunes.has(id) && id !== 'clickSound';

export class SoundPlayer implements Services {
  private context: AudioContext | undefined;
  private master: GainNode | undefined;
  /** Whether anything can be heard yet. */
  private isOpen = false;
  private volume = 1;
  private muted = false;
  private held = false;
  private voices: Voice[] = [];
  private readonly decoded = new Map<SoundId, Promise<AudioBuffer | undefined>>();
  /** Of these the console has heard that they are missing. */
  private readonly named = new Set<SoundId>();

  constructor(
    private readonly sounds: SoundList,
    private readonly files: Files,
  ) {
    // Every browser lets a lifted finger open the sound, but not each by the same event.
    for (const touch of ['pointerdown', 'pointerup', 'touchend', 'keydown'])
      window.addEventListener(touch, () => this.wake(), true);
    const goOn = () => void (this.isOpen && this.context?.resume());
    // A browser lets a page that sounds go on working in the background, however softly.
    document.addEventListener('visibilitychange', () => (document.hidden ? void this.context?.suspend() : goOn()));
    // A telephone call may have silenced a packaged app whose page stayed in sight.
    bridge.onResume(goOn);
    // A tune that was lost on its way begins once the network is back.
    connection.onOnline(() => {
      for (const voice of this.voices) this.askAgain(voice);
    });
  }

  /**
   * Begins to sound, if it may. Makes the effects ready, then fetches the tunes, which are long: they are decoded when
   * they begin.
   */
  async prepare(): Promise<void> {
    // Firefox says beforehand that it will refuse, and complains on the console of whoever tries all the same.
    if (navigator.getAutoplayPolicy?.('audiocontext') !== 'disallowed') this.context ??= this.connect();
    const ids = Object.keys(this.sounds) as SoundId[];
    await inTurn(
      ids.filter((id) => !tunes.has(id)),
      // Without a network the next one would be lost, too.
      async (id) => (await this.recording(id)) ?? Promise.reject(),
    );
    await inTurn(
      ids.filter((id) => tunes.has(id)),
      (id) => this.files.get(this.sounds[id]!.file),
    );
  }

  playSound = (id: SoundId, loop?: number | boolean): Playing => {
    const sound = this.sounds[id];
    if (sound) this.files.hurry(sound.file);
    const voice = new Voice(id, Boolean(loop), sound);
    // What a touchless page has missed is over; only what goes round is still to be heard.
    if (!this.isOpen && !loop) return voice;
    this.voices = this.voices.filter((other) => !other.ended);
    const same = this.voices.filter((other) => other.id === id);
    if (same.length >= mostVoices) same[0].stop();
    this.voices.push(voice);
    void this.bring(voice);
    return voice;
  };

  /** A loop that does not come is asked for again after so many milliseconds, then more and more seldom. */
  private async bring(voice: Voice, patience = 5_000): Promise<void> {
    const asked = performance.now();
    const buffer = await this.recording(voice.id);
    const { context } = this;
    // All that was asked for during a telephone call would sound together after it. The first click is heard however
    // long an old tablet takes to begin.
    if (!voice.loop && context?.currentTime && context.state !== 'running')
      await new Promise((resolve) => context.addEventListener('statechange', resolve, { once: true }));
    if (!voice.loop && performance.now() > asked + latest) voice.stop();
    if (voice.ended) return;
    voice.buffer = buffer;
    this.sound(voice);
    // A weak network doesn't say when it is strong again.
    if (!buffer) setTimeout(() => this.askAgain(voice, 2 * patience), patience);
  }

  private askAgain(voice: Voice, patience?: number): void {
    if (voice.loop && !voice.ended && !voice.buffer) void this.bring(voice, patience);
  }

  setVolume = (volume: number): void => {
    this.volume = volume;
    this.apply();
  };

  setMute = (muted: boolean): void => {
    this.muted = muted;
    this.apply();
  };

  holdEffects = (held: boolean): void => {
    if (held === this.held) return;
    this.held = held;
    for (const voice of this.voices) {
      if (!isEffect(voice.id)) continue;
      if (held) voice.hold();
      else this.sound(voice);
    }
  };

  private sound(voice: Voice): void {
    if (this.isOpen && this.master && !(this.held && isEffect(voice.id))) voice.sound(this.master);
  }

  private apply(): void {
    if (!this.master) return;
    const { gain, context } = this.master;
    const loudness = this.muted ? 0 : this.volume;
    // What stands still can't fade.
    if (document.hidden || context.state !== 'running') gain.cancelScheduledValues(0).value = loudness;
    // At once, a tune would break off or go on with a click; slower, the tap that ends a pause would get lost.
    else gain.setTargetAtTime(loudness, context.currentTime, 0.001);
  }

  private connect(): AudioContext | undefined {
    let context: AudioContext;
    try {
      context = new AudioContext({ sampleRate: rate });
    } catch {
      // The browser has none, or an extension refuses it.
      return undefined;
    }
    this.master = new GainNode(context);
    this.master.connect(context.destination);
    this.apply();
    // It runs by itself where the browser allows it, or somebody has touched the page while it was loading.
    context.addEventListener('statechange', () => context.state === 'running' && this.open());
    return context;
  }

  /** A touch opens the sound for good; a telephone call may close it again until the next one. */
  private wake(): void {
    if (navigator.userActivation?.hasBeenActive === false) return;
    this.context ??= this.connect();
    if (this.context && this.context.state !== 'running') void this.context.resume();
    this.open();
  }

  private open(): void {
    if (this.isOpen) return;
    this.isOpen = true;
    for (const voice of this.voices) this.sound(voice);
  }

  private recording(id: SoundId): Promise<AudioBuffer | undefined> {
    const known = this.decoded.get(id);
    if (known) return known;
    const decoding = this.decode(id);
    if (!tunes.has(id)) this.decoded.set(id, decoding);
    return decoding;
  }

  private async decode(id: SoundId): Promise<AudioBuffer | undefined> {
    const sound = this.sounds[id];
    if (!sound) return undefined;
    try {
      // Where the browser has none, it isn't the file's fault.
      const context = new OfflineAudioContext(1, 1, rate);
      return await this.files.read(sound.file, async (file) => context.decodeAudioData(await file.arrayBuffer()));
    } catch {
      if (!this.named.has(id)) console.warn(`The sound ${id} is missing or broken. The game goes on without it.`);
      this.named.add(id);
      this.decoded.delete(id);
      return undefined;
    }
  }
}

/** One playing of a sound. It can be held and goes on where it was. */
class Voice implements Playing {
  buffer: AudioBuffer | undefined;
  ended = false;
  private source: AudioBufferSourceNode | undefined;
  private gain: GainNode | undefined;
  private loudness = 1;
  /** Seconds of the sound that were heard before `since`, a time of the player's clock. */
  private heard = 0;
  private since = 0;
  /** Played once, nothing sounds quite as it did the last time, yet it ends within a tick of its picture. */
  private readonly speed: number;

  constructor(
    readonly id: SoundId,
    readonly loop: boolean,
    private readonly entry: SoundEntry | undefined,
  ) {
    const { seconds = 1 } = entry ?? {};
    const beat = (beats[id] ?? 0) / ticksPerSecond;
    if (loop && beat) this.heard = beat * Math.floor(Math.random() * Math.round(seconds / beat));
    const stray = loop || id === 'levelUpSound' ? 0 : Math.min(0.03, 1 / ticksPerSecond / seconds);
    this.speed = 1 + stray * (2 * Math.random() - 1);
  }

  sound(output: GainNode): void {
    const { buffer, entry, loop } = this;
    if (!buffer || !entry || this.ended || this.source) return;
    const { context } = output;
    // Some decoders cut away the first milliseconds of a file.
    const start = Math.max(0, entry.start - (entry.whole - buffer.duration));
    const source = new AudioBufferSourceNode(context, {
      buffer,
      loop,
      loopStart: start,
      loopEnd: start + entry.seconds,
      playbackRate: this.speed,
    });
    this.gain = new GainNode(context, { gain: this.loudness });
    // A tune starts within its own echo, a held sound goes on in its middle: neither may begin with a click.
    if (tunes.has(this.id) || this.heard)
      this.gain.gain
        .setValueAtTime(0, context.currentTime)
        .linearRampToValueAtTime(this.loudness, context.currentTime + rise);
    source.connect(this.gain).connect(output);
    source.onended = () => {
      if (source === this.source) this.ended = true;
    };
    source.start(0, start + (loop ? this.heard % entry.seconds : this.heard));
    this.source = source;
    this.since = context.currentTime;
  }

  hold(): void {
    if (!this.source) return;
    this.heard += (this.source.context.currentTime - this.since) * this.speed;
    this.fadeOut();
  }

  stop(): void {
    this.ended = true;
    this.fadeOut();
    this.buffer = undefined;
  }

  get volume(): number {
    return this.loudness;
  }
  set volume(volume: number) {
    this.loudness = volume;
    if (this.gain) this.gain.gain.cancelScheduledValues(0).value = volume;
  }

  private fadeOut(): void {
    const { source, gain } = this;
    this.source = undefined;
    this.gain = undefined;
    if (!source || !gain) return;
    const now = source.context.currentTime;
    gain.gain.setValueAtTime(this.loudness, now);
    gain.gain.linearRampToValueAtTime(0, now + fade);
    source.stop(now + fade);
    // On a device that can't sound, time stands still here: Firefox would keep the tune for ever.
    if (source.context.state !== 'running') source.buffer = null;
  }
}
