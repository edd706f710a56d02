/*
 * Plays a small level through the real controller and game center, while the ordinary world exists
 * beside it. Taps are sent as events, time is advanced by hand, and the dialogs are caught in a
 * list instead of being opened. The checks look at the hero's number, at who has gone and at which
 * result came.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { Content } from "../../../content/table";
import { enterWorld, OWN_ID, passUntil } from "../../../test/world";
import { GlobalData } from "../../base/GlobalData";
import { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { MONSTER, NPC } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { MapUtils } from "../../game/map/MapUtils";
import { QtmSceneCfg } from "../config/QtmSceneCfg";
import { WindowManager } from "../core/WindowManager";
import { qtmFacts } from "./facts";
import { QtmGameCenter } from "./QtmGameCenter";
import { QtmMapUtils } from "./QtmMapUtils";
import { QtmSceneCtrl } from "./QtmSceneCtrl";

const [DEFEAT, VICTORY] = [3103, 3104];
/** Units by their ids: who fights, and what counts. */
const [WEAK, EQUAL, STRONG, PLUS, MINUS, HALF, GUARD, BOSS] = [1, 2, 3, 11, 12, 13, 4, 5];

/**
 * Given to the equal foe so that he strikes back; it shows up as 9101 once divided by 10000.
 */
const BITE = 91010001;

const unit = (id: number, fight: number, x: number, more: object = {}) => ({
  id,
  levelId: 1,
  type: 1,
  occ: 1,
  fight,
  pos: [x, 30],
  monsterSkill: 0,
  ...more,
});
const thing = (id: number, operator: number, fight: number, x: number) =>
  unit(id, fight, x, { type: 2, occ: 51, operator });

/**
 * The hero starts with 7. The boss has only 6, so it is his guard and not his number that protects
 * him at first.
 */
const tables: Content = {
  qtm_scene: [{ levelId: 1, mapId: 1001, fight: 7, born: [30, 40] }],
  qtm_monster: [
    unit(WEAK, 3, 20),
    unit(EQUAL, 7, 26, { monsterSkill: BITE }),
    unit(STRONG, 99, 30),
    thing(PLUS, 1, 3, 34),
    thing(MINUS, 2, 8, 38),
    thing(HALF, 4, 2, 42),
    unit(GUARD, 5, 46),
    unit(BOSS, 6, 50, { boss: 1, preCondition: [GUARD] }),
  ],
  npc: [{ id: 51, model: 1 }],
  skill: [8001, 8002, 8003, 8004, 8005].map((id) => ({ id: id * 10_000 + 1, kind: 2 })),
  skill_effect: [8001, 8002, 8003, 8004, 8005, 9101].map((id) => ({ id: id * 10_000 })),
  blend: [{ id: 303, numbers: [3000] }],
};

let opened: unknown[][];

beforeEach(async () => {
  await enterWorld([5, 5], { tables });
  // The level has its own map grid, which needs the configurations as well as the one of the
  // world.
  QtmMapUtils.init(MapUtils.configs);
  opened = [];
  vi.spyOn(WindowManager.instance, "openDialog").mockImplementation((id, param) => void opened.push([id, param]));
  // Level 9 doesn't exist here, so the last one, level 1, is played; the results below name 1.
  QtmSceneCtrl.instance.enterSceneID(9, false, new Sprite());
});

afterEach(() => {
  QtmSceneCtrl.instance.exitScene();
  GameCenter.instance.leaveScene();
});

const center = (): QtmGameCenter => QtmGameCenter.instance;
const number = (): number => center().getMyRole()?.property.get("hp")?.[0] ?? -1;
const isGone = (id: number): boolean => center().getRole(id) === undefined;
const tap = (id: number): void => {
  // Ids above 10 belong to things in this table, and the event carries the matching role type.
  GlobalData.dispatcher.event("QTM_SCENE_TOUCH_MONSTER", [id > 10 ? NPC : MONSTER, id]);
};

it("lets the higher number win and grow, a tie too, and kills the hero by a higher one", () => {
  tap(EQUAL);
  passUntil(() => isGone(EQUAL));
  // The tie adds 7 to 7. One unit has gone, so hasKilled holds for 1 and not for 2.
  expect([number(), qtmFacts.hasKilled(1), qtmFacts.hasKilled(2)]).toEqual([14, true, false]);
  tap(STRONG);
  passUntil(() => opened.length > 0);
  // The stronger foe stays, and the hero is left with 0.
  expect([number(), isGone(STRONG), opened]).toEqual([0, false, [[DEFEAT, [1, false]]]]);
  // The world outside has noticed nothing.
  expect([GameCenter.instance.roleIds, GameCenter.instance.getMyRole()?.isDeath()]).toEqual([[OWN_ID], false]);
});

it("settles a fight with one blow from each side, however few pictures a second a phone shows", () => {
  const strikes: unknown[] = [];
  for (const role of [center().getMyRole(), center().getRole(EQUAL)]) {
    role?.on("strike", null, (_, skill) => void strikes.push(skill));
  }
  tap(EQUAL);
  // Six seconds pass in steps of 200 ms, or five pictures a second.
  timer.advance(6000, 200);
  // The hero's first blow is 8001 and the foe's answer 9101; a repeated strike from either would
  // lengthen the list.
  expect([number(), isGone(EQUAL), strikes]).toEqual([14, true, [8001, 9101]]);
});

it("beats whom an impatient player taps over and over", () => {
  for (let i = 0; i < 30; i++) {
    // Thirty taps, one every 200 ms, must neither hold up the blow nor count the foe twice, which
    // would give more than 14.
    if (!isGone(EQUAL)) tap(EQUAL);
    timer.advance(200);
  }
  expect([number(), isGone(EQUAL)]).toEqual([14, true]);
});

it("counts what the hero uses, rounds up, and ends the level once when he falls below nothing", () => {
  tap(HALF);
  passUntil(() => isGone(HALF));
  // 7 halved is 3.5 and rounds up to 4; adding 3 makes 7 again, and taking 8 gives -1, which ends
  // the level with 0 shown.
  expect(number()).toBe(4);
  tap(PLUS);
  passUntil(() => isGone(PLUS));
  expect(number()).toBe(7);
  tap(MINUS);
  passUntil(() => opened.length > 0);
  // The extra time would let a second result appear if the defeat were reported twice.
  timer.advance(3000);
  expect([number(), opened.length]).toEqual([0, 1]);
});

it("goes to whatever was tapped last, whoever he was on his way to", () => {
  tap(STRONG);
  timer.advance(200);
  tap(PLUS);
  passUntil(() => isGone(PLUS));
  tap(HALF);
  timer.advance(200);
  tap(WEAK);
  passUntil(() => isGone(WEAK));
  // Only the last target of each change of mind is used: 7 + 3 from the thing and + 3 from the
  // weak foe make 13.
  expect([number(), isGone(STRONG), isGone(HALF)]).toEqual([13, false, false]);
});

it("sends who taps somebody guarded to his guard, and wins with the boss", () => {
  const said = vi.fn();
  // The listener is on the guard, because he and not the tapped boss has to speak.
  center().getRole(GUARD)?.on("showBubble", null, said);
  tap(BOSS);
  timer.advance(500);
  expect([said.mock.calls, center().getMyRole()?.property.get("transform")?.x]).toEqual([[["先过我这关"]], 976]);
  tap(GUARD);
  passUntil(() => isGone(GUARD));
  tap(BOSS);
  passUntil(() => opened.length > 0);
  expect(opened).toEqual([[VICTORY, [1, false, []]]]);
});

it("counts the victory of who leaves while the boss still falls, or his coffin opens", () => {
  // The boss is dying but has not left yet, so the victory has to come from exitScene.
  QtmSceneCtrl.instance.setBroadcastDead(BOSS, OWN_ID, 2);
  QtmSceneCtrl.instance.exitScene();
  // The list is emptied here so that the second half starts with no result.
  expect(opened.splice(0)).toEqual([[VICTORY, [1, false, []]]]);
  QtmSceneCtrl.instance.enterSceneID(1, false, new Sprite());
  const boss = QtmSceneCfg.instance.getMonster(BOSS);
  // With a coffin in his row the boss is removed at once while the victory waits, which is why
  // nothing has opened before the exit.
  vi.spyOn(QtmSceneCfg.instance, "getMonster").mockReturnValue(boss && { ...boss, showCoffin: 1 });
  QtmSceneCtrl.instance.setbroadcastLeaveScreen(BOSS);
  expect(opened).toEqual([]);
  QtmSceneCtrl.instance.exitScene();
  expect(opened).toEqual([[VICTORY, [1, false, []]]]);
});
