/*
 * Lays out the pool of attributes that can be drawn, the levels that a sum of grades reaches, and
 * the prices. The pool crosses each attribute with each grade: 8 * 6 = 48 rows, the weights of one
 * attribute adding up to 1000. Values are rounded, so 5 at strength 3.5 becomes 18.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Pair = readonly [attrId: number, value: number];

/** The plainest value of each attribute. */
const gains: readonly Pair[] = [
  [1, 12],
  [2, 150],
  [3, 6],
  [4, 5],
  [5, 5],
  [6, 5],
  [7, 6],
  [8, 6],
];
/** Grades are colours plus one: how strong, and how often they come. */
const grades = [
  { grade: 2, strength: 1, weight: 400 },
  { grade: 3, strength: 2, weight: 300 },
  { grade: 4, strength: 3.5, weight: 180 },
  { grade: 5, strength: 5.5, weight: 80 },
  { grade: 6, strength: 8, weight: 30 },
  { grade: 7, strength: 12, weight: 10 },
];

/** The sum of all grades that brings the next master. */
const sums = [10, 30, 55, 85, 120, 160, 205, 250];
/**
 * `SHARES` stands for two neighbouring ids, 143 and 144, which get the same value below.
 */
const [SHARES, SHARE_OF_ALL] = [143, 151];

export default {
  ...opens({ 192: {} }),
  xilian_pool: gains.flatMap(([attrId, value]) =>
    grades.map(({ grade, strength, weight }) => ({ attrId, grade, value: Math.round(value * strength), weight })),
  ),
  xilian_rise: Array.from({ length: sums.length + 1 }, (_, level) => {
    // A fraction, not a percentage: level 8 gives 0.24.
    const share = level * 0.03;
    const attrs: Pair[] = [
      [SHARES, share],
      [SHARES + 1, share],
      [SHARE_OF_ALL, level * 0.01],
      [1, 20 * level],
      [2, 260 * level],
    ];
    // `need` belongs to the step after this level: level 0 asks for 10, level 7 for 250. The last
    // level, 8, has no next sum, so the index is clamped and 250 repeats.
    return { level, need: sums[Math.min(level, sums.length - 1)] ?? 0, attrs: level === 0 ? [] : attrs };
  }),
  blend: [
    { id: 38005, note: "洗炼消耗洗炼石，按锁定条数", numbers: [1, 2, 3, 5, 8] },
    { id: 38006, note: "绑钻必出橙色的价格，按锁定条数", numbers: [20, 30, 45, 70, 100] },
    { id: 38007, note: "各部位开启洗炼的转生等级", numbers: [0, 0, 0, 0, 0, 0, 101, 102, 104, 201] },
    { id: 38008, note: "开启洗炼槽位的绑钻价格", numbers: [0, 50, 100, 200, 0] },
    { id: 38010, note: "第五洗炼槽位的SVIP等级", numbers: [4] },
    { id: 38011, note: "洗炼消耗极品洗炼石，按锁定条数", numbers: [1, 1, 2, 2, 3] },
    { id: 38012, note: "洗炼消耗完美洗炼石，按锁定条数", numbers: [1, 1, 2, 2, 3] },
  ],
  rule_help: [
    {
      id: 901002,
      title: "洗炼说明",
      text: "消耗洗炼石，重新获得所有未锁定槽位的属性。<br/>锁定的属性会保留，锁定越多，消耗越多。<br/>绑钻与高级洗炼石可保证一条高品质属性。<br/>全身洗炼品质总和越高，洗炼大师的阶数越高。",
    },
  ],
} satisfies Content;
