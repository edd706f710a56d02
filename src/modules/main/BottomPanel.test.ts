/*
 * Checks the bottom of the main screen against small tables: the experience bar, the row of timed
 * buttons, the companion's skill button and the place of the pets. start loads the tables, sets a
 * player of level 1, enters the field and only then builds the view, so each view begins from a
 * known state. Tests set functions before start to choose the rows of action_open, and call enter
 * to change the scene.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Sprite } from "../../engine/display/Sprite";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { GameCenter } from "../../game/GameCenter";
import { SceneModel } from "../../game/scene/SceneModel";
import { PANEL, WindowConfig, type WindowRow } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { limitPackFacts } from "../limit_pack/facts";
import type { BaseTuple } from "../login/messages";
import { PlayerModel } from "../player/PlayerModel";
import { resBackFacts } from "../resBack/facts";
import { teamBattleFacts } from "../teamBattle/facts";
import { tonglingFacts } from "../tongling/facts";
import { BottomPanel } from "./BottomPanel";
import { CompanionSkill } from "./CompanionSkill";
import { LeftBottomModel } from "./LeftBottomModel";
import { MainCtrl } from "./MainCtrl";
import { TimedButtons } from "./TimedButtons";

/**
 * Only the level, at index 4, and the experience, at index 5, differ between the tests.
 */
const roleAt = (level: number, exp: number): BaseTuple => {
  return ["霁月", 2, 0, 0, level, exp, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, "", 0, 0, 0];
};
const [FIELD, QUIET_COPY, SPARRING] = [1001, 1003, 1059];
const [TEAMS, RETRIEVAL, COMPANION, PETS, BEASTS, SPARE] = [43, 243, 16888, 310, 91000, 9001];
const [DRAWER, LIMITED_PACKS] = [414, 357];
let functions: number[];
const inReview = vi.spyOn(DeviceInfoManager, "isSn_shenhe");
const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});

// The loaders give empty modules, which is enough because open is mocked and builds no window.
WindowConfig.register(
  [PETS, BEASTS, SPARE, DRAWER].map((id): WindowRow => [id, PANEL, () => Promise.resolve({}), null, 0, id]),
  [[LIMITED_PACKS, PANEL, () => Promise.resolve({}), null, 0, 0]],
);

beforeEach(() => {
  // One test turns this on, and the spy is shared, so it is set back before each.
  inReview.mockReturnValue(false);
  functions = [TEAMS, RETRIEVAL, COMPANION];
  Stage.instance.removeChildren();
});

async function start<T extends Sprite>(make: () => T): Promise<T> {
  await useTables({
    scene: [{ id: FIELD }, { id: QUIET_COPY, type: 15 }, { id: SPARRING, type: 59 }],
    scene_psychic_artifact: [{ psyhic: 9, mapId: SPARRING, psychic: 7, psychicRes: 8 }],
    human: [60, 110, 200, 400].map((exp, before) => ({ aiId: 1, level: before + 1, exp })),
    action_open: functions.map((id) => ({ id, name: `${id}`, more: id === SPARE ? 2 : 0 })),
  });
  PlayerModel.instance.playerBaseAttr = roleAt(1, 0);
  enter(FIELD);
  return Stage.instance.addChild(make());
}

function enter(mapId: number): void {
  // Model and controller both get the map before the event goes out, so its listeners find the new
  // scene in place.
  SceneModel.instance.setEnterSceneInfo([mapId, 0, 0, 1, 0, 0]);
  MainCtrl.instance.mapId = mapId;
  GlobalData.dispatcher.event("SCENE_ENTER", mapId);
}

it("fills the bar once for each level that is gained, then moves to what is left", async () => {
  const { expBar } = await start(() => BottomPanel.create());
  PlayerModel.instance.playerBaseAttr = roleAt(3, 50);
  GlobalData.dispatcher.event("PLAYER_UPDATE_LEVEL");
  const texts = new Set<string>();
  // Four seconds in steps of 10 ms let the bar fill twice and come to rest; the set keeps each
  // text once.
  for (let frame = 0; frame < 400; frame++) {
    timer.advance(10);
    texts.add(expBar.expTxt.text);
  }
  // The part after the slash is what a level needs: 60 and 110 for the two levels passed, then 200
  // for level 3.
  expect([...texts].map((text) => text.split("/")[1])).toEqual(["60", "110", "200"]);
  // At level 3 the player has 50 of 200, a quarter of the full width of 694.
  expect(expBar.barImg.width).toBeCloseTo(694 / 4);
});

it("lines up what is there for a while from the right, on the field only", async () => {
  vi.spyOn(teamBattleFacts, "invitations").mockReturnValue(1);
  vi.spyOn(resBackFacts, "hasBackRes").mockReturnValue(true);
  vi.spyOn(limitPackFacts, "end").mockImplementation(() => GlobalData.serverTime + 2000);
  const row = await start(() => TimedButtons.create());
  const shown = () =>
    [row.limitPackBtn, row.teamInviteBtn, row.resback].map((button) => (button.visible ? button.x : null));
  // Each button takes a step of 87 to the left. In the quiet copy only the invitation remains and
  // moves up to 0, so hidden buttons leave no gap.
  expect(shown()).toEqual([0, -87, -174]);
  enter(QUIET_COPY);
  expect(shown()).toEqual([null, 0, null]);
  // With this on, even the field shows none of the three, though their facts have not changed.
  inReview.mockReturnValue(true);
  enter(FIELD);
  expect(shown()).toEqual([null, null, null]);
});

// The wait is need minus progress: 3 - 2 reads as tomorrow, 3 - 1 as two days, 7 - 2 as 5 days.
// State 1 can be had today, and state 2 leaves no text and no lock.
it.each([
  [{ state: 0, need: 3, progress: 2 }, "明日可领"],
  [{ state: 0, need: 3, progress: 1 }, "两日后可领"],
  [{ state: 0, need: 7, progress: 2 }, "5日后可领"],
  [{ state: 1, need: 3, progress: 3 }, "今日可领"],
  [{ state: 2, need: 3, progress: 3 }, ""],
])("says when the companion can be had: %j", async (task, text) => {
  // A task in state 2 stands before the one under test, so the button has to pass over it to find
  // its text.
  vi.spyOn(tonglingFacts, "companion").mockReturnValue({
    unlockTasks: [{ state: 2, need: 1, progress: 1 }, task],
    open: () => {},
  });
  const skill = await start(() => CompanionSkill.create());
  expect([skill.txtPsySkillDesc.text, skill.skillLock.visible]).toEqual([text, text !== ""]);
  enter(QUIET_COPY);
  expect(skill.visible).toBe(false);
});

// The artefact's row holds 7 as psychic, 8 as psychicRes and 9 as psyhic. The first two each bring
// an effect of their own, the third brings none.
it.each([
  [7, ["bigxunruo"]],
  [8, ["bigkuangbao"]],
  [9, []],
])("shows how an artefact takes the sight of companion %i", async (form, effects) => {
  const show = vi.spyOn(LayerManager.instance, "addToEffectLayer").mockImplementation((effect) => effect);
  // The mocked role has nothing but the property map, hence the cast.
  const role = vi
    .spyOn(GameCenter.instance, "getMyRole")
    .mockReturnValue({ property: new Map([["psychicId", form]]) } as never);
  await start(() => CompanionSkill.create());
  enter(SPARRING);
  // The end time is set 5 s ahead before the event, so the listener finds a form that is still
  // running.
  PlayerModel.instance.tonglingEndtime = GlobalData.serverTime + 5000;
  GlobalData.dispatcher.event("PLAYER_TONGLING_EndTime_UPDATE");
  expect(show.mock.calls.map(([effect]) => effect.name)).toEqual(effects);
  // Without this the next row would find the calls of this one still counted.
  show.mockRestore();
  role.mockRestore();
});

it("has pets on the bar, or first in the drawer when beasts and drawer take their place", async () => {
  const told = vi.fn();
  functions = [PETS, SPARE];
  const panel = await start(() => BottomPanel.create());
  GlobalData.dispatcher.on("PET_BOTTOM_CLICK", null, told);
  // The buttons are taken by their place: pets come first and the drawer's button third.
  const [pets, , more] = Array.from({ length: 3 }, (_, i) => panel.buttonBox.getChildAt(i) as Sprite);
  if (pets) tap(pets);
  expect(told).toHaveBeenCalled();
  if (more) tap(more);
  expect(open).toHaveBeenCalledWith(DRAWER);
  // With beasts added, the pets leave the bar and head the drawer, before the spare function,
  // whose row alone has more set to 2.
  functions = [PETS, SPARE, BEASTS];
  await start(() => BottomPanel.create());
  expect(LeftBottomModel.instance.drawerRows.map(({ id }) => id)).toEqual([PETS, SPARE]);
});
