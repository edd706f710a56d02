/*
 * Checks what bossRewards answers for scene types 3, 4 and 10 against small tables set up
 * beforehand. The rows differ in their count, so a drop tells which row was picked.
 */
import { afterAll, beforeAll, expect, it } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { bossRewards } from "./bossRewards";

const STONE = 10120001;
const rewards = (count: number) => [[STONE, count]] as const;

beforeAll(() =>
  useTables({
    scene_copy_single_boss: [{ rewards: rewards(1) }, { rewards: rewards(2) }],
    scene_multi_boss: [
      { level: 1, rewards: rewards(3) },
      { level: 2, rewards: rewards(4) },
    ],
    scene_cross_boss: [
      { mapId: 2401, level: 2, rewards: rewards(5) },
      { mapId: 2402, level: 2, rewards: rewards(6) },
    ],
  }),
);
afterAll(() => useTables({}));

// Type 3 at level 2 finds the second row, as one is taken off the level. Past the last row it
// gives an empty list, while type 10 gives null.
it.each([
  { sceneType: 3, level: 2, drops: rewards(2) },
  { sceneType: 3, level: 3, drops: [] },
  { sceneType: 4, level: 2, drops: rewards(4) },
  { sceneType: 10, level: 2, drops: rewards(6) },
  { sceneType: 10, level: 9, drops: null },
])("in a scene of type $sceneType the boss of level $level drops $drops", ({ sceneType, level, drops }) => {
  expect(bossRewards.get(sceneType)?.(0, { currentSceneID: 2402, currentLevelID: level })).toEqual(drops);
});
