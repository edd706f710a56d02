/*
 * Checks item lookups, the comparison of equipment and the confirmation of costs against small
 * tables that are filled once for all tests. Player and window manager are shared singletons, so
 * the tests spy on their getters and methods instead of building new ones. Ids matter digit by
 * digit here, because type, stage, quality and star are read from them.
 */
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { useCurrencyConfirm } from "./costs";
import { checkEquip, compareEqupGreatBThenA } from "./equipment";
import {
  getBagIdById,
  getIconById,
  getItemQualityById,
  getNameById,
  getNameByItemId,
  getOverlapByItemId,
} from "./items";

const SWORD = 50145010;
const BETTER_SWORD = 50145110;

// The second sword has two rows under one id; the one with `occ: 2` has an icon of its own. The
// rune stands in `item_rune` without its level, but in `rune_refine` with level 3.
beforeAll(() =>
  useTables({
    blend: [{ id: 900301, numbers: [51, 64] }],
    item_equip: [
      { id: SWORD, name: "铁剑", icon: "501", quality: 4, stack: 1, level: 10 },
      { id: BETTER_SWORD, name: "青锋剑", icon: "502", quality: 4, stack: 1, level: 10 },
      { id: BETTER_SWORD, occ: 2, name: "青锋剑", icon: "503", quality: 4, stack: 1, level: 10 },
    ],
    item_material: [
      { id: 10120001, name: "强化石", icon: "21", quality: 2, stack: 999 },
      { id: 12350001, name: "时装", icon: "300", quality: 5, stack: 1 },
      { id: 90140001, name: "元宝", icon: "1", quality: 4, stack: 999 },
    ],
    item_stone: [{ id: 40130001, name: "赤玛瑙", icon: "24", quality: 3, stack: 99 }],
    item_rune: [{ id: 71020000, name: "锐符", icon: "7", stack: 9 }],
    rune_refine: [{ id: 71020003, quality: 6 }],
    item_beast: [{ id: 80140001, name: "兽铠", icon: "88", quality: 4 }],
  }),
);
// Without this, a mocked occupation or level would leak into the next test through the singletons.
beforeEach(() => vi.restoreAllMocks());

it("finds an item in whichever table it stands", () => {
  // Icons depend on the occupation: the costume's 300 is expected as 302 here, and as 301 when
  // occupation 1 is passed.
  vi.spyOn(PlayerModel.instance, "occ", "get").mockReturnValue(2);
  const items: [id: number, name: string, icon: string, quality: number, bag: number, stack: number][] = [
    [SWORD, "铁剑", "item/501", 4, 1, 1],
    [10120001, "强化石", "item/21", 2, 0, 999],
    [12350001, "时装", "item/302", 5, 0, 1],
    [40130001, "赤玛瑙", "item/24", 3, 2, 99],
    [71020003, "锐符", "lingbao/7", 6, 5, 9],
    [80140001, "兽铠", "item/88", 4, 9, 1],
  ];
  // `rest` holds quality, bag and stack in the order of `found`. The beast gear has no stack in
  // its row and counts as 1.
  for (const [id, name, icon, ...rest] of items) {
    const found = [getItemQualityById(id), getBagIdById(id), getOverlapByItemId(id)];
    expect([getNameById(id), getNameByItemId(id), getIconById(id), found]).toEqual([
      name,
      name,
      `resources/icon/${icon}.png`,
      rest,
    ]);
  }
  expect(getIconById(12350001, true, 1)).toBe("resources/icon/item/301_s.png");
  expect([getIconById(BETTER_SWORD), getIconById(BETTER_SWORD, false, 1)]).toEqual([
    "resources/icon/item/503.png",
    "resources/icon/item/502.png",
  ]);
  // The type alone doesn't settle the bag: 16450001 is of type 1 like 10120001, yet belongs in bag
  // 8 instead of 0.
  expect([61000001, 62000001, 63000001, 16450001].map(getBagIdById)).toEqual([10, 11, 0, 8]);
});

it("reads what it can from the id of an unknown item", () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  // The quality 7 is the fourth digit of 10170009; name and icon can't be read from an id and stay
  // empty.
  expect([getItemQualityById(10170009), getNameByItemId(10170009), getIconById(10170009)]).toEqual([7, "", ""]);
  expect(logged).toHaveBeenCalledWith("道具id是空 10170009");
});

it("compares equipment by star, quality and stage", () => {
  const piece = (id: number): ItemRecord => [id, 1, 0, null];
  // No table has these ids, so their quality comes from the fourth digit. In the first case star 1
  // beats star 0 although quality drops from 5 to 4; the next two differ only in quality, then
  // only in stage. Equal pieces are not better.
  const cases: [worn: number, found: number, isBetter: boolean][] = [
    [50150010, 50241010, true],
    [50140010, 50150010, true],
    [50140010, 50240010, true],
    [50240010, 50240010, false],
    [50241010, 50150010, false],
  ];
  for (const [worn, found, isBetter] of cases) {
    expect([worn, found, compareEqupGreatBThenA(piece(worn), piece(found))]).toEqual([worn, found, isBetter]);
  }
  const player = PlayerModel.instance;
  // With nothing worn, any piece counts as better, so only the level of 10 that the sword demands
  // decides below.
  player.equipsDic.clear();
  vi.spyOn(player, "level", "get").mockReturnValue(9);
  expect(checkEquip(piece(SWORD))).toBe(false);
  vi.spyOn(player, "level", "get").mockReturnValue(10);
  expect(checkEquip(piece(SWORD))).toBe(true);
});

it("goes on when the player can pay, else shows what is missing", () => {
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
  vi.spyOn(PlayerModel.instance, "getCurrencyById").mockReturnValue(50);
  const paid = vi.fn();
  // Owning exactly the cost is enough: 50 - 50 leaves nothing missing.
  useCurrencyConfirm(90140001, 50, paid);
  expect(paid).toHaveBeenCalledTimes(1);
  // At a cost of 60 the currencies lack 10. The material is counted in the bag, not by the mocked
  // getter, so all 60 are missing. The first two ids lead to the top-up dialog, which gets no
  // amount.
  for (const id of [90140001, 90240001, 90330001, 10120001]) useCurrencyConfirm(id, 60, paid);
  expect(paid).toHaveBeenCalledTimes(1);
  expect(open.mock.calls).toEqual([
    [2662, 90140001],
    [2662, 90240001],
    [106, [90330001, 10, false]],
    [106, [10120001, 60, false]],
  ]);
});
