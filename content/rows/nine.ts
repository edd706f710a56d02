/*
 * Describes a climb over nine floors: the guards, the scene with its chest, and for each floor the
 * score and the rewards. Floors 1 to 8 ask for a score and pay a fixed reward, while the top floor
 * has no score and pays by rank. The floor rows are made for both map ids, YOUNG and OLD, with the
 * same values.
 */
import { OLD, YOUNG } from "../../src/modules/nine/messages";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { copyMonster } from "../copyMonster";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const FLOORS = Array.from({ length: 9 }, (_, i) => i + 1);
/**
 * Marks the floor that pays by rank and is the only one with a chest and a gathering time.
 */
const TOP = 9;
/**
 * The same chest id is used for the npc and for its place in the scene.
 */
const [CHEST, GATHERING] = [5014, 14];
const guards = [
  ["楼兰流沙卫", 3003],
  ["楼兰陶俑", 3004],
  ["楼兰灯鬼", 3006],
] as const;
/**
 * Strength goes from 47 on the first floor to 71 on the ninth.
 */
const monsters = FLOORS.map((floor) => {
  // The remainder starts at 1, so floor 1 gets the second guard and floor 3 the first.
  const [name, model] = guards[floor % guards.length] ?? guards[0];
  return copyMonster(YOUNG, floor, model, { name, strength: 44 + 3 * floor, toughness: 0.6 });
});

type Item = readonly [itemId: number, count: number];
/**
 * Tier 5 gets 1 chest, 2 gems and 100 bound ingots; a sixth would get 0 chests and 0 ingots.
 */
const forRank = (tier: number): Item[] => [
  [BURIED_CHEST, 6 - tier],
  [CHOSEN_GEM, 7 - tier],
  [BOUND_INGOT, 600 - 100 * tier],
];
/**
 * Used below the top only, so floor 8 is the most: 160,000 copper, 8 stones and 80 bound ingots.
 */
const forFloor = (floor: number): Item[] => [
  [COPPER, 20_000 * floor],
  [REFINING_STONE, floor],
  [BOUND_INGOT, 10 * floor],
];
/**
 * Each number is the first place of its tier, so the fourth tier begins at 4 and the fifth at 11.
 */
const ranks = [1, 2, 3, 4, 11].map((first, i) => [first, forRank(i + 1)] as const);

/** Nine floors of a city below the sand: everybody climbs against everybody. */
export default {
  ...opens({ 120: { uiName: "btn_loulan.png" } }),
  scene: [
    {
      id: OLD,
      name: "九层楼兰",
      res: 1002,
      music: "scene_tomb",
      type: 14,
      reviveMs: 10_000,
      npcs: [[CHEST, [32, 30], 0]],
    },
  ],
  npc: [{ id: CHEST, model: 4011, name: "楼兰宝箱", scale: 1.7, funcId: GATHERING, distance: 120, gatherMs: 5000 }],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  scene_copy_nine: [YOUNG, OLD].flatMap((mapId) =>
    FLOORS.map((floor) => ({
      mapId,
      floor,
      score: floor < TOP ? 40 + 10 * floor : 0,
      rankRewards: floor < TOP ? [] : ranks,
      floorRewards: floor < TOP ? [[1, forFloor(floor)] as const] : ranks,
      ...(floor < TOP ? {} : { gatherMs: 5000, chest: [[BURIED_CHEST, 1] as const, [COPPER, 50_000] as const] }),
    })),
  ),
  blend: [{ id: 10812, note: "登层提示停留多久（毫秒）", numbers: [5000] }],
  activity_all: [
    {
      id: 120,
      name: "九层楼兰",
      time: "每小时5分与35分，各10分钟",
      sceneType: 14,
      picture: "loulan",
      awards: forRank(1),
      action: 1,
      funcId: 120,
      reminds: 1,
      remindsOf: 120,
      order: 14,
    },
  ],
  erorr_code: [{ code: 50231, text: "生命已耗尽，请等待下一场" }],
  rule_help: [
    {
      id: 20025,
      title: "九层楼兰",
      text: "1. 每小时5分与35分开启，每场10分钟。<br/>2. 击败墓中守卫或其他玩家获得本层积分，积分足够即可登上下一层。<br/>3. 每场有5次生命，耗尽后只能等待结算。<br/>4. 第九层有宝箱可采集，登顶越早，奖励越丰厚。",
    },
  ],
} satisfies Content;
