/*
 * Describes a tree that grows through ten levels on three kinds of nourishment and gives a reward
 * at each level. The ways list is the common source: it makes the item rows, and awardOf turns it
 * into the three award columns of each level.
 */
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { BURIED_CHEST, CHOSEN_GEM } from "../plan/economy";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What the bronze tree bears when it reaches a level. */
const treeBrings = (level: number): Item[] => [
  [BOUND_INGOT, 50 * level],
  level % 3 === 0 ? [BURIED_CHEST, level / 3] : [CHOSEN_GEM, level],
];

/**
 * The last level needs 0, as nothing follows it; before that the need grows with the square, from
 * 200 at level 1 to 16,200 at level 9. The factor pow rises every three levels, from 1 to 4.
 */
const LEVELS = 10;
/**
 * Position decides the column: the first becomes award1, the last award3.
 */
const ways = [
  { id: 18240003, name: "昆仑甘露", icon: "elixir", exp: 10, desc: "以昆仑甘露浇灌青铜神树，可使其生长。" },
  { id: 18240004, name: "五色灵壤", icon: "ore", exp: 30, desc: "为青铜神树培上五色灵壤，可使其快速生长。" },
  { id: 18240005, name: "金乌之羽", icon: "feather", exp: 100, desc: "金乌栖于神树之巅，一羽足以唤醒沉睡的枝干。" },
] as const;
/**
 * Gives item, count and experience, such as 18240004, 1, 30 for the second way.
 */
const awardOf = (way: 0 | 1 | 2) => [ways[way].id, 1, ways[way].exp] as const;

/** The tree of bronze on which the suns once rested. */
export default {
  ...opens({ 901220: { place: 40, uiName: "btn_qingtongshu.png" } }),
  tree: Array.from({ length: LEVELS }, (_, i) => ({
    level: i + 1,
    award1: awardOf(0),
    award2: awardOf(1),
    award3: awardOf(2),
    pow: 1 + Math.floor(i / 3),
    need: i + 1 < LEVELS ? 200 * (i + 1) ** 2 : 0,
    rewards: treeBrings(i + 1),
  })),
  ...materials(
    ways.map(({ id, name, icon, desc }) => ({ id, name, icon, desc, leadsTo: 901220 as const, getWays: [500] })),
  ),
  rule_help: [
    {
      id: 901220,
      title: "青铜神树",
      text: "1. 以甘露、灵壤、金乌之羽滋养神树，经验随树龄成倍增长。<br/>2. 神树每升一级，枝头便结出一份奖励。<br/>3. 野外首领会掉落甘露与灵壤，商城亦有出售。<br/>4. 活动每周一凌晨结束，神树落叶归根，重新生长。",
    },
  ],
  erorr_code: [{ code: 11053, text: "神树已长成" }],
} satisfies Content;
