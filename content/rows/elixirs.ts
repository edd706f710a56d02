/*
 * Crosses four grades with six kinds to make 24 elixirs, then writes each one twice: as a material
 * with its ware, and as a xiandan row with its attributes and limits. Both are made from the same
 * list, so their ids agree.
 */
import { FIRST_ELIXIR } from "../plan/economy";
import { type Material, materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Pairs = readonly (readonly [attrId: number, value: number])[];

const ELIXIRS = 901306;
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];
const GRADES = ["", "一品", "二品", "三品"];
/**
 * The distance between the ids of two grades; there must be no more kinds than this.
 */
const GRADE = 100;

/** Three kinds of pills, then three of tonics. */
const kinds: readonly (readonly [name: string, icon: Material["icon"], attrs: Pairs, desc: string])[] = [
  ["气血丹", "pill", [[LIFE, 120]], "以山参与龙骨炼成，服后气血绵长。"],
  ["破军丹", "bloodstone", [[ATTACK, 10]], "丹色赤红，服后臂力大增。"],
  ["金刚丹", "pearl", [[DEFENCE, 6]], "丹坚如石，服后筋骨强健。"],
  [
    "洗髓药剂",
    "potion",
    [
      [ATTACK, 8],
      [PIERCE, 5],
      [HIT, 4],
    ],
    "古方调配的药剂，洗去周身浊气。",
  ],
  [
    "灵兽血清",
    "elixir",
    [
      [LIFE, 100],
      [DODGE, 4],
      [TOUGH, 4],
    ],
    "取自灵兽之血，服后百毒难侵。",
  ],
  [
    "墓乡美食",
    "herb",
    [
      [LIFE, 80],
      [DEFENCE, 4],
      [CRIT, 4],
    ],
    "就地取材的一锅好菜，吃饱了才好下墓。",
  ],
];

/**
 * A kind's place is part of its id, so new kinds belong at the end of the list.
 */
const elixirs = GRADES.flatMap((grade, g) =>
  kinds.map(([name, icon, attrs, desc], k) => ({
    id: FIRST_ELIXIR + g * GRADE + k,
    name: `${grade}${name}`,
    icon,
    attrs,
    desc,
    g,
  })),
);

/** From each stage of ranks on a few more, fewer of the better ones. */
const limitsOf = (grade: number) =>
  [1, 2, 3, 4, 5].map((stage) => [stage * 100 + 1, (12 - 2 * grade) * stage] as const);

/**
 * A higher grade is stronger but scarcer: the first kind gives 120 LIFE at grade 0 and 480 at
 * grade 3, while its daily ware falls from 10 to 4 and its limit at 501 from 60 to 30. Only the
 * very first elixir carries the eatenBy list; the others name a way to get them.
 */
export default {
  ...opens({ [ELIXIRS]: {} }),
  ...materials(
    elixirs.map(({ id, name, icon, desc, g }) => ({
      id,
      name,
      icon,
      desc,
      leadsTo: ELIXIRS,
      ...(id === FIRST_ELIXIR ? { eatenBy: { [ELIXIRS]: Array.from({ length: 60 }, () => 1) } } : { getWays: [500] }),
      ware: { daily: 10 - 2 * g },
    })),
  ),
  xiandan: elixirs.map(({ id, attrs, g }) => ({
    id,
    attrs: attrs.map(([attrId, value]) => [attrId, value * (1 + g)] as const),
    limits: limitsOf(g),
  })),
  blend: [{ id: 901302, note: "每日每类丹药可服用的个数，按SVIP等级", numbers: [5, 6, 7, 8, 10, 12, 14, 16, 18, 20] }],
} satisfies Content;
