/*
 * Tests the item helpers for attribute texts, power, box contents, title pictures and usability.
 * All tests read the same small tables, which are set up once and emptied at the end, and the
 * helpers are called directly without any slot or window.
 */
import { afterAll, beforeAll, expect, it } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import type { EquipDetail, ItemRecord } from "../player/messages";
import {
  checkItemShowUseNum,
  checkShowCompImage,
  fillStrWithNbsp,
  getAttriStr,
  getBaseAtt,
  getItemPower,
  getItemRewardList,
  getItemTipModelInfo,
} from "./ItemUtil";
import { registerTipModel } from "./tipModels";

const [MOUNT, TITLE, BOX, GIFT, POTION, SWORD, RUNE] = [
  15440001, 14840001, 18440001, 13140001, 20110001, 50111011, 71030001,
];

// The rows lead to each other: the title's params name designation 3, and the gift's dropId names
// package 5. The 7 of the mount has no row here and is answered by a tip model registered in a
// test.
beforeAll(() =>
  useTables({
    item_material: [{ id: MOUNT, params: [7] }, { id: TITLE, params: [3] }, { id: POTION }],
    item_equip: [{ id: SWORD, score: [520] }],
    attr_item: [
      { id: 1, name: "攻击" },
      { id: 2, name: "生命", quality: 2 },
      { id: 9, name: "加成", isShare: 1 },
    ],
    designation: [{ id: 3, picture: "101", attrs: [[2, 50]] }],
    item_reward_show: [
      { id: BOX, type: 1, itemRewardList: [[POTION, 2]] },
      { id: GIFT, type: 2, dropId: 5 },
    ],
    package: [{ id: 5, rewards: [[POTION, 3]] }],
  }),
);
afterAll(() => useTables({}));

const of = (id: number, uid = 0, detail: EquipDetail | null = null): ItemRecord => [id, 1, uid, detail];

it("writes attributes in two columns and leaves out what is nothing", () => {
  const [names, values] = getAttriStr([
    [1, 0],
    [2, 50],
    [9, 0.1234],
  ]);
  // Attribute 1 is missing because its value is 0; the other two keep their order.
  expect(names).toBe("<br><span style='color:#3fa8ff'>生命</span><br><span style='color:#ffffff'>加成</span>");
  // Attribute 9 is marked isShare, so 0.1234 is written as a percentage.
  expect(values).toContain("+12.34%");
  expect([getBaseAtt(of(TITLE))[0], getBaseAtt(of(POTION)), getBaseAtt(null)]).toEqual([
    true,
    [false, "", ""],
    [false, "", ""],
  ]);
  // Three characters are filled up to five with two spaces.
  expect(fillStrWithNbsp("三个字", 5)).toBe("三个字&nbsp;&nbsp;");
});

it("knows how strong an item makes, by itself or by what it unlocks", () => {
  const model = { attrs: [], showId: 7, power: 640, shenjia: 0, type: 1, isActive: false, starLv: 0, itemId: 0 };
  // Answers only to 7, so the mount gets its power only if its params reach the model.
  registerTipModel(54, (linkedId) => (linkedId === 7 ? model : null));
  const detail: EquipDetail = [[], [], [], [], [0, []], 0, 300, 900, 0];
  // The sword takes 520 from its score and the mount 640 from the model; the potion and the rune
  // have neither and give 0.
  expect([SWORD, MOUNT, POTION, RUNE].map((id) => getItemPower(of(id)))).toEqual([520, 640, 0, 0]);
  // The detail holds 300 and 900, and the flag picks the second for the total.
  expect([true, false].map((total) => getItemPower(of(SWORD, 5, detail), total))).toEqual([900, 300]);
  // The registered model has itemId 0, so the id must have been filled in from the record.
  expect(getItemTipModelInfo(of(MOUNT))?.itemId).toBe(MOUNT);
});

it("shows what is inside a box, what a title looks like, and uses only what the player holds", () => {
  // The box lists its contents in its own row, the gift finds them through its package, and the
  // potion has no row and gives an empty list.
  expect([BOX, GIFT, POTION].map(getItemRewardList)).toEqual([[[POTION, 2]], [[POTION, 3]], []]);
  expect(checkShowCompImage(of(TITLE)).slice(0, 2)).toEqual([true, "resources/icon/designation/101.png"]);
  // Both records have a count of 1; they differ only in uid, 7 against 1, and that decides.
  expect([checkItemShowUseNum(of(POTION, 7)), checkItemShowUseNum(of(POTION, 1))]).toEqual([true, false]);
});
