/*
 * Computes the growth tables of the pet: feeding, ranks, refining, illusions and circles, with
 * their skills, looks, items and prices. Each branch has a cost function and a set of base
 * attributes, which the times helper scales by level. The cost functions are used twice, for the
 * growth rows and for the amounts handed to materials, so what a level asks and what is supplied
 * stay in step. Ids link the tables, and many are derived from places in the lists, so order
 * matters throughout.
 */
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { ATTACK, CRITICAL, DEFENCE, LIFE, PIERCE, TOUGHNESS } from "../growthLine";
import { type Material, materials, sold } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/** The spirit pet: a fox that gains a tail with each rank, what it can turn into, and the circles below its feet. */

type Pairs = readonly (readonly [id: number, value: number])[];

/**
 * Includes both 0 and the bound, giving one entry more than its argument. Where level 0 isn't
 * wanted, as in feeding, callers cut it off with slice(1).
 */
const upTo = (last: number): number[] => Array.from({ length: last + 1 }, (_, i) => i);
/**
 * Rounds each value by itself, after scaling, so small values don't gather rounding errors from
 * level to level.
 */
const times = (attrs: Pairs, factor: number): [number, number][] =>
  attrs.map(([id, value]) => [id, Math.round(value * factor)]);

const PASSIVE = 1;
/**
 * Leaves the last four digits of an id for the level: class 1602 at level 2 is 16020002.
 */
const CLASS = 10_000;
const STACK = 9999;
/** The functions behind whose pages they are. */
const [FOR_ILLUSIONS, FOR_CIRCLES] = [44, 122];
/** From the shop, and from events. */
const WAYS = [1, 500];

// ---- feeding

const FRUIT = 17630001;
const FEED_LEVELS = 40;
const FRUIT_GIVES = 10;
/**
 * Level 1 needs 6 fruits and level 40 needs 84. The export multiplies by what a fruit gives, so
 * the experience asked is an exact number of fruits: 60 and 840.
 */
const fruitsOf = (level: number): number => 4 + level * 2;
/**
 * Scaled by level * (1 + level / 60), so growth speeds up: 12 attack at level 1, 800 at level 40.
 */
const fed: Pairs = [
  [ATTACK, 12],
  [LIFE, 180],
];

// ---- ranks

const DEW = 17630002;
const STARS = 100;
const DEW_GIVES = 10;
/** What a press of the button takes. */
const pressOf = (star: number): number => 1 + Math.floor(star / 20);
/**
 * Dew for a star is presses times dew for a press. At star 37 that is 8 presses of 2, thus 16 dew
 * and 160 blessing, so the last press fills the bar exactly.
 */
const pressesOf = (star: number): number => 5 + Math.floor(star / 10);
/**
 * Multiplied by star * (1 + star / 80), which is 225 at star 100: 2,025 attack and 29,250 life.
 */
const starred: Pairs = [
  [ATTACK, 9],
  [LIFE, 130],
  [DEFENCE, 5],
  [PIERCE, 4],
];
const ranks = [
  ["青丘幼狐", 3],
  ["踏月灵狐", 3],
  ["三尾赤狐", 3],
  ["衔烛火狐", 4],
  ["五尾碧狐", 4],
  ["凝霜雪狐", 4],
  ["七尾紫狐", 5],
  ["流金天狐", 5],
  ["九尾玄狐", 6],
  ["青丘狐仙", 6],
] as const;
/**
 * Ranks take 2001 to 2010. A new look comes at each tenth star, from star 0 to star 90; star 100
 * has none, as there is no eleventh rank.
 */
const FIRST_RANK_LOOK = 2001;

// ---- skills

type Skill = readonly [name: string, icon: string, attrId: number, value: number, attribute: string];

/**
 * Four skills fill the classes 1601 to 1604, and the rank skills begin at 1605, so a fifth feeding
 * skill would collide with them.
 */
const FEED_CLASS = 1601;
/** Each is learnt and raised at three levels. */
const feedSkills: readonly Skill[] = [
  ["灵犀", "lingxi", ATTACK, 60, "攻击"],
  ["护主", "linghuo", DEFENCE, 35, "防御"],
  ["反哺", "fanbu", LIFE, 900, "生命"],
  ["嗅敌", "lieya", CRITICAL, 45, "暴击"],
];
/**
 * One list for each feeding skill, in the same order. A level may stand in one list alone, since
 * the lookup stops at the first match, and none may exceed FEED_LEVELS.
 */
const LESSONS = [
  [2, 14, 28],
  [5, 18, 32],
  [8, 22, 36],
  [11, 25, 40],
];
const RANK_CLASS = 1605;
const rankSkills: readonly Skill[] = [
  ["狐火", "tianhubian", ATTACK, 180, "攻击"],
  ["魅影", "yaolan", TOUGHNESS, 110, "韧性"],
  ["月华", "shengji", LIFE, 3600, "生命"],
  ["裂魂", "huying", PIERCE, 240, "破防"],
  ["天狐变", "qinghuo", CRITICAL, 320, "暴击"],
];
/**
 * One star for each rank skill, by place: star 35 is the third and teaches 16070001.
 */
const SKILL_STARS = [5, 15, 35, 55, 80];

/**
 * The description and the attributes both multiply by level, so the text agrees with the effect: a
 * value of 60 reads 180 at level 3.
 */
const skill = (first: number, [name, icon, attrId, value, attribute]: Skill, i: number, level: number) => ({
  id: (first + i) * CLASS + level,
  name,
  icon,
  des: `${attribute}提升${value * level}。`,
  kind: PASSIVE,
  skillType: PASSIVE,
  tipAttrs: [[attrId, value * level] as const],
});

function lessonAt(level: number): number[] {
  // Level 18 stands second in the second list and returns [16020002, 2]. For level 3 findIndex
  // gives -1, the lookup finds no list, rank becomes 0 and the result is empty.
  const place = LESSONS.findIndex((levels) => levels.includes(level));
  const rank = (LESSONS[place]?.indexOf(level) ?? -1) + 1;
  return rank > 0 ? [(FEED_CLASS + place) * CLASS + rank, rank] : [];
}

// ---- refining

const REFINE_LEVELS = 30;
/**
 * The level asked rises by 3 after each three refinements: 48 for levels 0 to 2, 51 for 3 to 5, 78
 * for level 30.
 */
const REFINING_FROM = 48;
/** So many levels for each level of the player. */
const REFINES_PER_LEVEL = 3;
/**
 * Shares its order with dusts: type 0 raises attack and uses item 17630011, type 3 raises defence
 * and uses 17630014.
 */
const refined: readonly Pairs[] = [[[ATTACK, 26]], [[PIERCE, 17]], [[LIFE, 380]], [[DEFENCE, 16]]];
/**
 * Starts at 1 for level 0 and reaches 10 at level 29, the last that can still be raised.
 */
const dustOf = (level: number): number => 1 + Math.floor(level / 3);
const dusts = [
  ["悟性丹", "pill"],
  ["潜能露", "potion"],
  ["根骨玉", "jade"],
  ["灵体珠", "pearl"],
] as const;

// ---- illusions and circles

/** How many items each star costs, the activation first. */
const LOOK_STARS = [1, 1, 2, 3, 5];
/**
 * Multiplied by level and by (quality - 2) to the power 1.4: at level 1 attack is 32 for quality 3
 * and 84 for quality 4; at level 5 of quality 5 it is 745.
 */
const given: Pairs = [
  [ATTACK, 32],
  [LIFE, 420],
  [DEFENCE, 17],
];
const QUALITIES = [3, 3, 4, 4, 5, 5];
/** In bound ingots. */
const PRICES = [60, 60, 160, 160, 360, 360];

/** Two each of the qualities 3, 4 and 5, with the items that activate them. */
const appearances = (first: number, firstItem: number, list: readonly (readonly [name: string, item: string])[]) =>
  list.map(([name, item], i) => {
    const quality = QUALITIES[i] ?? 3;
    // The item's id carries the quality: the first illusion gets 17730001, the last 17750006.
    // Changing a quality therefore changes the item's id.
    return { id: first + i, itemId: firstItem + quality * CLASS + i, name, item, quality, price: PRICES[i] ?? 0 };
  });
const illusions = appearances(2101, 17700001, [
  ["月宫玉兔", "玉兔耳坠"],
  ["踏雪狸奴", "狸奴铃铛"],
  ["啸风虎崽", "虎崽肚兜"],
  ["噬铁貔貅", "貔貅竹筒"],
  ["沧海幼龙", "幼龙角冠"],
  ["焚羽雏凤", "雏凤尾翎"],
]);
const circles = appearances(2201, 12100001, [
  ["八卦灵阵", "八卦盘"],
  ["青莲法阵", "青莲子"],
  ["寒星斗阵", "斗柄晶"],
  ["雷纹天阵", "雷纹符"],
  ["万剑诛阵", "剑阵图"],
  ["曜日神阵", "曜日轮"],
]);
type Appearance = (typeof illusions)[number];

/**
 * Gives six rows, levels 0 to 5. Level 0 has no attributes and holds the cost of activation; level
 * 5 finds no further cost and gets 0.
 */
const starsOf = ({ id, itemId, item, quality }: Appearance) =>
  upTo(LOOK_STARS.length).map((level) => ({
    id,
    level,
    cost: [itemId, LOOK_STARS[level] ?? 0],
    wayText: `${item}#商城`,
    quality,
    attrs: times(given, level * (quality - 2) ** 1.4),
  }));

/** Beside a role it walks in a smaller likeness. */
const WALKING = 600_000;
/**
 * Shared by looks shown in the window. Ranks and illusions get a second, walking row, while
 * circles have this one alone.
 */
const inWindow = { type: ExteriorType.Pet, deviationY: 0 };

/**
 * The keys of eatenBy are ids of functions opened below. The lists stop before the final star or
 * refinement, as nothing is spent there; feeding differs, because its rows state the cost of the
 * level they bear.
 */
const eaten: readonly Material[] = [
  {
    id: FRUIT,
    name: "朱灵果",
    icon: "peach",
    desc: "青丘山野所生的灵果，灵宠最爱。",
    eatenBy: { 2: upTo(FEED_LEVELS).slice(1).map(fruitsOf) },
  },
  {
    id: DEW,
    name: "化形露",
    icon: "elixir",
    desc: "月下凝成的甘露，助灵宠脱胎换骨。",
    eatenBy: { 44: upTo(STARS - 1).map((star) => pressOf(star) * pressesOf(star)) },
  },
  ...dusts.map(([name, icon], kind) => ({
    id: 17630011 + kind,
    name,
    icon,
    desc: "炼化灵宠所用，可精进其一道根基。",
    eatenBy: { 4: upTo(REFINE_LEVELS - 1).map(dustOf) },
  })),
];
const supplies = materials(eaten);

/**
 * Supplies is spread whole, and its three lists are then spread again inside longer ones; without
 * that, the later keys would replace them. Items tell illusions from circles by place, so
 * illusions must come first in the joined list.
 */
export default {
  ...opens({
    2: { more: 2, uiName: "btn_lingchong.png", gift: [[FRUIT, 10]] },
    44: {},
    4: {},
    122: {},
  }),
  pet_feed: upTo(FEED_LEVELS)
    .slice(1)
    .map((level) => ({
      level,
      exp: fruitsOf(level) * FRUIT_GIVES,
      cost: [FRUIT, 1, FRUIT_GIVES],
      skill: lessonAt(level),
      attrs: times(fed, level * (1 + level / 60)),
    })),
  pet_rank: upTo(STARS).map((star) => ({
    star,
    blessing: pressOf(star) * pressesOf(star) * DEW_GIVES,
    cost: [DEW, pressOf(star), DEW_GIVES],
    skill: SKILL_STARS.includes(star) ? [(RANK_CLASS + SKILL_STARS.indexOf(star)) * CLASS + 1] : [],
    attrs: times(starred, star * (1 + star / 80)),
    showId: star % 10 === 0 && star < STARS ? FIRST_RANK_LOOK + star / 10 : 0,
  })),
  pet_refine: refined.flatMap((gain, type) =>
    upTo(REFINE_LEVELS).map((level) => ({
      type,
      level,
      cost: [17630011 + type, dustOf(level)],
      needLevel: REFINING_FROM + Math.floor(level / REFINES_PER_LEVEL) * 3,
      attrs: times(gain, level),
    })),
  ),
  pet_magicshow: illusions.flatMap(starsOf),
  pet_fazhen: circles.flatMap(starsOf),
  skill: [
    ...feedSkills.flatMap((each, i) => [1, 2, 3].map((level) => skill(FEED_CLASS, each, i, level))),
    ...rankSkills.map((each, i) => skill(RANK_CLASS, each, i, 1)),
  ],
  exterior: [
    ...[
      ...ranks.map(([name, quality], i) => ({ id: FIRST_RANK_LOOK + i, name, quality })),
      ...illusions.map(({ id, name, quality }) => ({ id, name, quality })),
    ].flatMap(({ id, ...look }) => [
      { ...inWindow, ...look, id, icon: `${id}`, path: `skin/spirit_${id}` },
      { ...look, id: WALKING + id, type: ExteriorType.Pet, path: `spirit/${id}` },
    ]),
    ...circles.map(({ id, name, quality }) => ({
      ...inWindow,
      id,
      name,
      quality,
      icon: `${id}`,
      path: `skin/circle_${id}`,
    })),
  ],
  ...supplies,
  item_material: [
    ...supplies.item_material,
    ...[...illusions, ...circles].map(({ id, itemId, name, item, quality }, i) => ({
      id: itemId,
      funcId: i < illusions.length ? FOR_ILLUSIONS : FOR_CIRCLES,
      name: item,
      icon: `${id}`,
      desc: `激活或升阶「${name}」。`,
      quality,
      stack: STACK,
      getWays: WAYS,
      mallId: itemId,
      params: [id],
    })),
  ],
  mall: [
    ...supplies.mall,
    ...[...illusions, ...circles].map(({ itemId, price }) =>
      sold(itemId, { price: [BOUND_INGOT, price], isLook: true }),
    ),
  ],
  gate_supply: [
    ...supplies.gate_supply,
    { funcId: 44, itemId: illusions[0]?.itemId, steps: LOOK_STARS },
    { funcId: 122, itemId: circles[0]?.itemId, steps: LOOK_STARS },
  ],
  rule_help: [
    {
      id: 20001,
      title: "灵宠培养",
      text: "喂食朱灵果，灵宠便会成长，攻击与生命随之提升。<br/>到达一定等级时，可激活或提升培养技能。",
    },
    {
      id: 20002,
      title: "灵宠进阶",
      text: "消耗化形露积攒祝福，祝福圆满便升一星，十星为一阶。<br/>每进一阶，灵狐便换一副新的形貌。<br/>勾选自动购买后，材料不足时从商城补齐。",
    },
    {
      id: 20003,
      title: "灵宠修炼",
      text: "悟性、潜能、根骨、灵体四道根基各自修炼。<br/>修炼上限随主角等级逐步提高。",
    },
    {
      id: 20004,
      title: "灵宠幻化",
      text: "以信物激活灵宠的幻化形态，再用同样的信物升阶。<br/>所有已激活形态的属性同时生效，所显形态可随时更换。",
    },
    {
      id: 20005,
      title: "灵宠法阵",
      text: "激活法阵，护持灵宠左右，再用同样的物品升阶。<br/>所有已激活法阵的属性同时生效。",
    },
  ],
} satisfies Content;
