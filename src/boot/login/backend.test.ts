/*
 * Checks that recall gives a kept answer the device's time and ends a maintenance whose end has
 * already passed.
 */
import { expect, it } from "vitest";
import { recall, remember } from "./backend";

it("takes a maintenance for over when only an old answer tells of it", () => {
  const now = Math.floor(Date.now() / 1000);
  remember("servers", { NowTime: now - 9000, EndTime: now - 5000 });
  const { NowTime = 0, EndTime = 0 } = recall("servers") ?? {};
  expect([NowTime >= now, EndTime - NowTime]).toEqual([true, 0]);
});
