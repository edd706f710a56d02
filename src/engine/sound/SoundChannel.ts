import { timer } from "../time/Timer";

/** An effect that can't be heard by then is over; only endless sounds wait for the player's first touch. */
const SILENT_MS = 500;

/** One playing of a sound. */
export class SoundChannel {
  url = "";
  /** Told when the sound has ended by itself, also when its file never came. */
  complete: (() => void) | null = null;
  /** @internal Told once, however the playing ends. */
  _ended: (() => void) | null = null;
  private node: AudioBufferSourceNode | null = null;
  private gain: GainNode | null = null;
  private level = 1;
  private isOver = false;

  get volume(): number {
    return this.level;
  }

  set volume(value: number) {
    this.level = value;
    if (this.gain) this.gain.gain.value = value;
  }

  stop(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.node?.stop();
    timer.clearOwner(this);
    this._ended?.();
  }

  /** @internal The natural end. */
  _finish(): void {
    if (this.isOver) return;
    this.stop();
    try {
      this.complete?.();
    } catch (error) {
      console.error("after the sound", this.url, error);
    }
  }

  /** @internal The sound is there. */
  _start(context: AudioContext, buffer: AudioBuffer, startTime: number, loops: number): void {
    if (this.isOver) return;
    const node = context.createBufferSource();
    const gain = context.createGain();
    gain.gain.value = this.level;
    node.buffer = buffer;
    node.loop = loops !== 1;
    node.connect(gain).connect(context.destination);
    node.onended = () => this._finish();
    node.start(0, startTime);
    if (loops > 1) node.stop(context.currentTime + buffer.duration * loops - startTime);
    this.node = node;
    this.gain = gain;
    if (loops !== 0 && context.state !== "running") timer.after(SILENT_MS, this, this.endIfSilent, [context]);
  }

  private endIfSilent(context: AudioContext): void {
    if (context.state !== "running") this._finish();
  }
}
