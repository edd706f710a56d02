import type { BrowserContext, Page } from "playwright-core";

const CALLS = ["drawElements", "drawArrays", "drawElementsInstanced", "drawArraysInstanced", "clear"] as const;
/** By then the page has had a frame, on a busy machine as well. */
const FRAME_MS = 1000;

type InPage = { drawsEvery: number };

/**
 * Without a GPU drawing takes longer than the game. Pages that open from now on do all their work in every frame, but
 * the screen is drawn only once in so many milliseconds. What is drawn for later use is always drawn.
 */
export const drawSeldom = (context: BrowserContext, ms: number): Promise<unknown> =>
  context.addInitScript(
    ([calls, every]) => {
      const page = globalThis as unknown as InPage;
      page.drawsEvery = every;
      const gl = WebGL2RenderingContext.prototype;
      let [isScreen, isSkipped] = [true, false];
      let [frame, drawn] = [Number.NEGATIVE_INFINITY, Number.NEGATIVE_INFINITY];
      const next = requestAnimationFrame.bind(globalThis);
      globalThis.requestAnimationFrame = (run) =>
        next((time) => {
          if (time !== frame) isSkipped = time - drawn < page.drawsEvery;
          if (!isSkipped) drawn = time;
          frame = time;
          run(time);
        });
      const bind = gl.bindFramebuffer;
      gl.bindFramebuffer = function (target, buffer) {
        if (target !== gl.READ_FRAMEBUFFER) isScreen = buffer === null;
        bind.call(this, target, buffer);
      };
      for (const call of calls) {
        const draw = gl[call] as (...args: unknown[]) => void;
        gl[call] = function (this: WebGL2RenderingContext, ...args: unknown[]) {
          if (!isScreen || !isSkipped) draw.apply(this, args);
        };
      }
    },
    // An endless time doesn't reach the page.
    [CALLS, Math.min(ms, Number.MAX_SAFE_INTEGER)] as const,
  );

/** From now on every frame is drawn. */
export async function startDrawing(page: Page): Promise<void> {
  await page.evaluate(() => {
    (globalThis as unknown as InPage).drawsEvery = 0;
  });
  await page.waitForTimeout(FRAME_MS);
}
