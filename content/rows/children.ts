/*
 * Derives the rows of the lucky children from the shared list children: their stars, skills,
 * tokens, shop wares and the two pools they are drawn from. A child's quality sets its strength
 * and worth, and its place in the list sets its skill ids and its spot in the pools, so reordering
 * children changes both. One token per child both brings it home and raises its stars. materials
 * makes the rows for petals, charms and manuals, and the export merges these with the tokens and
 * wares of the children.
 */
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { CHARM, PETAL } from "../../src/modules/marriage/items";
import { children, childToken, type LuckyChild } from "../children";
import { passiveSkills } from "../passiveSkills";
import { shopAsks } from "../plan/economy";
import { materials, sold } from "../plan/materials";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

/**
 * Used both for an attribute with its value and for an item with its count.
 */
type Pair = readonly [id: number, value: number];

const CHILDREN = 402;
const STARS_OF_CHILDREN = 901758;
const [ATTACK, LIFE, DEFENCE, WORTH] = [1, 2, 3, 184];
/**
 * A skill id is its class times this plus its level, so level 2 of class 2401 is 24010002.
 */
const CLASS = 10_000;
/**
 * Each child takes one class from here on, by its place. TAUGHT_CLASS begins ten later, which
 * leaves room for ten children.
 */
const FIRST_CLASS = 2401;
const TAUGHT_CLASS = 2411;
const TOGETHER = 2415 * CLASS + 1;

/** How many of its items each star takes, the first one brings the child home. */
const COSTS = [1, 1, 2, 3, 5];
/** Its skill grows at these stars. */
const LESSONS = [1, 3, 5];
/**
 * Multiplies attributes and skill values by quality. The keys must cover every quality among the
 * children, here as in WORTHS.
 */
const STRENGTHS = { 3: 1, 4: 1.8, 5: 3, 6: 5, 7: 8 } as const;
const WORTHS = { 3: 300, 4: 900, 5: 2600, 6: 6000, 7: 12_000 } as const;

const MANUAL = 17840105;
/**
 * Price of a wish in the small pool, repeated in the petal's eatenBy and in blend 88005. The texts
 * say ten in words and have to be changed by hand.
 */
const PETALS_PER_DRAW = 10;
const SMALL_POOL = 40_001;
const LARGE_POOL = 40_002;
/**
 * Unit ids are the pool's id times this plus an index, so pool 40001 owns 4000100 to 4000199 and
 * can hold a hundred units.
 */
const UNITS_EACH = 100;

/**
 * Values grow evenly with the stars. Quality 5 at star 3 has the factor 9: attack 198, life 2700,
 * defence 90 and worth 7800. Star 0 would give zeros, and starsOf leaves the list empty there.
 */
const attrsAt = ({ quality }: LuckyChild, star: number): Pair[] => {
  const factor = STRENGTHS[quality] * star;
  return [
    [ATTACK, Math.round(22 * factor)],
    [LIFE, Math.round(300 * factor)],
    [DEFENCE, Math.round(10 * factor)],
    [WORTH, WORTHS[quality] * star],
  ];
};

/**
 * The level is the number of lessons already reached: at star 4 those of stars 1 and 3 count,
 * which makes level 2. Before the first star there is no skill.
 */
const skillAt = (place: number, star: number): number[] => {
  const level = LESSONS.filter((from) => from <= star).length;
  return level > 0 ? [(FIRST_CLASS + place) * CLASS + level] : [];
};

/**
 * Makes six rows, stars 0 to 5, as there is one more state than there are steps between them.
 */
const starsOf = (child: LuckyChild, place: number) =>
  Array.from({ length: COSTS.length + 1 }, (_, star) => {
    // The cost on a row is that of the next star, so star 0 holds the token that brings the child
    // home. At star 5 there is none, and items is empty. The whole way takes 12 tokens.
    const cost = COSTS[star];
    const attr = star > 0 ? attrsAt(child, star) : [];
    return {
      childId: child.id,
      star,
      showId: child.id,
      group: child.quality,
      fight: scoreOf(attr),
      attr,
      items: cost ? [[childToken(child), cost] as const] : [],
      skill: skillAt(place, star),
    };
  });

/**
 * One row for each lesson, with the same ids that skillAt hands out. The text and tipAttrs share
 * one value: quality 6 on level 2 has 30 * 5 * 2 = 300.
 */
const ownSkills = children.flatMap(({ skill: [name, icon], quality }, place) =>
  LESSONS.map((_, before) => {
    const value = Math.round(30 * STRENGTHS[quality] * (before + 1));
    return {
      id: (FIRST_CLASS + place) * CLASS + before + 1,
      name,
      icon,
      des: `福娃之力护佑双亲，攻击提升${value}。`,
      kind: 1,
      skillType: 1,
      tipAttrs: [[ATTACK, value] as const],
    };
  }),
);

const taught = passiveSkills(
  CHILDREN,
  TAUGHT_CLASS,
  [MANUAL, 5],
  [
    ["心有灵犀", "lingshi", [[LIFE, 1600, "生命"]]],
    ["承欢膝下", "huxin", [[DEFENCE, 110, "防御"]]],
    [
      "阖家团圆",
      "heti",
      [
        [ATTACK, 180, "攻击"],
        [LIFE, 2600, "生命"],
      ],
    ],
  ],
);

const stuff = materials([
  {
    id: PETAL,
    name: "送子莲瓣",
    icon: "heart",
    isUnique: true,
    desc: "集齐十瓣，可向送子池许愿一次。",
    eatenBy: { [CHILDREN]: Array.from({ length: 30 }, () => PETALS_PER_DRAW) },
    ware: { price: shopAsks.childPetal.price },
  },
  {
    id: CHARM,
    name: "麒麟送子符",
    icon: "talisman",
    desc: "焚之可引麒麟送子，必得稀世之物。",
    ware: shopAsks.childCharm,
    leadsTo: CHILDREN,
  },
  {
    id: MANUAL,
    name: "育儿经",
    icon: "book",
    desc: "为人父母的心得，用于领悟灵犀技能。",
    eatenBy: { [CHILDREN]: [5, 10, 15] },
  },
]);

/**
 * Children of quality 7 get mallId 0 because the mall below leaves them out; the two conditions
 * must change together.
 */
const tokens = children.map((child) => ({
  id: childToken(child),
  name: child.name,
  desc: `可请回福娃「${child.name}」，请回后用来升星。<br/>${child.story}`,
  stack: 999,
  icon: `${childToken(child)}`,
  quality: child.quality,
  params: [child.id],
  getWays: [500],
  mallId: child.quality < 7 ? childToken(child) : 0,
  funcId: STARS_OF_CHILDREN,
}));

/** Rare things lie deeper. */
const pool = (
  id: number,
  price: Pair,
  name: string,
  units: readonly (readonly [weight: number, itemId: number, count: number])[],
) => ({
  draw_pool: [{ id, price: [price], name, units: units.map((_, i) => id * UNITS_EACH + i) }],
  draw_unit: units.map(([weight, ...reward], i) => ({
    id: id * UNITS_EACH + i,
    pool: id,
    weight,
    rewards: [reward],
  })),
});
/**
 * A place beyond the list yields the first child's token instead of failing, so a pool can
 * silently offer the wrong child if children gets shorter.
 */
const tokenOf = (place: number): number => childToken(children[place] ?? (children[0] as LuckyChild));
/**
 * The weights of each pool add up to 100, so they read as percentages. The child at place 6 is in
 * the large pool alone, at 4.
 */
const pools = [
  pool(SMALL_POOL, [PETAL, PETALS_PER_DRAW], "莲池许愿", [
    [22, tokenOf(0), 1],
    [22, tokenOf(1), 1],
    [10, tokenOf(2), 1],
    [10, tokenOf(3), 1],
    [2, tokenOf(4), 1],
    [2, tokenOf(5), 1],
    [18, MANUAL, 3],
    [14, PETAL, 4],
  ]),
  pool(LARGE_POOL, [CHARM, 1], "麒麟送子", [
    [26, tokenOf(2), 1],
    [26, tokenOf(3), 1],
    [16, tokenOf(4), 1],
    [16, tokenOf(5), 1],
    [4, tokenOf(6), 1],
    [12, PETAL, 20],
  ]),
];

const [first = children[0] as LuckyChild] = children;

/** The lucky children of couples. */
export default {
  ...opens({ [CHILDREN]: {}, [STARS_OF_CHILDREN]: {} }),
  ...stuff,
  marriage_child_pos: [{ slot: 1 }, { slot: 2 }, { slot: 3, eraLevel: 101, vipLevel: 2 }, { slot: 4, vipLevel: 8 }],
  marriage_child_star: children.flatMap(starsOf),
  marriage_child_skin: children.flatMap((child, place) =>
    starsOf(child, place).map(({ star: level, items, attr: attrs, fight: fighting }) => {
      // The same stars under the field names of this table. Here items is flat, [id, count]
      // instead of a list of pairs, and empty at the last star.
      return { ID: child.id, showId: child.id, level, items: items.flat(), attrs, fighting };
    }),
  ),
  exterior: children.map((child) => ({
    id: child.id,
    name: child.name,
    quality: child.quality,
    rarity: child.quality,
    type: ExteriorType.Child,
    icon: `${childToken(child)}`,
    path: `child/${child.look}`,
    // Heads stay clear of the tabs.
    scale: 0.8,
  })),
  item_material: [...stuff.item_material, ...tokens],
  mall: [
    ...stuff.mall,
    ...children.flatMap((child) =>
      child.quality === 7 ? [] : [sold(childToken(child), shopAsks.child[child.quality])],
    ),
  ],
  gate_supply: [...stuff.gate_supply, { funcId: STARS_OF_CHILDREN, itemId: childToken(first), steps: COSTS }],
  skill: [
    ...ownSkills,
    ...taught.skill,
    {
      id: TOGETHER,
      name: "阖家同心",
      icon: "heti",
      kind: 1,
      skillType: 1,
      des: "上阵的福娃并肩助战，各自的属性再加一倍。",
    },
  ],
  skill_active: taught.skill_active,
  draw_pool: pools.flatMap((each) => each.draw_pool),
  draw_unit: pools.flatMap((each) => each.draw_unit),
  blend: [
    { id: 63007, note: "福娃品级页签", texts: ["3#珍品", "4#极品", "5#绝品", "6#仙品", "7#绝版"] },
    { id: 88005, note: "送子进度：莲瓣与数量", numbers: [PETAL, PETALS_PER_DRAW] },
    { id: 88006, note: "送子进度：送子符与数量", numbers: [CHARM, 1] },
    { id: 90001, note: "福娃合击技能", numbers: [TOGETHER] },
  ],
  rule_help: [
    {
      id: 20078,
      title: "送子",
      text: "1. 集齐十瓣送子莲，可在莲池许愿一次。<br/>2. 焚一道麒麟送子符，必得极品以上福娃或大量莲瓣。<br/>3. 所得福娃可直接请回家中，重复的用来升星。",
    },
  ],
} satisfies Content;
