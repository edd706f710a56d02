/*
 * Drives the daily trials from outside: made-up tables, a login and one server message put the
 * panel on the stage, then the tests tap buttons, send further messages and read the texts back.
 * The panel, the model and the dialog spy are shared and not reset in between, so the tests depend
 * on running in the order written.
 */
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { ExerciseAlert } from "./ExerciseAlert";
import { ExerciseCrtl } from "./ExerciseCrtl";
import { ExerciseModel } from "./ExerciseModel";
import { ExercisePanel } from "./ExercisePanel";
import * as messages from "./messages";

const INGOT = 90240001;
const line = new GameLine();
/**
 * Does nothing but record, so no dialog opens here; the last test reads the arguments of the
 * latest call.
 */
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
let panel: ExercisePanel;

beforeAll(async () => {
  // Five grades of stage 1 and the first of stage 2: 105 is followed by 201, which ends the table.
  const levels = [...[1, 2, 3, 4, 5].map((grade) => 100 + grade), 201];
  await useTables({
    item_material: [{ id: INGOT }],
    lilian_task: [{ id: 1, text: "挖土", need: 5, points: 10 }],
    lilian_rise: levels.map((id, i) => ({
      id,
      points: 100,
      rewards: [1, 2].map((n) => [INGOT, n * (i + 1)] as const),
      hp: 10 * i,
    })),
    lilian_day: [0, 0, 1].map((era, i) => ({ id: i, era, grade: i + 1, need: 50 * (i + 1), rewards: [] })),
    blend: [
      { id: 42002, numbers: [0.1] },
      { id: 10401, numbers: [5000] },
    ],
  });
  line.logIn();
  ExerciseCrtl.instance.setup();
  // 130 points at level 105, which needs 100, give "130/100". The 400 points of today are cut to
  // the 50 * 2 = 100 of the day's last step in this era.
  line.say(messages.exercise, [[[1, 1, 5]], 400, 2, 1, 105, 130, 0]);
  panel = Stage.instance.addChild(ExercisePanel.create());
});
afterAll(() => useTables({}));

it("shows the level with more points than it needs, and the day up to what the last step asks", () => {
  expect([panel.barTxt.text, panel.riseTxt1.text, panel.ratioTxt.text]).toEqual(["130/100", "10", "100/100"]);
  expect(panel.ruleTxt.text).toMatch(/减免10%$/);
  tap(panel.claimBtn);
  expect(line.askedFor(messages.claimExerciseDay)).toHaveLength(1);
  line.say(messages.exerciseChanged, [[], 400, 2, 2, 105, 130, 0]);
  expect([panel.dayTxt.text, panel.ratioTxt.text]).toEqual(["今日累计道行已达上限", ""]);
});

it("lets the player look one level ahead", () => {
  tap(panel.rightBtn);
  expect([panel.gradeNum.value, panel.rightBtn.visible]).toEqual(["1", false]);
  // From 201 two steps back lead to 104 and one forward to 105.
  tap(panel.leftBtn);
  tap(panel.leftBtn);
  tap(panel.rightBtn);
  expect([panel.gradeNum.value, panel.rightBtn.disabled]).toEqual(["5", false]);
});

it("celebrates a new level with the rewards of the one before, for five seconds", () => {
  line.say(messages.exerciseChanged, [[], 400, 2, 2, 201, 30, 0]);
  const [id, rewards] = openDialog.mock.calls.at(-1) ?? [];
  // 105 stands at index 4, so its rewards are 1 * 5 and 2 * 5; those of 201 would be 6 and 12.
  expect([id, rewards]).toEqual([73, [5 + 0, 10].map((count) => [INGOT, count, 0, null])]);
  expect([panel.rewardTitle.text, panel.upImg1.visible, ExerciseModel.instance.currLev]).toEqual([
    "已满重",
    false,
    201,
  ]);
  const alert = ExerciseAlert.create();
  const close = vi.spyOn(alert, "close").mockImplementation(() => {});
  alert.onOpened();
  // Each label is read before the clock moves, so the five passes see 5 down to 1, and close has
  // been called once when the fifth second is over.
  const labels = [0, 1, 2, 3, 4].map(() => {
    const { label } = alert.okBtn;
    timer.advance(1000);
    return label;
  });
  expect([labels, close.mock.calls.length]).toEqual([[5, 4, 3, 2, 1].map((left) => `确定(${left})`), 1]);
  alert.destroy();
});
