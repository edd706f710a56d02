/*
 * Tests the bag from server message to model, events and dialogs. Small tables replace the game's
 * own, `line.say` delivers messages to the real `BagCtrl`, and `heard` collects the bag events in
 * order. The controller is set up once, while both models are made anew before each case. Spies
 * stand in for dialogs and gain notices, so the cases can check what would have been shown.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { BagCtrl } from "./BagCtrl";
import { BagModel } from "./BagModel";
import { canAddItemsByBagIdCount, checkNeedSmeltTip } from "./BagUtil";
import { bagChanges, bagContent } from "./messages";

const STONE = 10120001;
const BEAST = 80130001;
/**
 * The fifth digit from the right is the quality that the table below derives: 1 for `SWORD`, 2 for
 * `GOOD_SWORD`, 3 for `BEST_SWORD`.
 */
const [SWORD, GOOD_SWORD, BEST_SWORD, LATE_SWORD, TALISMAN] = [50111011, 50121011, 50131011, 50411011, 50111091];
const FIGHT = 2;
/**
 * `TASK` and `DRAW` share a table row below, yet just the gains of a draw are held back.
 */
const TASK = 4;
const DRAW = 60;

const line = new GameLine();
const heard: [type: string, data: unknown][] = [];
const openDialog = vi.spyOn(WindowManager.instance, "openDialog");
const addItem = vi.spyOn(DropNoticeManager.instance, "addItem");

// The tables must be there before `setup`. They are kept tiny so that limits are reached with few
// items: 3 cells for bag 0 and 5 for bag 1.
beforeAll(async () => {
  await useTables({
    blend: [
      { id: 10001, numbers: [3] },
      { id: 10002, numbers: [5] },
      { id: 10007, numbers: [1] },
      { id: 10011, numbers: [50] },
      { id: 71005, numbers: [TASK, DRAW] },
      { id: 71006, numbers: [FIGHT] },
      { id: 10005, texts: ["[3#5#9]", "[4#0]"] },
    ],
    item_material: [{ id: STONE, name: "强化石", stack: 10 }],
    item_equip: [SWORD, GOOD_SWORD, BEST_SWORD, LATE_SWORD, TALISMAN].map((id) => ({
      id,
      stack: 1,
      level: id === LATE_SWORD ? 60 : 1,
      quality: Math.floor(id / 10_000) % 10,
    })),
    item_beast: [{ id: BEAST }],
  });
  for (const type of ["BAG_DATA_GOT", "BAG_UPDATE", "BAG_ADD_ITEM", "BAG_REMOVE_ITEM"] as const) {
    GlobalData.dispatcher.on(type, null, (data?: unknown) => void heard.push([type, data]));
  }
  BagCtrl.instance.setup();
});
afterAll(() => useTables({}));

// `BagCtrl` keeps its subscriptions and still reaches the new models, because it looks them up at
// each use. `heard` is emptied last, so a case starts without events from this preparation.
beforeEach(() => {
  ModulesUtil.reInstance(BagModel);
  ModulesUtil.reInstance(PlayerModel);
  PlayerModel.instance.playerBaseAttr = ["", 1, 0, 0, 10, 0, 0, 0, 0, 0, 0, 1, 1, 0, 0, 0, "", 0, 0, 0];
  openDialog.mockClear().mockImplementation(() => {});
  addItem.mockClear().mockImplementation(() => {});
  heard.length = 0;
});

const piece = (id: number, uid: number): ItemRecord => [id, 1, uid, null];
/**
 * A function, since a stored model would be out of date after the next `beforeEach`.
 */
const bag = (): BagModel => BagModel.instance;

it("tells when the first four have come", () => {
  for (const bagId of [0, 1, 2, 3, 9]) {
    line.say(bagContent, [bagId, []]);
    // Bags 0 to 2 give no event, bag 3 gives the first, and bag 9 a second, as each further bag
    // raises it again.
    expect(heard.filter(([type]) => type === "BAG_DATA_GOT")).toHaveLength(
      Math.max(0, [0, 1, 2, 3, 9].indexOf(bagId) - 2),
    );
  }
  // Null means that the bag has not come, unlike an empty list.
  expect(bag().getItemsByBagId(8)).toBeNull();
});

it("tells what a change has brought, and keeps the gains of a draw for its end", () => {
  line.say(bagContent, [0, [[STONE, 4, 7, null]]]);
  // Drops the events of the first content, so that the next check sees just the change.
  heard.length = 0;
  line.say(bagChanges, [TASK, [[0, [STONE, 9, 7, null]]]]);
  expect(heard).toEqual([
    ["BAG_ADD_ITEM", [STONE, 9, 7, null]],
    ["BAG_UPDATE", 0],
  ]);
  // The notice shows the gain, 9 - 4 = 5, while the event above carried the total of 9.
  expect(addItem.mock.calls).toEqual([[[STONE, 5, 7, null], 1, false, false]]);
  line.say(bagChanges, [DRAW, [[0, [STONE, 10, 7, null]]]]);
  expect(addItem).toHaveBeenCalledTimes(1);
  // The draw's gain, 10 - 9 = 1, went to no notice and waits here with its bag and source.
  expect(bag().clearDelayedItems()).toEqual([[0, DRAW, [STONE, 1, 7, null]]]);
  // What waits in a warehouse pays for nothing.
  line.say(bagChanges, [0, [[4, [STONE, 6, 8, null]]]]);
  // Bag 4 now holds 6 more stones, but the count reads just the bag where stones belong.
  expect(bag().getItemCountById(STONE)).toBe(10);
  line.say(bagChanges, [0, [[0, [STONE, 0, 7, null]]]]);
  // The removed record shows the 10 that were held, not the 0 that was sent.
  expect(heard.slice(-2)).toEqual([
    ["BAG_REMOVE_ITEM", [STONE, 10, 7, null]],
    ["BAG_UPDATE", 0],
  ]);
  expect(bag().getItemCountById(STONE)).toBe(0);
});

it("finds what to wear, what to keep and what to smelt", () => {
  const all = [SWORD, BEST_SWORD, GOOD_SWORD, LATE_SWORD, TALISMAN].map((id, i) => piece(id, i + 11));
  bag().addItemsByBagId(1, all);
  expect(bag().getBestEquipDic().get(1)?.[0]).toBe(BEST_SWORD);
  // Unique ids run from 11 in the order of the list: 12 is the best sword, 14 the one that asks
  // for level 60. The talisman, 15, is in neither answer, nor in the smelting list below.
  expect([bag().canWearBestEquip(), bag().cantWearBestEquip()]).toEqual([[12], [14]]);
  expect(
    bag()
      .getSmeltRank()
      .map(([id]) => id),
  ).toEqual([SWORD, GOOD_SWORD]);
  PlayerModel.instance.setEquips([[1, piece(BEST_SWORD, 99)]]);
  // An equal sword is worn now, and equal is not better, so part 1 offers nothing.
  expect(bag().getBestEquipDic().get(1)).toBeUndefined();
  bag().setMaxStage(305);
  expect(bag().maxStage).toBe(9);
});

it("knows the room of the bags, also of those that never say so", () => {
  const beasts = Array.from({ length: 12 }, (_, i) => piece(BEAST, i + 2));
  bag().addItemsByBagId(9, beasts);
  bag().addItemsByBagId(0, [[STONE, 4, 2, null]]);
  bag().addItemsByBagId(1, [piece(SWORD, 2), piece(SWORD, 3), piece(SWORD, 4), piece(SWORD, 5)]);
  // Bag 9 counts as having no room in this method, so 12 held pieces give 0 - 12 = -12.
  expect(bag().getBagEnoughById(9)).toBe(-12);
  const fits = (id: number, count: number): boolean => canAddItemsByBagIdCount([[id, count, 0, null]]);
  // Beasts fit up to 50 cells: 12 + 38 do, 12 + 39 don't. Stones stack to 10 in 3 cells, so 4 held
  // leave room for 26. The last item fits in any such amount, as it takes no cells here.
  expect([fits(BEAST, 38), fits(BEAST, 39), fits(STONE, 26), fits(STONE, 27), fits(90330001, 1e6)]).toEqual([
    true,
    false,
    true,
    false,
    true,
  ]);
  // The beasts and stones that didn't fit opened no dialog.
  expect(openDialog).not.toHaveBeenCalled();
  expect(checkNeedSmeltTip()).toBe(true);
  // Four of 5 equipment cells are taken, so two swords don't fit. This opens dialog 738 a second
  // time, after the tip check above.
  expect(fits(SWORD, 2)).toBe(false);
  expect(openDialog.mock.calls).toEqual([[738], [738]]);
});

it("opens one shortage dialog, for the first item that is short", () => {
  bag().addItemsByBagId(0, [[STONE, 4, 2, null]]);
  const costs = [
    [STONE, 4],
    [STONE, 6],
    [BEAST, 1],
  ] as const;
  // Four stones cover the first cost. The second is short by 6 - 4 = 2 and ends the check, so the
  // missing beast is never looked at.
  expect(bag().checkItemsEnough(costs)).toBe(false);
  expect(openDialog.mock.calls).toEqual([[106, [STONE, 2]]]);
});
