/*
 * Shows an order's name, price and items, and runs the payment that was handed over with it.
 * setOpenParam keeps the payment function, and buy takes it out, closes the window and reports the
 * outcome as a notice.
 */
import type { LocalStore } from "../../base/platform/sdk/WebSdk";
import { DataCfg } from "../config/DataCfg";
import { codeDispose } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { getPrizeStr } from "./prices";
import { RechargeModel } from "./RechargeModel";
import { LocalStoreAlertUI } from "./ui/LocalStoreAlertUI";

const STEP = 112;
const GAP = 12;
const MOST = 5;

/** The store of a game that charges nothing: says so before each purchase and after it. */
export class LocalStoreAlert extends LocalStoreAlertUI {
  private pay: (() => Promise<number>) | null = null;

  protected override initialize(): void {
    super.initialize();
    this.okBtn.on("click", this, this.buy);
    this.cancelBtn.on("click", this, this.close);
  }

  protected override setOpenParam(param: Parameters<LocalStore> | null): void {
    if (!param) return;
    const [order, pay] = param;
    this.pay = pay;
    this.nameTxt.text = order.product_name;
    this.priceTxt.text = getPrizeStr(order.amount);
    const items = itemsOf(order.product_id);
    // The list is as wide as its items up to five: three give 3 × 112 - 12 = 324, seven give 5 ×
    // 112 - 12 = 548 and the rest is scrolled to.
    this.list.width = Math.min(items.length, MOST) * STEP - GAP;
    this.list.array = items;
    this.list.scrollTo(0);
    this.laterTxt.visible = items.length === 0;
  }

  private buy(): void {
    const { pay } = this;
    // Taken out before it is called, so a second click finds null and does not pay again.
    this.pay = null;
    this.close();
    // A resolved payment still has a code, which codeDispose gets with the success text; a
    // rejected one is logged and gets a general notice.
    pay?.().then(
      (code) => codeDispose(code, "已到账，未收取任何费用"),
      (error) => {
        console.error("the payment:", error);
        SystemNoticeManager.instance.addNotice("支付失败，请稍后重试");
      },
    );
  }
}

/** What comes at once. */
function itemsOf(productId: string | number): ItemRecord[] {
  // An order may name a product by its productId or by its index. The comparison is strict, so the
  // text "3" does not match index 3.
  const product = DataCfg.rows("recharge").find((row) => row.productId === productId || row.index === productId);
  // The empty list makes setOpenParam show laterTxt.
  if (!product) return [];
  // The first bonus is listed as long as the model says that the next purchase brings it.
  const bonus = RechargeModel.instance.doubleFun(product.index) ? product.firstBonus : [];
  return [...product.rewards, ...bonus].map(([id, count]) => [id, count, 0, null]);
}
