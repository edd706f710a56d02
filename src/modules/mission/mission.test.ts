/*
 * Checks when a gate is challenged, by hand and automatically. GameLine plays the server: say
 * delivers a message, and askedFor lists the requests sent. Taps on LeftBottomPanel play the
 * player. Each test starts on scene 1001 before gate 1 with no wave beaten, and each of the three
 * gates needs two waves.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { goTo } from "../../game/scene/messages";
import { SceneModel } from "../../game/scene/SceneModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { entryRefused } from "../dungeon/messages";
import { LeftBottomPanel } from "../main/LeftBottomPanel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { actionPreviewModel } from "../preview/actionPreviewModel";
import { teamBattleFacts } from "../teamBattle/facts";
import { MissionCtrl } from "./MissionCtrl";
import { MissionModel } from "./MissionModel";
import { gatePassed, gates, wavesKilled } from "./messages";

const GATE = 1002;
let line: GameLine;
let panel: LeftBottomPanel;
/**
 * One spy serves all tests, so beforeEach has to forget its calls.
 */
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice");

beforeEach(async () => {
  // Gates up to 100 are challenged without the mission window, so a tap here leads straight to the
  // request.
  await useTables({
    blend: [{ id: 32001, numbers: [100] }],
    scene: [{ id: 1001 }, { id: GATE, type: 1 }],
    scene_copy_tianguan: [1, 2, 3].map((level) => ({ level, mapId: GATE, waves: 2 })),
  });
  // A new model starts at gate 1 with automatic mode off, whatever the test before has left.
  ModulesUtil.clearInstance(MissionModel);
  ModulesUtil.clearInstance(actionPreviewModel);
  SceneModel.instance.setEnterSceneInfo([1001, 0, 0, 1, 0, 0]);
  SceneModel.instance.isInMission = false;
  Stage.instance.removeChildren();
  notice.mockReset();
  line = new GameLine();
  line.logIn();
  DungeonCtrl.instance.setup();
  MissionCtrl.instance.setup();
  // Ends a request that an earlier test may have left open; tryAuto would hold back for as long as
  // it lasts.
  MissionCtrl.instance.answered();
  line.say(gates, [[0, []], 0]);
  panel = Stage.instance.addChild(LeftBottomPanel.create());
  timer.advance(500);
});

const entries = () => line.askedFor(goTo);

it("opens the gate when all waves are beaten, and says before how many are missing", () => {
  line.say(wavesKilled, [1]);
  tap(panel.panelBtn);
  expect(notice).toHaveBeenCalledWith("还需击杀1波怪物，才能开启闯关", true);
  expect(entries()).toEqual([]);
  line.say(wavesKilled, [2]);
  expect(panel.openImg.visible).toBe(true);
  tap(panel.panelBtn);
  expect(entries()).toEqual([[GATE, 1, [], [0, 0]]]);
});

it("challenges by itself, once for each full count and never from within a gate", () => {
  tap(panel.onAutoBtn);
  line.say(wavesKilled, [2]);
  // The full count is told twice, but the first request is still unanswered and keeps the second
  // back.
  line.say(wavesKilled, [2]);
  expect(entries()).toHaveLength(1);
  MissionCtrl.instance.answered();
  SceneModel.instance.isInMission = true;
  // The count of 2 stays, so gate 2 is open at once; being in a mission is what must prevent a
  // second entry.
  line.say(gatePassed, [[1, []]]);
  expect([entries().length, panel.levelTxt.text]).toEqual([1, "第2关"]);
  expect(actionPreviewModel.instance._tianGuaIsUp).toBe(true);
});

it("goes on after a connection that broke in a gate: the player is on the field again", () => {
  SceneModel.instance.isInMission = true;
  // Entering the field scene must end the mission state, or the tap would bring a notice instead
  // of a request.
  SceneModel.instance.setEnterSceneInfo([1001, 0, 0, 1, 0, 0]);
  line.say(wavesKilled, [2]);
  tap(panel.panelBtn);
  expect(entries()).toHaveLength(1);
});

it("asks before it leaves a team that waits, and forgets automatic mode when the player joins one", async () => {
  // The player declines to leave the team, so toggleAuto returns before it touches automatic mode.
  const leave = vi.spyOn(teamBattleFacts, "leave").mockResolvedValue(false);
  const isWaiting = vi.spyOn(teamBattleFacts, "isWaiting").mockReturnValue(true);
  await MissionCtrl.instance.toggleAuto();
  expect([leave.mock.calls.length, MissionModel.instance.auto]).toEqual([1, false]);
  isWaiting.mockReturnValue(false);
  // This switches automatic mode on while the gate is still closed. When the waves are full, the
  // waiting team makes tryAuto cancel it instead of sending a request.
  await MissionCtrl.instance.toggleAuto();
  isWaiting.mockReturnValue(true);
  line.say(wavesKilled, [2]);
  expect([entries(), MissionModel.instance.auto]).toEqual([[], false]);
  isWaiting.mockReturnValue(false);
});

it("ends automatic mode when the server refuses, and behind the last gate", () => {
  tap(panel.onAutoBtn);
  line.say(entryRefused, [11041]);
  expect(MissionModel.instance.auto).toBe(false);
  tap(panel.onAutoBtn);
  // After gate 3 curLv is 4, for which there is no row: automatic mode must end and the label stay
  // at 3.
  line.say(gatePassed, [[3, []]]);
  expect([MissionModel.instance.auto, panel.levelTxt.text]).toEqual([false, "第3关"]);
});
