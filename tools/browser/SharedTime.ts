import type { Page } from "playwright-core";
import { clock } from "../../server/game/clock";
import { within } from "./until";

const STEP_MS = 100;
const FLOW_MS = 20;

interface Waiting {
  due: number;
  readonly every: number;
  readonly run: () => void;
}

/** What the page keeps while its time is held. */
interface Held {
  now: number;
  frames: FrameRequestCallback[];
}

/**
 * The time of the server's scenes and of a page, in our hands: it passes by itself until it is held, and from then on
 * only as fast as both can follow. A slow machine takes longer for the same game.
 */
export class SharedTime {
  private now = clock.now();
  private readonly waiting = new Set<Waiting>();
  private page: Page | null = null;
  private flow = this.start();

  constructor() {
    clock.now = () => this.now;
    clock.after = (ms, run) => this.wait(ms, 0, run);
    clock.every = (ms, run) => this.wait(ms, ms, run);
  }

  /** From here on both stand still but for `pass` and `until`. */
  async hold(page: Page): Promise<void> {
    clearInterval(this.flow);
    this.page = page;
    await page.evaluate(() => {
      const held: Held = { now: performance.now(), frames: [] };
      const started = Date.now() - held.now;
      performance.now = () => held.now;
      Date.now = () => Math.floor(started + held.now);
      globalThis.requestAnimationFrame = (frame) => held.frames.push(frame);
      Object.assign(globalThis, { held });
    });
    // A frame that was asked for before still comes from the browser, on a busy machine after many seconds. Time that
    // passes without it would pass without the game.
    const hasJoined = (): boolean => (globalThis as unknown as { held: Held }).held.frames.length > 0;
    await within("the last frame of free time", page.waitForFunction(hasJoined, null, { polling: STEP_MS }));
  }

  /** Lets the server's time go on by itself; the page is done with. */
  release(): void {
    this.page = null;
    clearInterval(this.flow);
    this.flow = this.start();
  }

  async pass(ms: number): Promise<void> {
    for (let left = ms; left > 0; left -= STEP_MS) await this.step();
  }

  /** The server's calendar turns over; what waits goes on waiting. */
  leap(ms: number): void {
    this.now += ms;
    for (const waiting of this.waiting) waiting.due += ms;
  }

  /** Lets time pass until something has come true; the limit is the game's time, not the machine's. */
  async until(what: string, holds: () => Promise<boolean> | boolean, limit = 600_000): Promise<void> {
    for (const end = this.now + limit; !(await holds()); await this.step()) {
      if (this.now > end) throw new Error(`waited for ${what}: not within ${limit / 60_000} minutes of the game`);
    }
  }

  /** Frames without time: what is on its way between server and page arrives. */
  settle(): Promise<void> {
    return this.step(0);
  }

  private async step(ms = STEP_MS): Promise<void> {
    this.advance(ms);
    if (!this.page) return;
    const frame = this.page.evaluate((passed) => {
      const { held } = globalThis as unknown as { held: Held };
      held.now += passed;
      for (const draw of held.frames.splice(0)) draw(held.now);
    }, ms);
    await within("a frame of the page", frame);
  }

  private start(): NodeJS.Timeout {
    let last = Date.now();
    return setInterval(() => {
      this.advance(Date.now() - last);
      last = Date.now();
    }, FLOW_MS).unref();
  }

  private advance(ms: number): void {
    this.now += ms;
    for (const waiting of this.waiting) {
      if (waiting.due > this.now) continue;
      if (waiting.every > 0) waiting.due += waiting.every;
      else this.waiting.delete(waiting);
      waiting.run();
    }
  }

  private wait(ms: number, every: number, run: () => void): () => void {
    const waiting = { due: this.now + ms, every, run };
    this.waiting.add(waiting);
    return () => this.waiting.delete(waiting);
  }
}
