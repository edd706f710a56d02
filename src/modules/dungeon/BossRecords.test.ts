/*
 * Checks the records of bosses: reminders before a revival, automatic challenges, gathering places
 * and entry to the home bosses. Each test starts with a fresh model, small tables and three
 * followed bosses, then feeds in boss rows and moves the timer. Results are read from the
 * reminders collected in `told` and from the spied request to enter a scene, so nothing is sent.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { zhizunFacts } from "../shangyehua/facts";
import { vipFacts } from "../vip/facts";
import { checkAuto } from "./autoChallenge";
import { DungeonCtrl } from "./DungeonCtrl";
import { DungeonModel } from "./DungeonModel";
import type { BossRow } from "./messages";
import { readyToEnterScene } from "./readyToEnterScene";

const [FIELD_BOSS, CROSS_BOSS, HOME_BOSS] = [41, 81, 91];
const SECOND = 1000;
const enter = vi.spyOn(DungeonCtrl.instance, "reqEnterScene").mockResolvedValue();
const told: number[] = [];
GlobalData.dispatcher.on("DUNGEON_BOSS_REVIVE_TIP", null, (id: number) => void told.push(id));

/**
 * Builds a boss row. With `revivesIn` at 0 the boss is alive and its revival time stays 0;
 * otherwise the time is the server's present one plus that many seconds.
 */
const boss = (id: number, revivesIn = 0): BossRow => {
  const revives = revivesIn && GlobalData.serverTime + revivesIn * SECOND;
  return [id, ["", 0, 0, 0], [revivesIn > 0, revivesIn > 0 ? 0 : 1, revives, 0, 0, 1], [3, 4], 0];
};
/**
 * A function rather than a constant, because the model is replaced before each test and a stored
 * reference would point to the old one.
 */
const records = () => DungeonModel.instance.bosses;

beforeEach(async () => {
  ModulesUtil.clearInstance(DungeonModel);
  told.length = 0;
  enter.mockClear();
  await useTables({
    scene: [{ id: 1001 }],
    blend: [{ id: 1001, numbers: [30] }],
    monster: [
      { id: FIELD_BOSS, bossType: 4 },
      { id: CROSS_BOSS, bossType: 8 },
      { id: HOME_BOSS, bossType: 9 },
    ],
    scene_multi_boss: [{ mapId: 2101, level: 2, occ: FIELD_BOSS }],
    scene_cross_boss: [{ mapId: 2111, level: 1, occ: CROSS_BOSS, era: [0, 3] }],
    scene_home_boss: [{ mapId: 2121, level: 1, occ: HOME_BOSS }],
    action_open: [{ id: 42 }],
  });
  SceneModel.instance.setEnterSceneInfo([1001, 0, 0, 1, 0, 0]);
  SceneCtrl.instance.isMapResComplete = true;
  records().follows = [FIELD_BOSS, CROSS_BOSS, HOME_BOSS].map((id) => [id, true]);
});

it("reminds of every boss that the player follows, once, half a minute before it comes back", () => {
  // The home boss, with 20 seconds left, is already within the half minute and is told at once.
  // Boss 7 is even closer but isn't followed.
  records().updateBossInfos([boss(FIELD_BOSS, 60), boss(CROSS_BOSS, 90), boss(HOME_BOSS, 20), boss(7, 10)]);
  expect(told).toEqual([HOME_BOSS]);
  // After 31 seconds the field boss has 29 left and the cross boss 59, so only the former is
  // added.
  timer.advance(31 * SECOND);
  expect(told).toEqual([HOME_BOSS, FIELD_BOSS]);
  // Sending the same row again must not repeat the reminder.
  records().updateBossInfos([records().getBossInfoById(FIELD_BOSS) as BossRow]);
  timer.advance(30 * SECOND);
  expect(told).toEqual([HOME_BOSS, FIELD_BOSS, CROSS_BOSS]);
});

it("follows at once whom the player has just chosen, and sends the role out when it stands again", () => {
  const supreme = vi.spyOn(zhizunFacts, "isActive").mockReturnValue(true);
  records().autoFightBoss = [[4, true]];
  records().follows = [[CROSS_BOSS, true]];
  records().updateBossInfos([boss(FIELD_BOSS, 60), boss(CROSS_BOSS, 60)]);
  // Replaces the whole list, so the cross boss is no longer followed and stays silent although it
  // is due at the same moment.
  records().follows = [[FIELD_BOSS, true]];
  timer.advance(31 * SECOND);
  expect([told, enter.mock.calls]).toEqual([[FIELD_BOSS], []]);
  // Both bosses live again, but kind 4 alone is chosen for automatic fights, which leads to the
  // field boss's map 2101 at level 2.
  records().updateBossInfos([boss(FIELD_BOSS), boss(CROSS_BOSS)]);
  expect(enter.mock.calls).toEqual([[2101, 2]]);
  supreme.mockRestore();
});

it("leads to a place to gather at that is there, else to the one that comes back first", async () => {
  const [EARLY, LATE, OTHER_KIND] = [1, 2, 3];
  const npcs = [EARLY, LATE, OTHER_KIND].map((id) => [id, [1, 1], 0] as const);
  const npc = [EARLY, LATE, OTHER_KIND].map((id) => ({ id, funcId: id === OTHER_KIND ? 8 : 9 }));
  await useTables({ scene: [{ id: 1001 }, { id: 2381, npcs }], npc });
  const place = (): number | undefined => records().getCollectInfoByFuncType(2381, 9)?.[0];
  // Before any row has arrived, no place can be named.
  expect(place()).toBeUndefined();
  // The third place is there already but has another `funcId`, so it doesn't count; of the other
  // two, 60 seconds beat 90.
  records().updateBossInfos([boss(LATE, 90), boss(EARLY, 60), boss(OTHER_KIND)]);
  expect(place()).toBe(EARLY);
  // A place that is there now goes before one that is still to come.
  records().updateBossInfos([boss(LATE)]);
  expect(place()).toBe(LATE);
});

it("says nothing of a boss for which no attempt is left, and nothing at all to the next account", () => {
  records().updateTimes([[4, 5, 0, 0]]);
  records().updateBossInfos([boss(FIELD_BOSS, 10), boss(CROSS_BOSS, 60)]);
  // The cross boss would be due after 30 seconds. The reset comes before that and has to drop its
  // reminder as well.
  DungeonModel.instance.reset();
  timer.advance(60 * SECOND);
  expect(told).toEqual([]);
});

it("sends the role to the living boss that it prefers, of the kinds that the player has chosen", () => {
  records().updateBossInfos([FIELD_BOSS, CROSS_BOSS, HOME_BOSS].map((id) => boss(id)));
  records().autoFightBoss = [4, 8, 9].map((type) => [type, true]);
  // Without the active privilege nothing is entered, although three bosses live and their kinds
  // are chosen.
  checkAuto();
  expect(enter).not.toHaveBeenCalled();
  const supreme = vi.spyOn(zhizunFacts, "isActive").mockReturnValue(true);
  // With all three kinds chosen, the cross boss is preferred; once its kind is switched off, the
  // field boss follows.
  checkAuto();
  records().autoFightBoss = [
    [4, true],
    [8, false],
  ];
  checkAuto();
  // Uses up the attempts of kind 4, so the check after it adds no third call.
  records().updateTimes([[4, 5, 0, 0]]);
  checkAuto();
  expect(enter.mock.calls).toEqual([
    [2111, 1],
    [2101, 2],
  ]);
  records().autoFightBoss = [[9, true]];
  vi.spyOn(vipFacts, "vipLevel").mockReturnValue(1);
  checkAuto(HOME_BOSS);
  // Reads the last call alone, as the earlier two are still recorded.
  expect(enter.mock.lastCall).toEqual([2121, 1]);
  supreme.mockRestore();
});

it("lets nobody to the bosses at home who has neither the VIP level nor the rebirth for it", async () => {
  await useTables({
    scene: [{ id: 1001 }, { id: 2121, type: 12 }],
    scene_home_boss: [{ mapId: 2121, level: 1, occ: HOME_BOSS, vip: 2, bornLev: 100 }],
  });
  const vip = vi.spyOn(vipFacts, "vipLevel").mockReturnValue(1);
  // Scene 1001 is open, 7 isn't in the table, and 2121 asks for VIP 2 while the player has 1.
  // These answers are awaited before the level is raised.
  const answers = [await readyToEnterScene(1001), await readyToEnterScene(7), await readyToEnterScene(2121)];
  vip.mockReturnValue(2);
  // VIP 2 is enough by itself: nothing here changes the player's rebirth.
  expect([...answers, await readyToEnterScene(2121)]).toEqual([true, false, false, true]);
});
