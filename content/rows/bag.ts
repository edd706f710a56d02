/*
 * Holds the bag capacities and related settings, the furnace levels, and the pool of extra
 * attributes for gear. The pool crosses every attribute with every grade, giving 32 rows, while
 * the furnace rows follow from formulas over the level.
 */
import type { Content } from "../table";

/** Colour by colour, how much stronger an extra attribute is. */
const GRADES = [
  { quality: 2, strength: 1 },
  { quality: 3, strength: 2 },
  { quality: 4, strength: 3.5 },
  { quality: 5, strength: 5.5 },
];
/**
 * Attribute id, its name and the amount at strength 1.
 */
const EXTRAS = [
  [1, "攻击", 8],
  [2, "生命", 120],
  [3, "防御", 4],
  [4, "破防", 4],
  [5, "命中", 5],
  [6, "闪避", 5],
  [7, "暴击", 6],
  [8, "韧性", 6],
] as const;

/**
 * Gains count the levels already passed, so level 1 gives nothing and asks for 4 exp, while level
 * 100 gives 4455 power and asks for 3147.
 */
const FURNACE_LEVELS = 100;

export default {
  blend: [
    { id: 10000, note: "外观背包容量", numbers: [100] },
    { id: 10001, note: "道具背包容量", numbers: [200] },
    { id: 10002, note: "装备背包容量", numbers: [100] },
    { id: 10003, note: "宝石背包容量", numbers: [100] },
    { id: 10004, note: "临时背包容量", numbers: [100] },
    { id: 10005, note: "各转生阶段可穿戴的最高装备阶数", texts: ["[0#0#4]", "[1#1#6]", "[2#1#8]", "[3#1#10]"] },
    { id: 10007, note: "装备背包剩余多少格时提示回收", numbers: [10] },
    { id: 10008, note: "符文背包容量", numbers: [200] },
    { id: 10010, note: "首领掉落仓库容量", numbers: [100] },
    { id: 10011, note: "异兽背包容量", numbers: [100] },
    { id: 280010, note: "五行背包容量", numbers: [100] },
    { id: 400023, note: "六道背包容量", numbers: [100] },
    { id: 86008, note: "自动穿戴装备的间隔（毫秒），0为关闭", numbers: [0] },
    { id: 150021, note: "自动分解异兽装备的间隔（秒），0为关闭", numbers: [30] },
    { id: 900301, note: "放入外观背包的材料子类型", numbers: [51, 54, 55, 56, 57, 58, 59, 61, 64] },
  ],
  item_smelt: Array.from({ length: FURNACE_LEVELS }, (_, before) => ({
    level: before + 1,
    // The first levels come after a few pieces.
    exp: Math.round(4 + 7 * before + 0.25 * before ** 2),
    power: before * 45,
    attack: before * 4,
    life: before * 100,
  })),
  item_attr_pool: EXTRAS.flatMap(([attrId, name, value]) =>
    GRADES.map(({ quality, strength }) => {
      // Attack at quality 4 gives 8 * 3.5 = 28 under id 14. The id keeps quality in its last
      // digit, so qualities must stay below 10.
      const amount = Math.round(value * strength);
      return { id: attrId * 10 + quality, text: `${name} +${amount}`, attrs: [[attrId, amount]], quality };
    }),
  ),
} satisfies Content;
