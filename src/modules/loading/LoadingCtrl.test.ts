/*
 * Checks the busy sign of the loading controller by counting the children of layer 10 while locks
 * are taken and released, and while the clock is moved by hand. Both tests share one controller,
 * so each must release its locks.
 */
import { afterEach, expect, it, vi } from "vitest";
import "../../../test/views";
import { PlatParams } from "../../base/platform/PlatParams";
import { timer } from "../../engine/time/Timer";
import { LayerManager } from "../layer/LayerManager";
import { LoadingCtrl } from "./LoadingCtrl";

timer.update(1000);
const loading = LoadingCtrl.instance;
LayerManager.instance.init();
const signs = (): number => LayerManager.instance.getLayerById(10)?.numChildren ?? 0;

afterEach(() => void vi.restoreAllMocks());

it("shows the busy sign while anything holds a lock", () => {
  loading.showLoading(5);
  loading.showLoading(7);
  loading.hideLoading(5);
  expect(signs()).toBe(1);
  loading.hideLoading(7);
  expect(signs()).toBe(0);
});

it("takes the sign away after a minute and tells who held it", () => {
  const steps = vi.spyOn(PlatParams, "recordStep").mockReturnValue();
  vi.spyOn(console, "log").mockReturnValue();
  loading.showLoading(5);
  loading.showLoading(7);
  timer.advance(60_000, 1000);
  // At exactly 60,000 ms the limit is reached but not exceeded, so the sign stays.
  expect([signs(), steps.mock.calls]).toEqual([1, []]);
  timer.advance(2000, 1000);
  // The check at 61,000 ms reports; the one at 62,000 adds nothing, since the start time is 0 by
  // then.
  expect([signs(), steps.mock.calls]).toEqual([0, [[30050, "61000_5,7_false"]]]);
  for (const id of [5, 7]) loading.hideLoading(id);
});
