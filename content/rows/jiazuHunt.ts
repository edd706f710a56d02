/*
 * Sets up the guild hunt: one map, five bosses of rising strength, and the rewards and limits
 * around them. The position of a boss in the prey list is its monster slot, its hunt level and the
 * number by which huntBrings is asked for rewards. The remaining tables turn lists of thresholds
 * into numbered rows in the same way, so inserting a value in the middle renumbers what follows.
 */
import { HUNT_MAP, HUNT_SCENE, P } from "../../src/modules/jiazu/params";
import { INGOT } from "../../src/modules/player/currencies";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { guildAsks, huntBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/** Whom guilds hunt, from the weakest on: name, model, level of a player who is a match. */
const prey = [
  ["披甲粽子", 5411, 36, "谁……扰我清梦？"],
  ["铁面鬼将", 5407, 44, "此陵，有进无出。"],
  ["千年旱魃", 5416, 52, "水……给我水……"],
  ["青铜傀王", 5408, 60, "铜身不坏，尔等速退！"],
  ["九幽尸皇", 5405, 70, "蝼蚁，也敢围猎本皇？"],
] as const;

/**
 * Slot i + 1 has to be the same here and in the copyMonsterId call of scene_copy_family_hunt, or a
 * level would point to another boss or to none. Each result holds rows for two tables, which the
 * export collects separately with flatMap.
 */
const monsters = prey.map(([name, model, strength, line], i) =>
  copyMonster(HUNT_MAP, i + 1, model, {
    name,
    strength,
    isHard: true,
    isBoss: true,
    toughness: 1.6,
    lines: [line],
  }),
);

/** Guilds hunt together, everybody at his own time: a boss a day, and a harder one for who does well. */
export default {
  ...opens({ 85040: {} }),
  scene: [{ id: HUNT_MAP, name: "帮会围猎", res: 1005, type: HUNT_SCENE, music: "scene_tomb" }],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  scene_copy_family_hunt: prey.map((_, i) => ({
    mapId: HUNT_MAP,
    level: i + 1,
    occ: copyMonsterId(HUNT_MAP, i + 1, true),
    award: huntBrings.run(i + 1),
  })),
  family_hunt: [0, 30, 80, 160].map((points, i) => ({ id: i + 1, point: [points] })),
  family_hunt_award: prey.map((_, i) => ({
    level: i + 1,
    needScores: [30, 60, 100, 150, 220],
    award: huntBrings.box(i + 1),
  })),
  jz_hunt_times: [1, 3, 5].map((times, i) => ({ times, award: huntBrings.times(i + 1) })),
  jz_hunt_hit: [100_000, 500_000, 1_500_000, 4_000_000].map((need, i) => ({
    id: i + 1,
    need,
    award: huntBrings.hit(i + 1),
  })),
  blend: [
    { id: P.huntPrice, note: "购买围猎次数：货币与数量", numbers: [INGOT, guildAsks.hunt] },
    { id: P.hunts, note: "每轮围猎次数", numbers: [3] },
    { id: P.huntsForSale, note: "每轮可购买围猎次数", numbers: [2] },
    { id: P.huntValues, note: "单次围猎值：最高、最低", numbers: [20, 6] },
  ],
  rule_help: [
    {
      id: 66011,
      title: "帮会围猎",
      text: "1. 围猎每日5点重置，每人每轮有3次机会，可购买，也可由同门赠送。<br/>2. 挑战粽子王可为帮会赢得围猎值，伤害越高，围猎值越多；扫荡按最高伤害结算。<br/>3. 帮会围猎值达到目标，人人可领积分宝箱。<br/>4. 每轮结束时，按围猎值决定下一轮的围猎等级，等级越高，奖励越丰厚。",
    },
  ],
  erorr_code: [
    { code: 42719, text: "今日围猎次数已用完" },
    { code: 43220, text: "对方今日受赠次数已满" },
  ],
} satisfies Content;
