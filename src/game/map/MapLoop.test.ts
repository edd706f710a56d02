/*
 * Runs the loop for 40 frames with pages whose pictures are reported as loaded by hand, and checks
 * that the two never drift apart or sink too far.
 */
import { expect, test } from "vitest";
import { MapLoop, type MapLoopRes } from "./MapLoop";

const HEIGHT = 100;

test("two pages take turns without a gap between them", () => {
  const loop = new MapLoop();
  loop.speed = 30;
  loop.update();
  loop.setup("");
  for (const page of loop.requested) {
    page.height = HEIGHT;
    page.callBackHandler?.();
  }
  const places = (): number[] =>
    Array.from({ length: loop.numChildren }, (_, i) => (loop.getChildAt(i) as MapLoopRes).posY);
  expect(places()).toEqual([-50, 50]);
  for (let frame = 0; frame < 40; frame++) {
    loop.update();
    const [low = 0, high = 0] = places().sort((a, b) => a - b);
    // The pages lie around their places: together they reach over the view all the time.
    expect(high - low).toBeLessThanOrEqual(HEIGHT);
    // A page is moved up only in the frame after it has passed -100, so it may get down to -100 -
    // 30 = -130.
    expect(low).toBeGreaterThanOrEqual(-HEIGHT - loop.speed);
  }
});
