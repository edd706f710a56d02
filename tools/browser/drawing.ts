import type { BrowserContext, Page } from "playwright-core";

const CALLS = ["drawElements", "drawArrays", "drawElementsInstanced", "drawArraysInstanced", "clear"] as const;
/** By then the page has had a frame, on a busy machine as well. */
const FRAME_MS = 1000;

type InPage = { isDrawn?: boolean };

/** For pages that open from now on: the game does all its work, but no picture is drawn. */
export const stopDrawing = (context: BrowserContext): Promise<unknown> =>
  context.addInitScript((calls) => {
    const page = globalThis as InPage;
    for (const call of calls) {
      const draw = WebGL2RenderingContext.prototype[call] as (...args: unknown[]) => void;
      WebGL2RenderingContext.prototype[call] = function (this: WebGL2RenderingContext, ...args: unknown[]) {
        if (page.isDrawn) draw.apply(this, args);
      };
    }
  }, CALLS);

/** Shows what the page would have drawn by now. */
export async function startDrawing(page: Page): Promise<void> {
  await page.evaluate(() => {
    (globalThis as InPage).isDrawn = true;
  });
  await page.waitForTimeout(FRAME_MS);
}
