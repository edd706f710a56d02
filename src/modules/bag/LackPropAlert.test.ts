/*
 * Exercises the two buying alerts against small made-up tables, with a GameLine in place of the
 * server and spies in place of further dialogs and notices. Before each test a login tuple gives
 * the player his money and StoreModel is made anew, so no purchase count carries over. The tests
 * then open an alert with parameters, tap its buttons and read the texts, the purchase requests
 * sent and the dialogs asked for. Replies from the shop are imitated by assigning to StoreModel.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { authenticated, type BaseTuple } from "../login/messages";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BOUND_INGOT, COPPER } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { MallBuyAlert } from "../store/MallBuyAlert";
import { buyWare } from "../store/messages";
import { StoreModel } from "../store/StoreModel";
import { LackPropAlert } from "./LackPropAlert";

/**
 * These ids serve both as item and as ware ids, except that UNSOLD gets a mallId of 0 and so can't
 * be bought on the spot.
 */
const [FREE, LIMITED, FOR_COPPER, UNSOLD] = [10100001, 10100002, 10100003, 10100004];
/** Its item has no ware of its own: only the shop sells it. */
const CHEST = 7;
/**
 * A remind id; it has to be above 0, or the alert hides the box.
 */
const HUNT = 30;
/**
 * The 370 is what the player has in bound ingots and the 5 after it is his copper; the amounts
 * expected below follow from these two.
 */
const base: BaseTuple = ["", 1, 0, 0, 1, 0, 0, 370, 5, 0, 0, 1, 1, 0, 0, 0, "", 0, 0, 0];

const openDialog = vi.spyOn(WindowManager.instance, "openDialog");
const notices = vi.spyOn(SystemNoticeManager.instance, "addNotice");
let line: GameLine;
let alert: LackPropAlert;

beforeAll(async () => {
  await useTables({
    item_material: [FREE, LIMITED, FOR_COPPER, UNSOLD].map((id) => ({
      id,
      name: `${id}`,
      mallId: id === UNSOLD ? 0 : id,
      getWays: [1],
    })),
    mall: [
      { id: FREE, itemId: FREE, count: 2, price: [BOUND_INGOT, 10], limit: [0, 0] },
      { id: LIMITED, itemId: LIMITED, count: 1, price: [BOUND_INGOT, 10], limit: [1, 5] },
      { id: CHEST, itemId: UNSOLD, count: 1, price: [BOUND_INGOT, 30], limit: [1, 3] },
      { id: FOR_COPPER, itemId: FOR_COPPER, count: 1, price: [COPPER, 10], limit: [3, 9] },
    ],
    get_way: [{ id: 1, icon: "a" }],
  });
  LayerManager.instance.init();
});
afterAll(() => useTables({}));

// The emptied mocks also keep real dialogs and notices from opening.
beforeEach(() => {
  line = new GameLine();
  line.say(authenticated, [0, 1, base, null, 3, 0, 0]);
  PlayerModel.instance.playerBaseAttr = [...base];
  ModulesUtil.reInstance(StoreModel);
  openDialog.mockClear().mockImplementation(() => {});
  notices.mockClear().mockImplementation(() => {});
  alert = LackPropAlert.create();
});

/**
 * The parameters go in before the alert is shown, in the order that setOpenParam takes them apart.
 */
function open(...param: [itemId: number, count?: number, unused?: boolean, remindId?: number]): void {
  alert.setOpenParamInterface(param);
  LayerManager.instance.dialogManager.open(alert, true, false, false);
}

// At 10 each, 370 ingots pay for 37, and a wish for 0 is raised to 1. LIMITED is used up at 5 of
// 5, so 0 remain. Copper 5 doesn't pay for even one at 10, yet 1 is still offered, so that the tap
// on buying can lead to copper. UNSOLD has no ware, which leaves only the ways to get it.
it("offers what the player can pay, within the limits of the shop", () => {
  StoreModel.instance.GetMallInfo = [[LIMITED, 5]];
  const offered = (itemId: number, count: number): unknown[] => {
    open(itemId, count);
    return [alert.numInput.text, alert.allMoneyTxt.text, alert.goLimit.visible && alert.txtLimit.plainText];
  };
  expect(offered(FREE, 0)).toEqual(["1", "10", false]);
  expect(offered(FREE, 9_999_999)).toEqual(["37", "370", false]);
  expect(offered(LIMITED, 9)).toEqual(["0", "0", "每日限购：5/5"]);
  expect(offered(FOR_COPPER, 3)).toEqual(["1", "10", "永久：0/9"]);
  open(UNSOLD, 1);
  expect([alert.goBuy.visible, alert.goItem.visible]).toEqual([false, true]);
});

// Opened with 3 and raised by one tap to 4. The second tap on buying sends nothing while the first
// is unanswered. A reply other than 0 leaves the alert open; 0 closes it with a notice.
it("buys once for two taps, and closes when the shop has sold", () => {
  open(FREE, 3);
  tap(alert.addBtn);
  tap(alert.buyBtn);
  tap(alert.buyBtn);
  expect(line.askedFor(buyWare)).toEqual([[FREE, 4]]);
  StoreModel.instance.PurchaseReply = [12002];
  expect(alert.displayedInStage).toBe(true);
  StoreModel.instance.PurchaseReply = [0];
  expect([alert.displayedInStage, notices.mock.lastCall]).toEqual([false, ["购买成功"]]);
});

// One piece costs 10 and the player has 5, so the dialog is asked for the missing 5, no purchase
// is sent and the alert closes.
it("leads to copper when that is short", () => {
  open(FOR_COPPER, 1);
  tap(alert.buyBtn);
  expect([line.askedFor(buyWare), alert.displayedInStage]).toEqual([[], false]);
  expect(openDialog.mock.calls).toEqual([[106, [COPPER, 5, false]]]);
});

// Without a remind id the box stays hidden. After the tick, opening again clears the box but not
// the remembered answer, and the single event shows that this clearing doesn't count as a change
// of mind.
it("remembers who doesn't want to be asked, though the box starts empty each time", () => {
  const changed = vi.fn();
  GlobalData.dispatcher.on("LACK_PROP_REMIND_CHANGE", null, changed);
  open(FREE, 1);
  expect(alert.remindBox.visible).toBe(false);
  open(FREE, 1, false, HUNT);
  tap(alert.remindCheckBtn);
  open(FREE, 1, false, HUNT);
  expect([alert.remindCheckBtn.selected, LackPropAlert.remindChecked(HUNT), changed.mock.calls.length]).toEqual([
    false,
    true,
    1,
  ]);
});

// One of three is already bought, so the typed 9 is cut to 2; the money would reach for 12 at 30
// each. The input event is fired by hand because the test sets the text itself.
it("sells a ware at the counter for its own price, as often as it can still be had", () => {
  StoreModel.instance.GetMallInfo = [[CHEST, 1]];
  const counter = MallBuyAlert.create();
  counter.setOpenParamInterface([DataCfg.getCfgById("mall", CHEST), 2]);
  LayerManager.instance.dialogManager.open(counter, true, false, false);
  counter.numInput.text = "9";
  counter.numInput.event("input");
  tap(counter.buyBtn);
  expect([counter.txtLimit.plainText, line.askedFor(buyWare)]).toEqual(["每日限购：1/3", [[CHEST, 2]]]);
});
