/*
 * Checks how RechargeModel takes in purchase records and how setBtnPrize writes prices. The
 * records go through a GameLine to the subscription of RechargeCtrl, so the path from message to
 * model is tested too. Each test starts with fresh tables, fresh modules and a new login.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { SDKManager } from "../../base/platform/SDKManager";
import type { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import { Button } from "../../engine/ui/Button";
import { ChatCtrl } from "../chat/ChatCtrl";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { recharged } from "./messages";
import { setBtnPrize } from "./prices";
import { RechargeCtrl } from "./RechargeCtrl";
import { RechargeModel } from "./RechargeModel";

let line: GameLine;

beforeEach(async () => {
  await useTables({
    recharge: [
      { index: 3, price: 6, broadcast: 31 },
      { index: 4, price: 30 },
    ],
    blend: [{ id: 360006, numbers: [10] }],
  });
  // The reset comes before setup, so that the controller set up is the one the test uses.
  ModulesUtil.reset();
  RechargeCtrl.instance.setup();
  line = new GameLine();
  line.logIn();
});

test("the first record fills the counts silently; later purchases are told to all once, then the pages look again", () => {
  // Replaces the sending, so the broadcasts are counted but not sent.
  const post = vi.spyOn(ChatCtrl.instance, "sendBroadCastMsgToChat").mockReturnValue();
  const updated = vi.fn();
  GlobalData.dispatcher.on("UPDATE_RECHARGE_INFO", null, updated);
  const model = (): RechargeModel => RechargeModel.instance;
  // Before any record, a first bonus counts as available, and product 108 still reports 0 because
  // it waits for the record.
  expect([model()._ischouzhi, model().doubleFun(3), model().getRechargeResetCountByIndex(108)]).toEqual([
    true,
    true,
    0,
  ]);
  line.say(recharged, [0, [[3, 1]], [[3, 1]], 6, 0, 0]);
  expect([post.mock.calls, model().doubleFun(3), model().doubleFun(4)]).toEqual([[], false, true]);
  expect([model()._ischouzhi, model().getRechargeResetCountByIndex(108)]).toEqual([false, 1]);
  // A record with null purchases changes nothing and fires no event.
  line.say(recharged, [0, null, [], 0, 0, 0]);
  line.say(recharged, [0, [[4, 2]], [], 66, 60, 0]);
  // Product 3 rises from 1 to 3, yet is announced once, since a record brings at most one
  // broadcast per product.
  line.say(recharged, [0, [[3, 3]], [], 78, 72, 1]);
  // Three updates for four records, as the null one is skipped. Product 4 has no broadcast, which
  // leaves the single 31.
  expect([post.mock.calls, updated.mock.calls.length]).toEqual([[[31]], 3]);
  // 3 × 6 + 2 × 30 = 78, the same as the total in the last record.
  expect([model().getTotalCharge(), model()._totalAmount, model().getRechargeCountByIndex(9)]).toEqual([
    78,
    78,
    undefined,
  ]);
  // Ten percent of the 1 to be rebated is 0.1, which is rounded up to 1 and lights the red dot.
  expect(RedPointCtrl.instance.getRPProperty("appFanliRP")).toBe(true);
});

test("prices are shown in diamonds where the host sells those", () => {
  const [button, beside] = [new Button(), { innerHTML: "" } as HTMLDivElement];
  setBtnPrize(button, beside, 68, "", "元解锁");
  expect([button.label, beside.innerHTML]).toEqual(["68元解锁", ""]);
  vi.spyOn(SDKManager, "isTTIOS").mockReturnValue(true);
  setBtnPrize(button, beside, 68, "", "元解锁");
  // 68 becomes 680 diamonds, written beside the button while its label is emptied; the pattern
  // strips the markup before comparing.
  expect([button.label, beside.innerHTML.replace(/<.*?>/g, "")]).toEqual(["", "680解锁"]);
  // Without an element beside the button, the price in money stays on the label.
  setBtnPrize(button, null, 68, "", "元解锁");
  expect(button.label).toBe("68元解锁");
});
