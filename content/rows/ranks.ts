/*
 * Computes the ladder of twenty ranks, five stages of four steps, and the daily tasks that earn
 * the prestige to climb it. Almost everything about a rank follows from its running number: price,
 * one-time reward, daily salary and attributes, and the fight score is then taken from those
 * attributes. It also adds the ranking by rank and the item that stands for prestige.
 */
import { PRESTIGE } from "../../src/modules/magicPosition/prestige";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { itemIcon } from "../pictures/items";
import { BURIED_CHEST, CHOSEN_GEM, keepsakes } from "../plan/economy";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What a rank brings: once for reaching it, and every day to who holds it. Ranks are counted from 1. */
const rankBrings = {
  // The four kinds of reward take turns by (rank - 1) % 4. Rank 5 is at place 0 and brings ceil(5
  // / 4) = 2 chests; rank 6 is at place 1 and brings five of the keepsake at floor(6 / 4) = 1. The
  // fallbacks satisfy the type of an indexed read.
  reached: (rank: number): Item =>
    [
      [BURIED_CHEST, Math.ceil(rank / 4)] as const,
      [keepsakes[Math.floor(rank / 4) % keepsakes.length] ?? keepsakes[0], 5] as const,
      [CHOSEN_GEM, Math.ceil(rank / 4)] as const,
      [BOUND_INGOT, 50 * rank] as const,
    ][(rank - 1) % 4] ?? [BOUND_INGOT, 50 * rank],
  day: (rank: number): Item[] => [
    [COPPER, 20_000 + 10_000 * rank],
    [BOUND_INGOT, 10 + 5 * rank],
  ],
} as const;

const [ATTACK, LIFE, DEFENCE, PIERCE] = [1, 2, 3, 4];
/** Rankings write these names in letters of their own: there are no others than those of `TITLES` in `rankDisplay`. */
const STEPS = ["初级", "中级", "高级", "终极"];
const stages = ["散人", "豪侠", "龙头", "斗魁", "天师"];

const GATES = 46;
const BOSSES = 61;
const STRENGTHENING = 17;
const SMELTING = 900800;
const COPIES = 341;
const TO_EXPERIENCE = -1;

/** What a day asks, three times each. */
const tasks = [
  ["kill", "击败怪物", [50, 150, 300], TO_EXPERIENCE],
  ["gate", "闯过关卡", [1, 3, 6], GATES],
  ["strengthen", "强化装备", [3, 10, 20], STRENGTHENING],
  ["smelt", "熔炼装备", [5, 20, 50], SMELTING],
  ["boss", "击败首领", [1, 3, 6], BOSSES],
  ["copy", "通关副本", [1, 3, 6], COPIES],
] as const;
/**
 * Multiplied by the step, so one task pays 10, 20 and 30, and all six pay 360 a day. By prestigeOf
 * the first rank asks 90 and the twentieth 12040, or some 33 full days.
 */
const PRESTIGE_OF_A_TASK = 10;

/** A few hours for the first rank, about five weeks for the last one. */
const prestigeOf = (rank: number): number => 10 * Math.round(4 + 2 * rank + 2.9 * rank ** 2);

const RANKS = 10;
const RANKING = 128;

/**
 * The word after a task's number is looked up by its deed; strengthen and copy are not in that map
 * and take the general 次.
 */
export default {
  ...opens({ [RANKS]: {} }),
  rank_sign: [{ id: 6, serverType: 0, rankType: RANKING, name: "封号", label: "", funcId: RANKS, showMyFight: 0 }],
  rank_type: [{ id: RANKING, name: "封号", showChange: 0 }],
  item_material: [
    {
      id: PRESTIGE,
      name: "声望",
      desc: "倒斗行里的名声，攒够了便可晋升封号。",
      icon: itemIcon("guildFlag"),
      quality: 4,
    },
  ],
  position_rise: stages.flatMap((school, i) =>
    STEPS.map((step, j) => {
      // The id keeps stage and step apart, while rank counts through: the third step of the second
      // stage has id 203 and rank 7. The picture names are made from the id, so they follow any
      // change to it.
      const id = (i + 1) * 100 + j + 1;
      const rank = 4 * i + j + 1;
      const attrs = [
        [ATTACK, 30 * rank + 4 * rank ** 2],
        [LIFE, 400 * rank + 50 * rank ** 2],
        [DEFENCE, 12 * rank + 2 * rank ** 2],
        [PIERCE, 10 * rank + rank ** 2],
      ] as const;
      // The first rank has no one-time reward, though it does have a salary.
      return {
        id,
        name: `${school}·${step}`,
        prestige: prestigeOf(rank),
        rewards: rank > 1 ? [rankBrings.reached(rank)] : [],
        salaries: rankBrings.day(rank),
        fight: scoreOf(attrs),
        attrs,
        panelPic: `rank_${id}`,
        alertPic: `name_${id}`,
        quality: i + 2,
      };
    }),
  ),
  position_task: tasks.flatMap(([deed, text, needs, link], i) =>
    needs.map((need, j) => ({
      id: (i + 1) * 100 + j + 1,
      text: `${text}${need}${{ kill: "只", gate: "道", smelt: "件", boss: "名" }[deed as string] ?? "次"}`,
      rewards: [[PRESTIGE, PRESTIGE_OF_A_TASK * (j + 1)] as const, [COPPER, 5000 * (j + 1)] as const],
      link: [link],
      need,
      deed,
    })),
  ),
} satisfies Content;
