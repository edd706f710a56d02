import { Tween as Run } from "@tweenjs/tween.js";
import { timer } from "./Timer";

export { Easing } from "@tweenjs/tween.js";

export type Ease = (share: number) => number;

/** The numbers of an object that may change over time, setters too. */
type Goal<T> = { readonly [K in keyof T as T[K] extends number ? K : never]?: number };
type Told = (() => void) | null;

interface Follower {
  start(): unknown;
  stop(): unknown;
}

const FRAME_MS = 17;

let lastKey = 0;

/**
 * Changes numbers of an object over time. The same tween may be started again, also from its own callbacks: it always
 * sets out from the values that are there then. It ends silently with a target that has been destroyed.
 */
export class Tween<T extends object = object> {
  /** Names the tween where only a number can be kept. */
  readonly key = ++lastKey;
  private run: Run | null = null;
  private startTime = 0;
  /** What a long first frame took: building a window must not eat up its own animation. */
  private lost = Number.NaN;
  private goal: Goal<T> = {};
  private ms = 1000;
  private wait = 0;
  private times = 0;
  private isYoyo = false;
  private ease: Ease | null = null;
  private followers: readonly Follower[] = [];
  private stopping = false;
  private started: Told = null;
  private updated: ((progress: number) => void) | null = null;
  private completed: Told = null;
  private stopped: Told = null;

  constructor(
    private readonly target: T,
    private readonly group: TweenGroup = tweens,
  ) {}

  get isPlaying(): boolean {
    return this.run !== null;
  }

  to(goal: Goal<T>, ms = this.ms): this {
    this.goal = goal;
    this.ms = ms;
    return this;
  }

  delay(ms: number): this {
    this.wait = ms;
    return this;
  }

  /** How often it runs once more; Infinity for as long as nobody stops it. */
  repeat(times: number): this {
    this.times = times;
    return this;
  }

  /** Every second run goes the way back. */
  yoyo(on = true): this {
    this.isYoyo = on;
    return this;
  }

  easing(ease: Ease): this {
    this.ease = ease;
    return this;
  }

  /** Those that start when this one has completed. They stop with it. */
  chain(...followers: readonly Follower[]): this {
    this.followers = followers;
    return this;
  }

  /** Told after the delay. */
  onStart(told: Told): this {
    this.started = told;
    return this;
  }

  /** Told of every step, with the share of the way from 0 to 1. */
  onUpdate(told: (progress: number) => void): this {
    this.updated = told;
    return this;
  }

  onComplete(told: Told): this {
    this.completed = told;
    return this;
  }

  /** Told instead of the completion. */
  onStop(told: Told): this {
    this.stopped = told;
    return this;
  }

  start(): this {
    this.stop();
    const run = new Run(this.target as Record<string, unknown>)
      .to({ ...this.goal }, this.ms)
      .delay(this.wait)
      .repeat(this.times)
      .yoyo(this.isYoyo);
    if (this.ease) run.easing(this.ease);
    run.onStart(() => this.tell(this.started));
    run.onUpdate((_, progress) => this.tell(this.updated, progress));
    run.onComplete(() => this.complete(run));
    this.run = run;
    this.startTime = timer.now;
    this.lost = Number.NaN;
    run.start(timer.now);
    this.group._add(this);
    return this;
  }

  stop(): this {
    if (this.stopping) return this;
    this.stopping = true;
    for (const follower of this.followers) follower.stop();
    this.stopping = false;
    if (!this.run) return this;
    this._drop();
    this.tell(this.stopped);
    return this;
  }

  /** @internal */
  _step(now: number): void {
    if ((this.target as { readonly destroyed?: boolean }).destroyed) {
      this._drop();
      return;
    }
    if (Number.isNaN(this.lost)) this.lost = Math.max(0, now - this.startTime - FRAME_MS);
    try {
      this.run?.update(now - this.lost);
    } catch (error) {
      console.error("tween:", this.target, this.goal, error);
      this._drop();
    }
  }

  /** @internal Ends without telling anybody. */
  _drop(): void {
    this.run = null;
    this.group._remove(this);
  }

  private complete(run: Run): void {
    if (this.run !== run) return;
    this._drop();
    this.tell(this.completed);
    for (const follower of this.followers) follower.start();
  }

  private tell(told: ((progress: number) => void) | null, progress = 1): void {
    try {
      told?.(progress);
    } catch (error) {
      console.error("tween:", this.target, this.goal, error);
    }
  }
}

interface Played {
  readonly key: number;
  _step(now: number): void;
  _drop(): void;
}

/** Tweens that are let go together. It works only while one of them plays. */
export class TweenGroup {
  private readonly playing = new Map<number, Played>();

  get isPlaying(): boolean {
    return this.playing.size > 0;
  }

  /** Ends all of them without telling anybody. */
  removeAll(): void {
    for (const tween of [...this.playing.values()]) tween._drop();
  }

  /** Ends the tween of a key without telling anybody. */
  remove(key: number): void {
    this.playing.get(key)?._drop();
  }

  /** @internal */
  _add(tween: Played): void {
    if (this.playing.size === 0) timer.eachFrame(this, this.update);
    this.playing.set(tween.key, tween);
  }

  /** @internal */
  _remove(tween: Played): void {
    if (this.playing.delete(tween.key) && this.playing.size === 0) timer.clear(this, this.update);
  }

  private update(): void {
    for (const tween of [...this.playing.values()]) if (this.playing.has(tween.key)) tween._step(timer.now);
  }
}

/** The group of all tweens that name no other. */
export const tweens = new TweenGroup();
