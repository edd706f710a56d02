/*
 * Asks questions through alert and answers them with taps, to check which action runs and when.
 * The window manager's openDialog is replaced, so each question goes straight into one dialog made
 * for the test and opens on the real dialog layer. Time moves only by timer.advance.
 */
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { alert } from "./alerts";
import { ConfirmDialog } from "./ConfirmDialog";

let dialog: ConfirmDialog;

beforeAll(() => {
  LayerManager.instance.init();
});
beforeEach(() => {
  dialog = ConfirmDialog.create();
  vi.spyOn(WindowManager.instance, "openDialog").mockImplementation((_id, param) => {
    dialog.setOpenParamInterface(param);
    LayerManager.instance.dialogManager.open(dialog, true, false, false);
  });
});

it("runs what the player has chosen, once the question is gone", () => {
  const done: string[] = [];
  // Records whether the dialog was still on the stage when the action ran; false proves that it
  // closed first.
  const note = (word: string) => () => done.push(`${word} ${dialog.displayedInStage}`);
  alert("提示", "去吗？", [note("去")], [note("不去"), "算了"]);
  expect([dialog.okBtn.label, dialog.cancelBtn.label]).toEqual(["确定", "算了"]);
  tap(dialog.okBtn);
  alert("提示", "去吗？", [note("去")], [note("不去")]);
  tap(dialog.cancelBtn);
  expect(done).toEqual(["去 false", "不去 false"]);
});

it("takes closing for a no only when the question says so", () => {
  const no = vi.fn();
  for (const [bindClose, calls] of [
    [false, 0],
    [true, 1],
  ] as const) {
    alert("提示", "去吗？", [], [no, null, bindClose]);
    if (dialog.closeBtn) tap(dialog.closeBtn);
    expect([dialog.displayedInStage, no.mock.calls.length]).toEqual([false, calls]);
  }
  alert("提示", "去吗？", [], [no, null, true]);
  // A press at this corner lies beside the dialog, so it closes from the side rather than by a
  // button.
  Stage.instance.pointers.down(10, 10);
  Stage.instance.pointers.up(10, 10);
  // One call comes from the second round of the loop, one from the press beside the dialog.
  expect(no).toHaveBeenCalledTimes(2);
});

it("asks no more once the player has said yes to that", () => {
  const go = vi.fn();
  const ask = (): void => alert("提示", "去吗？", [go], [], true, null, 3);
  ask();
  tap(dialog.muteBox);
  // The ticked box counts only together with a yes, so after this no the question comes again,
  // with the box cleared.
  tap(dialog.cancelBtn);
  ask();
  expect([dialog.displayedInStage, dialog.muteBox.selected]).toEqual([true, false]);
  tap(dialog.muteBox);
  tap(dialog.okBtn);
  ask();
  // The third time no dialog opens, yet the action runs: one call from the tap and one from the
  // muted question.
  expect([dialog.displayedInStage, go.mock.calls.length]).toEqual([false, 2]);
  // The muted questions are global and would otherwise reach the following tests.
  GlobalData.noMoreNoticeArr.length = 0;
});

it("holds the answer back as long as it is told", () => {
  const go = vi.fn();
  alert("提示", "去吗？", [go, "前往"], [], false, null, 0, 2);
  const labels = [dialog.okBtn.label];
  // This tap falls into the waiting time and must do nothing.
  tap(dialog.okBtn);
  timer.advance(1100);
  labels.push(dialog.okBtn.label);
  timer.advance(1100);
  labels.push(dialog.okBtn.label);
  expect([labels, go.mock.calls.length]).toEqual([["前往(2)", "前往(1)", "前往"], 0]);
  tap(dialog.okBtn);
  expect(go).toHaveBeenCalledTimes(1);
});
