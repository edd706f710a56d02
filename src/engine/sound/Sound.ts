import { SoundManager } from "./SoundManager";

type Complete = () => void;

/** One playing of a sound. */
export class SoundChannel {
  url = "";
  complete: Complete | null = null;
  private node: AudioBufferSourceNode | null = null;
  private stopped = false;
  private level = 1;
  private gain: GainNode | null = null;

  get volume(): number {
    return this.level;
  }

  set volume(value: number) {
    this.level = value;
    if (this.gain) this.gain.gain.value = value;
  }

  stop(): void {
    if (this.stopped) return;
    this.stopped = true;
    this.node?.stop();
    SoundManager.removeChannel(this);
  }

  /** @internal The sound is there. `loops` 0 is endless. */
  start(context: AudioContext, buffer: AudioBuffer, startTime: number, loops: number): void {
    if (this.stopped) return;
    const node = context.createBufferSource();
    const gain = context.createGain();
    gain.gain.value = this.level;
    node.buffer = buffer;
    node.loop = loops !== 1;
    node.connect(gain).connect(context.destination);
    node.onended = () => this.finish();
    node.start(0, startTime);
    if (loops > 1) node.stop(context.currentTime + buffer.duration * loops - startTime);
    this.node = node;
    this.gain = gain;
  }

  /** @internal The natural end, or a sound that never came. */
  finish(): void {
    if (this.stopped) return;
    this.stopped = true;
    SoundManager.removeChannel(this);
    try {
      this.complete?.();
    } catch (error) {
      console.error("after the sound", this.url, error);
    }
  }
}

/** A decoded sound. A channel that is played before the file has come starts with it. */
export class Sound {
  private static audio: AudioContext | null = null;
  private buffer: AudioBuffer | null = null;
  private waiting: (() => void)[] = [];
  private channels: SoundChannel[] = [];

  /** The browser keeps it silent until the first tap. */
  static get context(): AudioContext | null {
    if (typeof AudioContext === "undefined") return null;
    Sound.audio ??= new AudioContext();
    return Sound.audio;
  }

  load(url: string): void {
    const context = Sound.context;
    if (!context) return;
    fetch(url)
      .then((answer) => (answer.ok ? answer.arrayBuffer() : Promise.reject(new Error(`${answer.status}`))))
      .then((data) => context.decodeAudioData(data))
      .then((buffer) => {
        this.buffer = buffer;
        for (const start of this.waiting.splice(0)) start();
      })
      .catch((error) => {
        console.warn("sound", url, error);
        SoundManager.forget(url);
        for (const channel of this.channels.splice(0)) channel.finish();
      });
  }

  play(url: string, startTime: number, loops: number): SoundChannel | null {
    const context = Sound.context;
    if (!context) return null;
    const channel = new SoundChannel();
    channel.url = url;
    this.channels.push(channel);
    const start = (): void => {
      if (this.buffer) channel.start(context, this.buffer, startTime, loops);
    };
    if (this.buffer) start();
    else this.waiting.push(start);
    SoundManager.addChannel(channel);
    return channel;
  }

  dispose(): void {
    for (const channel of this.channels.splice(0)) channel.stop();
    this.buffer = null;
    this.waiting = [];
  }
}
