/*
 * Sets up two prize wheels, their milestones and the ranking of a week's draws. The wheels share
 * one list of common prizes and differ in the great ones added to it; the milestones are shared as
 * well and written out once for each type of the first wheel and once for the second. The
 * ranking's mail rewards are computed from the place of each bracket.
 */
import { activityRows } from "../plan/activities";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

const [GEM, STAR_SAND, COPPER_BAG, STONE, SCROLL, REFINING, TICKET, KEY, PEARL, PHEROMONE] = [
  31850001, 17330001, 20130001, 10120001, 20230001, 10240001, 18242511, 18262503, 17850001, 18242512,
];
/**
 * Step and part are packed into the id: tool(2, 9) is 50652002 + 200000 + 90 = 50852092.
 */
const tool = (step: number, part: number): number => 50_652_002 + step * 100_000 + part * 10;

type Prize = readonly [weight: number, itemId: number, count: number];
/**
 * These weights add up to 990. With two great prizes of 5 each, types 0 and 1 come to 1000; type 2
 * comes to 1125 with its extra entries, so a change here shifts the odds of all three.
 */
const common: readonly Prize[] = [
  [180, COPPER_BAG, 3],
  [180, STONE, 30],
  [150, SCROLL, 3],
  [140, STAR_SAND, 10],
  [120, REFINING, 2],
  [90, GEM, 1],
  [70, TICKET, 2],
  [40, PEARL, 3],
  [20, KEY, 2],
];
const great = (...ids: readonly number[]): Prize[] => ids.map((id) => [5, id, 1]);

/**
 * The score comes first and any number of rewards after it. Grades are counted from the order, so
 * new milestones belong at the end.
 */
const milestones: readonly (readonly [score: number, ...rewards: Item[]])[] = [
  [100, [COPPER_BAG, 5]],
  [200, [GEM, 2]],
  [500, [TICKET, 10], [STAR_SAND, 50]], // biome-ignore format: one a line
  [1000, [GEM, 10], [KEY, 5]], // biome-ignore format: one a line
  [2000, [tool(2, 9), 1], [GEM, 20], [TICKET, 20], [PEARL, 20]], // biome-ignore format: one a line
];
const PARAM = 1;
/** Points of a week's draws. */
const RANKING = 902600;

/**
 * Mail rewards fall by 2 gems and 4 tickets a bracket, from 10 and 20 to 2 and 4; a sixth bracket
 * would bring none.
 */
export default {
  ...activityRows({ 195: { place: 16, uiName: "btn_duobaozhuanpan.png" }, 217: {} }),
  duobao_weight: [
    // The first week of a server, the later ones, and the wheel with the jackpot.
    { type: 0, param: PARAM, prizes: [...common, ...great(tool(1, 9), tool(1, 10))] },
    { type: 1, param: PARAM, prizes: [...common, ...great(tool(2, 9), tool(2, 10))] },
    {
      type: 2,
      param: PARAM,
      prizes: [[5, GEM, 50], ...common, [60, PHEROMONE, 3], ...great(tool(2, 9), tool(2, 10)), [60, COPPER_BAG, 6]],
    },
  ],
  duobao_reward: [0, 1].flatMap((type) =>
    milestones.map(([score, ...rewards], i) => ({ grade: i + 1, when: [type, PARAM], score, rewards })),
  ),
  jz_duobao_reward: milestones.map(([need, ...rewards], i) => ({ grade: i + 1, need, rewards })),
  rank_type: [{ id: RANKING, name: "冲榜夺宝", gameFuncId: 195 }],
  rank_email: [
    [1, 1, 500],
    [2, 2, 300],
    [3, 3, 200],
    [4, 10, 100],
    [11, 50, 50],
  ].map(([first = 0, last = 0, rankCondition], i) => ({
    rankType: RANKING,
    rankRange: [first, last],
    rankCondition,
    rewards: [[GEM, 10 - 2 * i] as const, [TICKET, 20 - 4 * i] as const],
  })),
  blend: [
    { id: 902501, note: "冲榜夺宝一次、十次的绑定元宝", numbers: [60, 540] },
    { id: 902502, note: "九州夺宝一次、十次的元宝", numbers: [100, 900] },
    { id: 41004, note: "九州夺宝注入奖池的比例", numbers: [0.05] },
  ],
} satisfies Content;
