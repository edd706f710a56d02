/*
 * Checks the dialog for choosing prizes and the one that counts down to its closing. The first is
 * driven by taps on list cells and its button, the second by moving the shared timer on by hand,
 * so no test waits for real time.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { CommonBattleRankAlert } from "./CommonBattleRankAlert";
import { CommonRewardChooseAlert } from "./CommonRewardChooseAlert";
import type { Prize } from "./openAlert";

const PRIZES: readonly Prize[] = [
  [10010001, 1],
  [10010002, 2],
  [10010003, 3],
];

beforeEach(() => Stage.instance.removeChildren());

it("lets the player pick as many prizes as he may, and hands them over", () => {
  const chooseFunc = vi.fn();
  const alert = CommonRewardChooseAlert.create();
  alert.setOpenParamInterface({
    chooseArr: PRIZES,
    chooseLimitCount: 2,
    // Drops the first prize before the list is drawn, so cell 0 holds PRIZES[1] and cell 1
    // PRIZES[2].
    filterTurnGetFunc: (prizes: readonly Prize[]) => prizes.slice(1),
    chooseFunc,
  });
  Stage.instance.addChild(alert);
  const tapPrize = (i: number): void => {
    const cell = alert.list.getCell(i);
    if (cell) tap(cell);
  };
  tapPrize(0);
  tap(alert.goBtn);
  // One of two picks is not enough: the button is disabled and the tap on it has called nothing.
  expect([alert.txtSelectCount.text, alert.goBtn.disabled, chooseFunc.mock.calls]).toEqual(["（1/2）", true, []]);
  tapPrize(1);
  tap(alert.goBtn);
  expect(chooseFunc.mock.calls).toEqual([[[PRIZES[1], PRIZES[2]]]]);
});

it("moves a single choice to the prize that was tapped last", () => {
  const alert = CommonRewardChooseAlert.create();
  // Without chooseLimitCount one prize may be picked, and a second tap moves the choice instead of
  // being refused.
  alert.setOpenParamInterface({ chooseArr: PRIZES });
  Stage.instance.addChild(alert);
  for (const i of [0, 2]) tap(alert.list.getCell(i) ?? alert);
  const picked = alert.list.array.map((choice) => (choice as { isPicked: boolean }).isPicked);
  expect([alert.txtSelectCount.text, picked]).toEqual(["（1/1）", [false, false, true]]);
});

it("counts down to its end and calls back once", () => {
  const closeCallBack = vi.fn();
  const alert = CommonBattleRankAlert.create();
  alert.setOpenParamInterface({ descTxt: "通关", rankArr: [], closeSec: 3, closeCallBack });
  // Goes straight to onClosed, where the callback is expected, so its calls can be counted right
  // after each step of the timer.
  vi.spyOn(alert, "close").mockImplementation(() => alert.onClosed());
  const labels = [alert.btnSure.label];
  for (let second = 1; second <= 5; second++) {
    timer.advance(1000);
    labels.push(`${alert.btnSure.label} ${closeCallBack.mock.calls.length}`);
  }
  // The label still says 3 after the first second, so closing comes with the fourth. The fifth
  // shows that the countdown has ended and doesn't call back again.
  expect(labels).toEqual(["确定（3）", "确定（3） 0", "确定（2） 0", "确定（1） 0", "确定（1） 1", "确定（1） 1"]);
});
