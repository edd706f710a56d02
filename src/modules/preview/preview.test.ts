import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { SceneModel } from "../../game/scene/SceneModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { PANEL, WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { MissionModel } from "../mission/MissionModel";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActionPreviewList } from "./ActionPreviewList";
import { ActionPreviewNewAlert } from "./ActionPreviewNewAlert";
import { ActionPreviewPanel } from "./ActionPreviewPanel";
import { actionPreviewCtrl, type NewFunction } from "./actionPreviewCtrl";
import { actionPreviewModel } from "./actionPreviewModel";
import { claimPreviewReward, previewRewardClaimed, previewRewards } from "./messages";

const BAG = 900801;
const fromLevel = (level: number) => [[[1, level]]];
let line: GameLine;
let level = 1;
const open = vi.spyOn(WindowManager.instance, "open");

beforeEach(async () => {
  await useTables({
    action_open: [
      { id: 46, name: "闯关", openCond: fromLevel(2) },
      { id: 47, name: "灵宠", openCond: fromLevel(5) },
    ],
    action_preview: [
      { funcId: 46, entryIcon: "gate" },
      { funcId: 47, entryIcon: "pet" },
    ],
  });
  ModulesUtil.clearInstance(actionPreviewModel);
  Stage.instance.removeChildren();
  open.mockReset().mockImplementation(() => {});
  vi.spyOn(PlayerModel.instance, "level", "get").mockImplementation(() => level);
  vi.spyOn(MissionModel.instance, "curLv", "get").mockReturnValue(0);
  level = 1;
  line = new GameLine();
  line.logIn();
  actionPreviewCtrl.instance.setup();
  line.say(previewRewards, [[]]);
});

function reach(newLevel: number): void {
  level = newLevel;
  GlobalData.dispatcher.event("PLAYER_UPDATE_LEVEL");
  GlobalData.dispatcher.event("FUNC_OPEN_UPDATE", [[46, 47]]);
}

it("announces the next function until all are open and rewarded", () => {
  expect(open).toHaveBeenCalledWith(2498);
  const entry = Stage.instance.addChild(ActionPreviewPanel.create());
  const shown = [entry.timeTxt.text];
  reach(2);
  shown.push(entry.timeTxt.text);
  expect(shown).toEqual(["2级开启", "5级开启"]);
  expect(RedPointCtrl.instance.getRPProperty("actionPreviewEnterRP")).toBe(true);
  line.say(previewRewardClaimed, [0, 46]);
  expect([RedPointCtrl.instance.getRPProperty("actionPreviewEnterRP"), entry.displayedInStage]).toEqual([false, true]);
  vi.spyOn(MissionModel.instance, "curLv", "get").mockReturnValue(60);
  GlobalData.dispatcher.event("MISSION_UPDATE_LV");
  expect(entry.displayedInStage).toBe(false);
});

it("stands for the rewards that wait when all functions are open at the login", () => {
  reach(5);
  const entry = Stage.instance.addChild(ActionPreviewPanel.create());
  entry.onOpened();
  expect([entry.iconImg.skin, entry.timeTxt.text]).toEqual([expect.stringContaining("pet"), "可领取"]);
});

it("claims the reward of the function that the player has chosen", () => {
  reach(2);
  const list = Stage.instance.addChild(ActionPreviewList.create());
  list.onOpened();
  tap(list.claimBtn);
  expect(line.askedFor(claimPreviewReward)).toEqual([[46]]);
  line.say(previewRewardClaimed, [0, 46]);
  expect(list.claimBtn.visible).toBe(false);
});

it("shows one new function after the other, once gains, gates and windows are over, and hands on where its icon stood", () => {
  const isOpened = vi.spyOn(WindowManager.instance, "isOpened").mockImplementation((id) => id === 212);
  reach(5);
  timer.advance(1000);
  expect(open).not.toHaveBeenCalledWith(257, expect.anything(), expect.anything());
  SceneModel.instance.isInMission = true;
  isOpened.mockReturnValue(false);
  GlobalData.dispatcher.event("PANEL_CLOSE", 212);
  expect(open).not.toHaveBeenCalledWith(257, expect.anything(), expect.anything());
  SceneModel.instance.isInMission = false;
  WindowConfig.register([[BAG, PANEL, async () => ({}), null, 1, 0]]);
  isOpened.mockImplementation((id) => id === BAG);
  GlobalData.dispatcher.event("SCENE_ENTER", 1001);
  expect(open).not.toHaveBeenCalledWith(257, expect.anything(), expect.anything());
  isOpened.mockReturnValue(false);
  GlobalData.dispatcher.event("PANEL_CLOSE", BAG);
  timer.advance(1000);
  const alert = Stage.instance.addChild(ActionPreviewNewAlert.create());
  const names: (string | undefined)[] = [];
  for (let i = 0; i < 2; i++) {
    const content = open.mock.lastCall?.[1] as NewFunction;
    names.push(content.nameText);
    alert.setOpenParamInterface(content);
    timer.advance(1600);
  }
  expect([names, open.mock.calls.filter(([id]) => id === 257).length]).toEqual([["闯关", "灵宠"], 2]);
});
