/*
 * Builds a tower of thirty floors with one lord on each, plus its goals, rank mail and texts. The
 * floor number ties things together: copyMonster makes the lord from it, and acient_tomb finds
 * that lord again through copyMonsterId with the same number. The rewards all come from
 * teamTombBrings, by floor, goal step or rank tier, each counted from 1.
 */
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { TEAM_TOMB } from "../../src/modules/teamacient/teamTomb";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What the tower of teams brings: with each floor, for the goals of a week, and to those who lead. */
const teamTombBrings = {
  // Copper grows with each floor, refining stones only with every sixth: floor 5 brings 9000 and
  // 1, floor 6 brings 10000 and 2.
  floor: (floor: number): Item[] => [
    [COPPER, 4000 + 1000 * floor],
    [REFINING_STONE, 1 + Math.floor(floor / 6)],
  ],
  // The step is the place within one type of goal, not the condition, and starts over for the next
  // type. The fourth goal of type 1, at 100, brings 240 ingots and 4 gems.
  goal: (step: number): Item[] => [
    [BOUND_INGOT, 60 * step],
    [CHOSEN_GEM, step],
  ],
  // Falls from 5 chests at tier 1 to 1 at tier 5, and stays at 1 for tiers beyond that.
  rank: (tier: number): Item[] => [[BURIED_CHEST, Math.max(1, 6 - tier)]],
  shown: [
    [BURIED_CHEST, 1],
    [CHOSEN_GEM, 1],
    [REFINING_STONE, 1],
    [COPPER, 5000],
  ] as const,
} as const;

const FLOORS = 30;
const lords = [
  ["守层陶帅", 5408, "此层归我，止步！"],
  ["吞金鼠王", 5409, "我的！都是我的！"],
  ["盘柱地蟒", 5402, "嘶……又来一队。"],
  ["悬灯鬼母", 5405, "灯灭之前，陪我玩玩。"],
  ["镇层麒麟", 5406, "再上一层，便是天上。"],
] as const;

const floors = Array.from({ length: FLOORS }, (_, i) => i + 1);
const monsters = floors.map((floor) => {
  // Five lords take turns, so floor 6 meets the first again and floor 30 the last.
  const [name, model, line] = lords[(floor - 1) % lords.length] ?? lords[0];
  // Goes from 38 on the first floor to 96 on the thirtieth.
  const strength = 36 + 2 * floor;
  // The lord is made with isBoss, and acient_tomb passes true as the last argument when it asks
  // for his id; the two belong together.
  return copyMonster(TEAM_TOMB, floor, model, {
    name,
    strength,
    isHard: true,
    isBoss: true,
    toughness: 0.8,
    lines: [line],
  });
});

/**
 * Both rankings share these ranges and rewards and differ only in type and condition. The ranges
 * include both ends and leave no gap from 1 to 50: place 7 falls into the fourth, which brings 6 -
 * 4 = 2 chests.
 */
const ranks = (rankType: number, rankCondition: number) =>
  [
    [1, 1],
    [2, 2],
    [3, 3],
    [4, 10],
    [11, 50],
  ].map((rankRange, i) => ({ rankType, rankRange, rankCondition, rewards: teamTombBrings.rank(i + 1) }));

/** A tower that is climbed against the clock: whoever is fast skips floors. */
export default {
  ...opens({ 222: {} }),
  scene: [{ id: TEAM_TOMB, name: "组队古墓", res: 1007, type: 33, music: "scene_tomb" }],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  acient_tomb: floors.map((floor) => ({
    floor,
    monster: copyMonsterId(TEAM_TOMB, floor, true),
    rewards: teamTombBrings.floor(floor),
  })),
  acient_goal: [
    ...[10, 30, 60, 100].map((condition, i) => ({ type: 1, condition, reward: teamTombBrings.goal(i + 1) })),
    ...[5, 10, 15, 20, 30].map((condition, i) => ({ type: 2, condition, reward: teamTombBrings.goal(i + 1) })),
  ],
  rank_type: [
    { id: 53, name: "组队古墓" },
    { id: 54, name: "组队古墓帮会" },
  ],
  rank_email: [...ranks(53, 10), ...ranks(54, 5)],
  blend: [{ id: 20203, note: "组队古墓奖励预览：物品与数量", numbers: teamTombBrings.shown.flat() }],
  erorr_code: [{ code: 11020, text: "今日挑战次数已用完" }],
  rule_help: [
    {
      id: 901219,
      title: "组队古墓",
      text: "1. 每日可挑战2次，每层限时60秒，击败首领即可登上下一层。<br/>2. 15秒内击败首领可跳过2层，30秒内可跳过1层。<br/>3. 每周统计累计通关与最高层数，达到目标可领取成就奖励。<br/>4. 每周一凌晨5点重置。",
    },
  ],
} satisfies Content;
