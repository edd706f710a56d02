/*
 * Tries the scene model and the copy model of the six paths on rows of the content tables, with
 * the server left out: come and tell play its messages, while requests to enter a scene and
 * notices are only written down. Choosing a target happens after a delay, so the tests advance the
 * timer before they look.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import rows from "../../../content/rows/sixPaths";
import { enterWorld, leaveWorld } from "../../../test/world";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { CollectModel } from "../../game/npc/CollectModel";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneCopySixKarmaCfg } from "../config/SceneCopySixKarmaCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import type { CopyInfo } from "./messages";
import { SixKarmaCopyCtl } from "./SixKarmaCopyCtl";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { SixKarmaSceneModel } from "./SixKarmaSceneModel";

const [HUB, LOCAL, SOUTH, NORTH, PIT] = [6000, 6001, 6002, 6003, 6004];
const [FIELD, NPCS] = [1001, 3];
let entered: (readonly unknown[])[] = [];
let notices: string[] = [];

/**
 * Only mights and counters vary; the rest is fixed: no sect states, at most 5 boosts, none today,
 * level 1, no guild sect. Counters come in the order might, fatigue, cheer rewards, cheers.
 */
const info = (mights: readonly number[], counters: CopyInfo[1]): CopyInfo => [mights, counters, [], 5, 0, 1, 0];
const tell = (counters: CopyInfo[1], mights = [0, 0, 0, 0, 0, 0]): void =>
  SixKarmaCopyModel.instance.updateCopyInfo(info(mights, counters));

/** The player comes to a map, as the server says. */
function come(mapId: number, level = 1): void {
  SceneModel.instance.setEnterSceneInfo([mapId, 0, 0, level, 0, 0]);
  SixKarmaSceneModel.instance.onEnterScene();
}

beforeEach(async () => {
  const { scene, npc, monster, monster_res, scene_copy_six_karma, scene_limittime, blend } = rows;
  await enterWorld([20, 20], {
    mapId: FIELD,
    tables: { scene, npc, monster, monster_res, scene_copy_six_karma, scene_limittime, blend },
  });
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockReturnValue(true);
  entered = [];
  notices = [];
  // Keeps the arguments of a call as one entry, map first and then level. Nobody arrives anywhere
  // until the test calls come.
  vi.spyOn(DungeonCtrl.instance, "reqEnterScene").mockImplementation(async (...way) => void entered.push(way));
  vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation((text) => void notices.push(`${text}`));
  SixKarmaCopyModel.instance.redDotInit();
});
afterEach(() => {
  // The models are shared by all tests, so the scene is left and the way forgotten while the world
  // and the spies still stand.
  SixKarmaSceneModel.instance.onLeaveScene(0);
  SixKarmaSceneModel.instance.clearPath();
  vi.restoreAllMocks();
  leaveWorld();
});

// One cheer costs 100 might: 100 is enough, 99 isn't. Full means that the might covers every cheer
// that still brings a reward: 250 pays for 2, which is full when 2 are left but not when 3 are.
// Having no cheer left counts as full too.
it.each<[what: string, counters: CopyInfo[1], isFull: boolean, refusal: string]>([
  ["what is there pays for every cheer that brings something", [250, 10, 2, 2], true, ""],
  ["one more cheer would bring something", [250, 10, 3, 3], false, ""],
  ["just enough for one", [100, 10, 5, 5], false, ""],
  ["one too few", [99, 10, 5, 5], false, "威势值不足"],
  ["no cheer left", [500, 10, 5, 0], true, "助威奖励达到上限"],
])("knows what might is good for: %s", (_what, counters, isFull, refusal) => {
  tell(counters);
  const model = SixKarmaCopyModel.instance;
  expect([model.checkIsEnegyFull(), model.checkCanZhunhun(), notices]).toEqual([
    isFull,
    refusal === "",
    refusal ? [refusal] : [],
  ]);
});

it("names the first of equal sects", () => {
  const model = SixKarmaCopyModel.instance;
  const leaders = [
    [0, 300, 300, 100, 0, 0],
    [0, 0, 0, 0, 0, 0],
  ].map((mights) => {
    tell([0, 0, 0, 0], mights);
    return model.getGloveMaxName();
  });
  expect(leaders).toEqual(["碎阳派", "天罗派"]);
});

it("walks from the world through the hub and its gates to whom the player has chosen, and turns to him", () => {
  const scene = SixKarmaSceneModel.instance;
  const select = vi.spyOn(PlayerModel.instance, "selectTarget");
  const general = SceneCopySixKarmaCfg.instance.getCfgByMapIdAndAreaid(PIT, 2);
  if (!general) throw new Error("no general");
  come(FIELD);
  scene.visit(general);
  expect(entered).toEqual([[HUB, 1]]);
  const gates = [HUB, SOUTH].map((mapId) => {
    come(mapId);
    timer.advance(600);
    return select.mock.lastCall;
  });
  // The way to 6004 goes by the southern palace, so gate 6031 is chosen in the hub and 6034 in the
  // palace.
  expect(gates).toEqual([
    [NPCS, 6031],
    [NPCS, 6034],
  ]);
  come(PIT, 3);
  timer.advance(1100);
  // On arrival the general is selected and the stored target is dropped, while lastOccId keeps his
  // number.
  expect([select.mock.lastCall, scene.lastOccId, scene.chooseUnitCfg]).toEqual([[1, general.occ], general.occ, null]);
});

// A place is a map and a level. True means that the player is on his way, either by a request or,
// between the palaces, with none. The same map on another level is another place: 6004 from level
// 2 to 3 asks once.
it.each<
  [from: readonly [number, number], to: readonly [number, number], answer: boolean, asks: number, notice: string]
>([
  [[PIT, 2], [PIT, 2], false, 0, ""],
  [[PIT, 2], [PIT, 3], true, 1, ""],
  [[NORTH, 1], [NORTH, 1], false, 0, "已在当前场景"],
  [[FIELD, 1], [LOCAL, 4], false, 1, ""],
  [[FIELD, 1], [NORTH, 1], true, 1, ""],
  [[SOUTH, 1], [NORTH, 1], true, 0, ""],
])("goes from %s to %s", (from, to, answer, asks, notice) => {
  come(...from);
  const isOnWay = SixKarmaSceneModel.instance.gotoMap(...to);
  expect([isOnWay, entered.length, notices]).toEqual([answer, asks, notice ? [notice] : []]);
});

it("leads nobody in again who goes back through a gate", () => {
  const select = vi.spyOn(PlayerModel.instance, "selectTarget");
  come(HUB);
  SixKarmaSceneModel.instance.gotoMap(SOUTH);
  timer.advance(600);
  come(SOUTH);
  timer.advance(1100);
  come(HUB);
  timer.advance(1100);
  // The gate is chosen once in all: arriving in the palace ended the way, so coming back to the
  // hub doesn't start it again.
  expect(select.mock.calls.filter(([kind]) => kind === NPCS)).toEqual([[NPCS, 6031]]);
});

it("hands over by itself all the might that it can hold no more of, then gathers on", () => {
  const scene = SixKarmaSceneModel.instance;
  const { bosses } = DungeonModel.instance;
  const URN = 6010;
  bosses.follows = [[URN, true]];
  bosses.autoFightBoss = [
    [27, true],
    [999, true],
  ];
  come(HUB);
  scene.isAuto = true;
  // 500 might pays for all 5 cheers that are left, so it is full, and the third sect is the
  // strongest with 300.
  tell([500, 3, 5, 5], [0, 0, 300, 0, 0, 0]);
  scene.onUnitDieBySelf(URN);
  timer.advance(600);
  const elder = scene.chooseUnitCfg;
  tell([0, 3, 3, 3]);
  scene.nextByItself();
  timer.advance(600);
  // 23 is 20 plus the sect's number, 3. With the might down to 0 there is room again, so the urn
  // comes next and no target stays stored.
  expect([elder?.areaId, scene.lastOccId, scene.chooseUnitCfg]).toEqual([23, URN, null]);
});

it("waits for the urns to fill again when it has nothing left to do", () => {
  const scene = SixKarmaSceneModel.instance;
  const { bosses } = DungeonModel.instance;
  const URN = 6010;
  SixKarmaCopyCtl.instance.setup();
  bosses.follows = [[URN, true]];
  bosses.autoFightBoss = [[27, true]];
  come(HUB);
  tell([0, 3, 5, 5]);
  const fill = (isEmpty: boolean): number => {
    bosses.updateBossInfos([[URN, ["", 0, 0, 0], [isEmpty, isEmpty ? 0 : 1, 0, 0, 0, 1], [0, 0], 1]]);
    timer.advance(600);
    return scene.lastOccId;
  };
  fill(true);
  scene.isAuto = true;
  scene.nextByItself();
  timer.advance(600);
  // Array elements are evaluated from left to right, so lastOccId is read while the urn is still
  // empty, and only then does fill(false) fill it.
  expect([scene.lastOccId, fill(false)]).toEqual([-1, URN]);
});

it("goes on by itself to bosses that are followed and live, before anything that can be gathered", () => {
  const scene = SixKarmaSceneModel.instance;
  const [first, second] = SceneCopySixKarmaCfg.instance.getUnitGroupByMapId(SOUTH)[0];
  const { bosses } = DungeonModel.instance;
  // Only the second boss is followed, so the choice can't come from the order in the table.
  bosses.follows = [[second ?? 0, true]];
  bosses.autoFightBoss = [[25, true]];
  come(SOUTH);
  vi.spyOn(CollectModel.instance, "stopCollect").mockImplementation(() => {});
  const next = (counters: CopyInfo[1]): number => {
    tell(counters);
    scene.isAuto = true;
    // Puts the last choice back, so that the second call can't hand on the result of the first.
    scene.lastOccId = -1;
    scene.onUnitDieBySelf(first ?? 0);
    timer.advance(600);
    return scene.lastOccId;
  };
  // Fatigue 3 allows another fight, 0 doesn't. There is a single notice after both calls.
  expect([next([0, 3, 5, 5]), next([0, 0, 5, 5])]).toEqual([second, -1]);
  expect(notices).toEqual(["粽子疲劳值已消耗完，无法获得奖励"]);
});

it("is red for a followed lord of the battlefield whatever is left of the day, and for generals only in their hours", () => {
  const model = SixKarmaCopyModel.instance;
  const table = SceneCopySixKarmaCfg.instance;
  const lord = table.getCfgByMapIdAndAreaid(LOCAL, 3)?.occ ?? 0;
  const general = table.getCfgByMapIdAndAreaid(PIT, 1)?.occ ?? 0;
  DungeonModel.instance.bosses.follows = [lord, general].map((id) => [id, true] as const);
  tell([0, 0, 5, 5]);
  const at = (hour: number): void => {
    vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(new Date(2026, 1, 3, hour).getTime());
  };
  at(9);
  const morning = [93210, 93250].map((id) => model.checkFuncRed(id));
  tell([0, 1, 5, 5]);
  const early = model.checkFuncRed(93250);
  at(12);
  const noon = model.checkFuncRed(93250);
  model.GetSixKarmaDataReply([[[3, GlobalData.serverTime + 1000]], 0, [], []]);
  // With no fatigue left at 9, the lord is red and the general isn't. One point of fatigue changes
  // nothing at 9, but at 12 it makes the general red. A lord who revives a second from now is no
  // longer red.
  expect([morning, early, noon, model.checkFuncRed(93210)]).toEqual([[true, false], false, true, false]);
});
