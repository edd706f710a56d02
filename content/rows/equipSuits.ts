/*
 * Crosses four classes of equipment with three grades into twelve suits and derives their
 * attributes, rewards and passive skills from one strength. The same list of suits feeds the
 * skills and the suit rows, which are joined by position: skills[i] has to belong to suits[i].
 */
import { passiveSkills } from "../passiveSkills";
import { itemIcon } from "../pictures/items";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const SUITS = 194;
const FIRST_SKILL = 1701;
const [ATTACK, LIFE, DEFENCE] = [1, 2, 3];
/**
 * The texts spell this number out as 八件, so they have to change with it.
 */
const PARTS = 8;
const [GATES, FORGE] = [46, 252];
const BOUND_INGOT = 90240001;

/** A class for each stage of equipment, with a suit for each quality. */
const classes = [
  { name: "青铜", rebirth: 0, strength: 1, icon: "armour" },
  { name: "玄铁", rebirth: 101, strength: 2.2, icon: "helmet" },
  { name: "寒玉", rebirth: 104, strength: 4, icon: "bracer" },
  { name: "赤金", rebirth: 203, strength: 7, icon: "cloak" },
] as const;
const grades = [
  { text: "游侠", quality: 2, strength: 1 },
  { text: "校尉", quality: 3, strength: 1.8 },
  { text: "王侯", quality: 4, strength: 3 },
] as const;

/**
 * The id holds the class in its tens and the grade in its units: 寒玉 with 王侯 is 33, with a strength
 * of 4 * 3 = 12.
 */
const suits = classes.flatMap((stage, s) =>
  grades.map((grade, g) => ({ stage, grade, id: (s + 1) * 10 + g + 1, strength: stage.strength * grade.strength, s })),
);

const skills = passiveSkills(
  SUITS,
  FIRST_SKILL,
  [0, 0],
  suits.map(({ stage, grade, strength }) => [
    `${stage.name}${grade.text}之威`,
    `taozhuang${grade.quality}`,
    [
      [ATTACK, Math.round(60 * strength), "攻击"],
      [LIFE, Math.round(700 * strength), "生命"],
    ],
  ]),
).skill;

export default {
  ...opens({ [SUITS]: {} }),
  skill: skills,
  equip_suit: suits.map(({ stage, grade, id, strength, s }, i) => ({
    id,
    name: stage.name,
    gradeText: grade.text,
    needSuit: 0,
    grade: [s + 1, grade.quality, 1],
    attrTiers: Array.from({ length: PARTS }, (_, before) => {
      const lit = before + 1;
      // Rounding comes last, so eight lit parts give the full value. With strength 1 and three
      // parts lit, 900 becomes 337.5 and then 338.
      const value = (most: number): number => Math.round((most * strength * lit) / PARTS);
      return [lit, ATTACK, value(80), LIFE, value(900), DEFENCE, value(40)];
    }),
    skill: skills[i]?.id ?? 0,
    rewards: [[BOUND_INGOT, Math.round(40 * strength)] as const],
    icon: itemIcon(stage.icon),
    ways: Array.from({ length: PARTS }, () =>
      grade.quality < 4 ? ([0, "闯关获取", GATES] as const) : ([0, "锻造获取", FORGE] as const),
    ),
    needText: `集齐八件${stage.name}${grade.text}装备`,
    rebirth: stage.rebirth,
  })),
  rule_help: [
    {
      id: 901001,
      title: "套装",
      text: "穿戴达到条件的装备即可点亮套装的对应部位，点亮后永久有效。<br/>点亮的部位越多，收集属性越高；八件集齐后激活套装技能，并可点亮下一阶套装。",
    },
  ],
} satisfies Content;
