/*
 * Checks what three item dialogs make of the records they are given: which items end up in the
 * list, and how large the list and the dialog become. The tables are filled once before the cases,
 * and each case creates its dialog and hands it the parameter directly, without going through
 * `openAlert`.
 */
import { afterAll, beforeAll, expect, it } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import type { ItemRecord } from "../player/messages";
import { CommonItemsAlert } from "./CommonItemsAlert";
import { GotItemAlert } from "./GotItemAlert";
import { SmeltSuccessAlert } from "./SmeltSuccessAlert";

const STONE = 10010001;
const PACK = 30010001;
const HOLLOW = 30010002;
const BROKEN = 30010003;
/**
 * Has no row in `item_material` below, yet package 3 names it, which is what makes `BROKEN`
 * impossible to open fully.
 */
const UNKNOWN = 10019999;

/**
 * Makes `count` separate records of two stones each, so the argument sets how many cells are
 * filled and not how many stones a cell shows.
 */
const stones = (count: number): ItemRecord[] => Array.from({ length: count }, () => [STONE, 2, 0, null]);

beforeAll(() =>
  useTables({
    item_material: [{ id: STONE }, { id: PACK, packages: [1, 2] }, { id: HOLLOW }, { id: BROKEN, packages: [1, 3] }],
    package: [
      { id: 1, rewards: [[STONE, 5]] },
      { id: 2, rewards: [[STONE, 7]] },
      {
        id: 3,
        rewards: [
          [UNKNOWN, 1],
          [STONE, 9],
        ],
      },
    ],
  }),
);
afterAll(() => useTables({}));

// Three packs still show 5 and 7 stones, so the contents aren't multiplied by the count. `BROKEN`
// gives the 5 stones of package 1, then meets the unknown item at the head of package 3: the pack
// itself is shown in its place, and the 9 stones behind it don't appear.
it.each([
  [
    "opens a pack",
    [PACK, 3],
    false,
    [
      [STONE, 5],
      [STONE, 7],
    ],
  ],
  ["keeps a pack closed", [PACK, 3], true, [[PACK, 3]]],
  ["shows a pack with nothing inside as it is", [HOLLOW, 2], false, [[HOLLOW, 2]]],
  [
    "stops at what nobody knows",
    [BROKEN, 2],
    false,
    [
      [STONE, 5],
      [BROKEN, 2],
    ],
  ],
] as const)("%s", (_, [id, count], keepsPacks, shown) => {
  const alert = CommonItemsAlert.create();
  alert.setOpenParamInterface([[[id, count, 9, null]], "礼包", keepsPacks]);
  // The third field goes in as 9 and is expected as 0, even for a pack that stays closed.
  expect(alert.list.array).toEqual(shown.map(([item, each]) => [item, each, 0, null]));
});

it("shows up to four items in the middle and more in a row that is drawn sideways", () => {
  const widths = [3, 4, 6].flatMap((count) => {
    const [gained, apart] = [CommonItemsAlert.create(), GotItemAlert.create()];
    gained.setOpenParamInterface([stones(count)]);
    apart.setOpenParamInterface(stones(count));
    return [[gained.list.width, apart.list.width]];
  });
  // Each pair is the gained list, then the one taken apart. Three items need 3 * 100 + 2 * 20 =
  // 340 and four need 460; six would need 700, so both lists stop at a fixed width.
  expect(widths).toEqual([
    [340, 340],
    [460, 460],
    [511, 470],
  ]);
});

// A row adds 118: going from 3 items to 15 makes two more rows, so the dialog grows by 236, from
// 494 to 730. Five columns are 5 * 100 + 4 * 16 = 564 wide. A sixteenth item leaves the dialog as
// high as before and gives the list a fixed 350.
it.each([
  [3, 494, 118, 332],
  [15, 730, 354, 564],
  [16, 730, 350, 564],
])("is as high as %i smelted items need, up to three rows", (count, height, listHeight, listWidth) => {
  const alert = SmeltSuccessAlert.create();
  alert.setOpenParamInterface(stones(count));
  expect([alert.height, alert.list.height, alert.list.width]).toEqual([height, listHeight, listWidth]);
});
