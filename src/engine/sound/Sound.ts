import { SoundChannel } from "./SoundChannel";

/** After one of these the browser lets the page be heard. */
const GESTURES = ["pointerdown", "pointerup", "touchend", "keydown"];

/** A decoded sound. What is played before the file has come starts with it. */
export class Sound {
  private static audio: AudioContext | null = null;
  private buffer: AudioBuffer | null = null;
  private waiting: (() => void)[] = [];

  /** Silent until the player first touches the page; the music that was asked for earlier starts then. */
  static get context(): AudioContext | null {
    if (typeof AudioContext === "undefined") return null;
    if (!Sound.audio) {
      Sound.audio = new AudioContext();
      // For good: phones take the sound away again, as for a call.
      for (const type of GESTURES) document.addEventListener(type, Sound.wake, { capture: true, passive: true });
    }
    return Sound.audio;
  }

  private static readonly wake = (): void => {
    if (Sound.audio?.state !== "running") void Sound.audio?.resume();
  };

  /** Fails when the file doesn't come or is no sound. */
  async load(url: string): Promise<void> {
    const context = Sound.context;
    if (!context) return;
    const answer = await fetch(url);
    if (!answer.ok) throw new Error(`the server answers ${answer.status}`);
    this.buffer = await context.decodeAudioData(await answer.arrayBuffer());
    for (const start of this.waiting.splice(0)) start();
  }

  /** `loops` 0 is endless. */
  play(startTime: number, loops: number): SoundChannel | null {
    const context = Sound.context;
    if (!context) return null;
    const channel = new SoundChannel();
    const start = (): void => {
      if (this.buffer) channel._start(context, this.buffer, startTime, loops);
    };
    if (this.buffer) start();
    else this.waiting.push(start);
    return channel;
  }

  dispose(): void {
    this.buffer = null;
    this.waiting = [];
  }
}
