/*
 * Checks how the tip queues appearances, with the dialog opener and the model display replaced by
 * spies that do nothing.
 */
import { expect, it, vi } from "vitest";
import "../../../test/views";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { ActivationTip } from "./ActivationTip";

it("shows two new appearances one after the other, and at once that the shown one is active now", () => {
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
  const tip = ActivationTip.create();
  const show = vi.spyOn(tip.look, "setModelInfo").mockImplementation(() => {});
  tip.dialogId = 252;
  tip.setOpenParamInterface(1001);
  LayerManager.instance.dialogManager.open(tip, true, false, false);
  // A different id must wait, so the display is still called only once.
  tip.setOpenParamInterface(1002);
  expect(show).toHaveBeenCalledTimes(1);
  // The id that is on show is drawn again at once and doesn't join the queue.
  tip.setOpenParamInterface(1001);
  expect(show).toHaveBeenCalledTimes(2);
  tip.close();
  timer.advance(20);
  // After closing, only the waiting id is opened, under the same dialog id.
  expect(open.mock.calls).toEqual([[252, 1002]]);
  tip.destroy();
});
