/*
 * Lays out a card game of fifteen layers, repeated for each edition. For each layer bigAwards
 * gives the prizes to choose from, and the default export adds the cost and the ordinary rewards,
 * which mostly grow with the layer. LAYERS rules both how many rows are made and which layer gets
 * the special last choice.
 */
import { EDITIONS, festivalItems } from "../festivals";
import { activityRows } from "../plan/activities";
import type { Content } from "../table";

const { badge, refiner, pills, card } = festivalItems;
const [COPPER, BOUND_INGOT, INGOT] = [90330001, 90240001, 90140001];
const [CHOSEN_GEM, CHEST, SCROLL, REFINING_STONE, STRENGTHENING_STONE] = [
  31850001, 31950001, 20230001, 10240001, 10120001,
];
const FLIP = 86001;
const LAYERS = 15;
/** Items that wake looks: every second layer has one. */
const looks = [15450005, 15550005, 15950005, 15650005, 15750005];

/** What the player chooses from: things to grow by first, then looks; the last layer has the best of all. */
function bigAwards(level: number): readonly (readonly [number, number])[] {
  // This has to come before the general rule: layer 15 is odd and would otherwise offer a pill and
  // no look.
  if (level === LAYERS) return [15450006, 15550006, 15950006, 15650006].map((id) => [id, 1] as const);
  // An even layer gives a whole index: 2 gives 0, 10 gives 4, and 12 wraps round to 0. An odd
  // layer gives a half, such as 0.5 for layer 3, which finds nothing and leaves look undefined.
  const look = looks[(level / 2 - 1) % looks.length];
  // Layer 4 offers 6 chests, 120 ingots and looks[1]; layer 5 offers 7 chests, 150 ingots and 2
  // pills.
  return [
    [CHEST, 2 + level],
    [INGOT, 30 * level],
    look ? [look, 1] : [pills[level % pills.length] ?? pills[0], 1 + Math.floor(level / 4)],
  ];
}

/**
 * A flip costs one card on layers 1 to 5, two on 6 to 11 and three from 12 on, while the price in
 * bound ingots stays at 10.
 */
export default {
  ...activityRows({ [FLIP]: {} }),
  operation_game_card: EDITIONS.flatMap((templateId) =>
    Array.from({ length: LAYERS }, (_, i) => i + 1).map((level) => ({
      templateId,
      level,
      bigAward: bigAwards(level),
      costItem: [[card, 1 + Math.floor(level / 6)]] as const,
      costGold: [BOUND_INGOT, 10],
      rewards: [
        [COPPER, 5000 + 1000 * level, 1500],
        [STRENGTHENING_STONE, 3 + level, 1500],
        [SCROLL, 1, 1200],
        [REFINING_STONE, 1, 1200],
        [BOUND_INGOT, 5 + level, 1000],
        [badge, 1, 900],
        [CHOSEN_GEM, 1, 600],
        [refiner, 1, 200],
      ] as const,
    })),
  ),
  operation_text: EDITIONS.map((templateId) => ({ funcId: FLIP, templateId, texts: ["翻牌", "第", "自动翻牌"] })),
  blend: [{ id: 140_007, note: "翻牌：大奖自动关闭的秒数，获得物品的展示毫秒", numbers: [5, 3000] }],
  rule_help: [
    {
      id: 20_093,
      title: "翻牌寻宝",
      text: "1. 每层先选定一件大奖，再消耗翻牌符翻牌，每张牌下必有奖励。<br/>2. 翻出大奖时，同时获得本层全部剩余奖励，并进入下一层。<br/>3. 翻牌符不足时，可开启自动补足，以绑定元宝代替。<br/>4. 盛典每周一零点结束，牌层不保留。",
    },
  ],
} satisfies Content;
