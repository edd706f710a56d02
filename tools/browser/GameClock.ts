import type { BrowserContext, Page } from "playwright-core";
import type { GameHandle } from "../../src/boot/handle";
import { within } from "./until";

interface Clock {
  /** Milliseconds that each frame takes in the game; null for as long as it really takes. */
  frame: number | null;
  now: number;
}
type InPage = { readonly clock: Clock; readonly game: GameHandle };

const HURRY = 500;

/** The time inside the game, so that no check sits out the pauses that players are given. */
export class GameClock {
  constructor(private readonly page: Page) {}

  /** To be called before the page opens: the game takes its time from the frames. */
  static async install(context: BrowserContext): Promise<void> {
    await context.addInitScript(() => {
      const clock: Clock = { frame: null, now: 0 };
      const draw = requestAnimationFrame.bind(globalThis);
      let ahead = 0;
      globalThis.requestAnimationFrame = (run) =>
        draw((time) => {
          clock.now = clock.frame === null ? time + ahead : clock.now + clock.frame;
          ahead = clock.now - time;
          run(clock.now);
        });
      Object.assign(globalThis, { clock });
    });
  }

  /** Hurries until the game sends that request, and stops there. */
  async hurryTo(request: number): Promise<void> {
    const sent = this.page.waitForFunction(
      ([id, hurry]) => {
        const { clock, game } = globalThis as unknown as InPage;
        const isSent = game.messages.some((message) => message.id === id);
        clock.frame = isSent ? 0 : hurry;
        return isSent;
      },
      [request, HURRY] as const,
      { polling: "raf" },
    );
    await within(`request ${request}`, sent);
  }

  /** Hurries through a time, and stops there. */
  async hurryThrough(ms: number): Promise<void> {
    const end = ms + (await this.page.evaluate(() => (globalThis as unknown as InPage).clock.now));
    const over = this.page.waitForFunction(
      ([until, hurry]) => {
        const { clock } = globalThis as unknown as InPage;
        const isOver = clock.now >= until;
        clock.frame = isOver ? 0 : hurry;
        return isOver;
      },
      [end, HURRY] as const,
      { polling: "raf" },
    );
    await within(`the end of ${ms} ms in the game`, over);
  }

  /** Time goes on by itself again. */
  async letGo(): Promise<void> {
    await this.page.evaluate(() => {
      (globalThis as unknown as InPage).clock.frame = null;
    });
  }
}
