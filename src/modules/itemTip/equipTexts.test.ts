/*
 * Checks the HTML lines built by equipTexts against a small set of tables. One sword carries a
 * full detail and the other has null in its place, so both the filled and the empty result of the
 * functions are covered. Markup is stripped before comparing, which leaves colours and icons
 * untested.
 */
import { afterAll, beforeAll, expect, it } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import type { EquipDetail, ItemRecord } from "../player/messages";
import { baseAttributes, bestAttributes, gemsIn, refinedAttributes, soulAttributes } from "./equipTexts";

const SWORD = 50111011;
const GEM = 40110001;
const [ATTACK, HIT_SHARE] = [1, 163];

/**
 * Order matters, as equipTexts reads by index: 0 to 2 are the groups of best attributes, 3 the
 * refined lines, 4 the gems, 5 the strengthening level and 8 the soul level.
 */
const detail: EquipDetail = [
  [[12]],
  [[13]],
  [[14], [15]],
  [[ATTACK, 30.4, 3], null, [HIT_SHARE, 0.0125, 1]],
  [0, [GEM, 0, 0]],
  12,
  900,
  1400,
  9,
];
const sword: ItemRecord = [SWORD, 1, 7, detail];
const plain: ItemRecord = [SWORD, 1, 0, null];

/**
 * Splits at the line breaks first, since removing the tags would take those away too.
 */
const wordsOf = (html: string): string[] => html.split("<br>").map((line) => line.replace(/<[^>]*>|&nbsp;/g, ""));

beforeAll(() =>
  useTables({
    attr_item: [
      { id: ATTACK, name: "攻击" },
      { id: 2, name: "生命" },
      { id: HIT_SHARE, name: "命中", isShare: 1 },
    ],
    item_equip: [
      {
        id: SWORD,
        attrs: [
          [ATTACK, 200],
          [2, 50],
        ],
      },
    ],
    item_stone: [{ id: GEM, name: "赤玛瑙", desc: "镶嵌于装备，攻击+10。" }],
    item_attr_pool: [12, 13, 14, 15].map((id) => ({ id, text: `${id}`, quality: id % 10 })),
    intensive: [{ part: 1, level: 12, attrs: [[ATTACK, 80]] }],
    equip_zhuhun: [
      { part: 1, level: 1, attrs: [[ATTACK, 5]] },
      { part: 1, level: 2, attrs: [[ATTACK, 11]] },
    ],
    privilege: [{ level: 4, nodes: [[9, 1]] }],
  }),
);
afterAll(() => useTables({}));

it("tells what a piece carries", () => {
  expect(baseAttributes(sword).map(wordsOf)).toEqual([
    ["攻击", "生命"],
    ["+200(强化+80)", "+50"],
  ]);
  expect(wordsOf(baseAttributes(plain)[1])).toEqual(["+200", "+50"]);
  // The third group (14, 15) is listed before the second (13) and the first (12).
  expect(wordsOf(bestAttributes(detail))).toEqual(["14", "15", "13", "12"]);
  // 30.4 is rounded to 30, the null line vanishes, and 0.0125 becomes 1.25% because its attribute
  // has isShare set.
  expect(wordsOf(refinedAttributes(detail))).toEqual(["攻击+30", "命中+1.25%"]);
  // Only the last empty pit names a level: the privilege table opens node 9 at level 4.
  expect(wordsOf(gemsIn(detail))).toEqual(["赤玛瑙攻击+10", "未镶嵌", "未镶嵌SVIP4开启"]);
  // Beyond the last level the last one counts.
  expect(wordsOf(soulAttributes(sword))).toEqual(["攻击:11"]);
  expect([bestAttributes(null), refinedAttributes(null), gemsIn(null), soulAttributes(plain)]).toEqual([
    "",
    "",
    "",
    "",
  ]);
});
