/*
 * Plays results of dungeons from end to end: what the server says goes in through a GameLine, and
 * the tests check the components shown and the requests that go back. Opening a window is stubbed
 * to record its arguments only, so show puts a dialog on the stage by hand, with the description
 * that a test has recorded or has got from CommonResultUtil. Time moves only by timer.advance,
 * which makes the countdowns exact. The spies and the controllers are shared by the whole module,
 * so beforeEach has to reset them before a new line logs in.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { timer } from "../../engine/time/Timer";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { goTo } from "../../game/scene/messages";
import { SceneModel } from "../../game/scene/SceneModel";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { copyEnded, enterNextLevel, ownStatistics } from "../dungeon/messages";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { LayerManager } from "../layer/LayerManager";
import { MainCtrl } from "../main/MainCtrl";
import { MissionCtrl } from "../mission/MissionCtrl";
import { gatePassed } from "../mission/messages";
import { CommonResultDlg } from "./CommonResultDlg";
import type { CommonResultDlgVO } from "./CommonResultDlgVO";
import { CommonResultLoseDlg } from "./CommonResultLoseDlg";
import { CommonResultUtil } from "./CommonResultUtil";
import type { CompBtnLeave } from "./comp/CompBtnLeave";
import type { CompStrongerNew } from "./comp/CompStrongerNew";

const STONE = 10120001;
const GATE = 1;
const [BAG, FORGE, PETS, WINGS] = [105, 252, 300, 301];
/**
 * An opening condition of kind 2 for a level: tomb(9) gives [[[2, 9]]], which the forecast below
 * words as "9号墓开启".
 */
const tomb = (level: number) => [[[2, level]]];

let line: GameLine;
const open = vi.spyOn(WindowManager.instance, "open");
const openFunction = vi.spyOn(WindowManager.instance, "openByActionId");

beforeAll(async () => {
  // Row 10303 is the usual countdown: scene type 1 has no entry of its own in resultMs, so a
  // passed gate gets 3000 ms and its button starts at "(3)". Way 1 leads to FORGE, which has a
  // condition, and way 2 to BAG, which has none; the lose test relies on this difference.
  await useTables({
    scene: [{ id: 1001 }],
    item_material: [{ id: STONE }],
    blend: [
      { id: 10303, numbers: [3000] },
      { id: 901100, numbers: [1, 2] },
    ],
    get_way: [
      { id: 1, target: [FORGE] },
      { id: 2, target: [BAG] },
    ],
    action_open: [
      { id: BAG },
      { id: FORGE, openCond: [[[1, 900]]] },
      { id: PETS, openCond: tomb(9) },
      { id: WINGS, openCond: tomb(3) },
    ],
    action_preview: [PETS, WINGS].map((funcId) => ({ funcId, kind: 1 })),
  });
  LayerManager.instance.init();
});
afterAll(() => useTables({}));

beforeEach(() => {
  // The tests read lastCall and the whole list of calls, so calls of an earlier test must not
  // remain. The empty implementation keeps real windows from opening.
  open.mockReset().mockImplementation(() => {});
  openFunction.mockReset().mockImplementation(() => {});
  // Choosing a way in a lost result leaves its function id here, and the controller outlives the
  // test.
  MainCtrl.instance.strongOpneFuncId = 0;
  SceneModel.instance.setEnterSceneInfo([1001, 0, 0, 1, 0, 0]);
  // A line of its own for each test lets the counts of askedFor start from nothing.
  line = new GameLine();
  line.logIn();
  DungeonCtrl.instance.setup();
  MissionCtrl.instance.setup();
});

/**
 * Results are closed by window id, but this dialog was never opened under one, so close is stubbed
 * to close the dialog at hand, whatever the id. Each call of show points the stub at its own
 * dialog. The 100 ms at the end count towards the countdown.
 */
function show(dialog: CommonResultDlg, description: CommonResultDlgVO): CommonResultDlg {
  vi.spyOn(WindowManager.instance, "close").mockImplementation(() => {
    dialog.close();
    return true;
  });
  dialog.setOpenParamInterface([description]);
  LayerManager.instance.dialogManager.open(dialog, true, false, false);
  timer.advance(100);
  return dialog;
}

/**
 * Counts from the end, because the leave buttons come last however many components precede them.
 * The type is only asserted, so a wrong fromEnd shows up later as a missing member.
 */
const last = <T>(dialog: CommonResultDlg, fromEnd = 1): T =>
  dialog.goLayout.getChildAt(dialog.goLayout.numChildren - fromEnd) as T;

it("tells of a passed gate and leaves it once, by a tap or when the time is over", () => {
  DungeonCtrl.instance.sceneType = GATE;
  line.say(gatePassed, [[7, []]]);
  line.say(ownStatistics, [[0, 1, 5000], [], null]);
  line.say(copyEnded, [true, [[STONE, 3]], []]);
  const [windowId, [description]] = open.mock.lastCall as unknown as [number, [CommonResultDlgVO]];
  expect([windowId, description.titleStr, description.getComponent("CompArtFont")?.text]).toEqual([
    2836,
    "胜利",
    "7号墓",
  ]);
  // The reward came in as [STONE, 3]; the description holds it filled up to a whole record of four
  // fields.
  expect(description.getComponent("CompItemList")).toEqual([[STONE, 3, 0, null]]);
  expect(description.getComponent("CompUnitStatistcs")?.units).toEqual([[0, 1, 5000]]);
  const dialog = show(CommonResultDlg.create(), description);
  expect(RoleComponent.canExeAI).toBe(false);
  const { mainBtn } = last<CompBtnLeave>(dialog);
  expect(mainBtn.label).toBe("确认(3)");
  // With the 100 ms of show, 2100 of 3000 ms have passed, so it is the tap that leaves. The next
  // 5000 ms run far beyond the end of the countdown, which must not ask for a second goTo.
  timer.advance(2000);
  tap(mainBtn);
  timer.advance(5000);
  expect([line.askedFor(goTo), RoleComponent.canExeAI]).toEqual([[[0, 1, [], [0, 0]]], true]);

  // The same description once more, without a tap: 100 + 3000 ms exceed the countdown, and the
  // second goTo comes by itself.
  show(CommonResultDlg.create(), description);
  timer.advance(3000);
  expect(line.askedFor(goTo)).toHaveLength(2);
});

it("shows who has lost what would help, and leads there", () => {
  const description = CommonResultUtil.getResultLose();
  expect(description.compList.map(([kind]) => kind)).toEqual(["CompStrongNew", "CompStrong", "CompBtnLeave"]);
  const dialog = show(CommonResultLoseDlg.create(), description);
  // The lost result has three components, so the third from the end is the first, CompStrongNew.
  const ways = last<CompStrongerNew>(dialog, 3).list;
  expect(ways.array).toEqual([2]);
  tap(ways.getCell(0) as never);
  expect(openFunction.mock.calls).toEqual([[BAG]]);
  // Choosing a way both closes the result and leaves the copy; together they may ask only once.
  expect(line.askedFor(goTo)).toHaveLength(1);
});

it("forecasts functions from a level on, those that are open first", () => {
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockImplementation((id) => id === WINGS);
  // A function stays in the forecast while its level is not below the given one: at 3 both are
  // listed, at 4 WINGS (3) drops out, and at 10 PETS (9) is gone too, so the first element turns
  // false. The table names PETS first, so WINGS can lead only because it is open.
  const forecast = (level: number) => CommonResultUtil.getCompFuncForcastVO(2, level)[1].funcList;
  expect(forecast(3)).toEqual([
    [WINGS, "开启"],
    [PETS, "9号墓开启"],
  ]);
  expect(forecast(4)).toEqual([[PETS, "9号墓开启"]]);
  expect(CommonResultUtil.getCompFuncForcastVO(2, 10)[0]).toBe(false);
});

it.each([
  { hasNext: true, labels: ["确认", "下一层(3)"], leaves: 0, climbs: 1 },
  { hasNext: false, labels: ["确认(3)"], leaves: 1, climbs: 0 },
])("takes who does nothing to the next floor, if there is one: $hasNext", ({ hasNext, labels, leaves, climbs }) => {
  const dialog = show(CommonResultDlg.create(), CommonResultUtil.getResultTower([12, hasNext, 3]));
  const { otherBtn, mainBtn } = last<CompBtnLeave>(dialog);
  // The seconds stand on the button that will act by itself. Both buttons exist in either case, so
  // the hidden one has to be filtered out.
  expect([otherBtn, mainBtn].filter(({ visible }) => visible).map(({ label }) => label)).toEqual(labels);
  // 4100 ms in all exceed the 3000 of the countdown, and exactly one of the two requests must have
  // gone out.
  timer.advance(4000);
  expect([line.askedFor(goTo).length, line.askedFor(enterNextLevel).length]).toEqual([leaves, climbs]);
});

it("leads from the last floor of a team to its rewards, which open afresh", () => {
  const dialog = CommonResultDlg.create();
  const rewards = CommonResultUtil.getResultFivewalkAward(9, [[STONE, 1]]);
  // Runs as the handler of the first result's button and fills the very dialog that was tapped, so
  // closing and opening again happen within one tap.
  const goOn = (): void => void show(dialog, rewards);
  show(dialog, CommonResultUtil.getResultFivewalk([65_900, 9, 0, [[1, "甲", 1, 0, 0, 100]]], goOn));
  tap(last<CompBtnLeave>(dialog).mainBtn);
  // Five children are the rewards alone: the components of the first result must be gone, not
  // added to. No goTo yet, since the first button only leads on.
  expect([dialog.displayedInStage, dialog.goLayout.numChildren, line.askedFor(goTo).length]).toEqual([true, 5, 0]);
  tap(last<CompBtnLeave>(dialog).mainBtn);
  expect(line.askedFor(goTo)).toHaveLength(1);
});
