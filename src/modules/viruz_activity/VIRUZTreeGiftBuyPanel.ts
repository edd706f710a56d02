/*
 * Sells wishes at a price from the recharge settings, up to a daily number. The wishes left are
 * the daily number less those that QiyuanModel has counted; they set the text and the grey of the
 * button, and decide whether a click pays. A payment changes nothing here directly: the panel
 * redraws on QIYUAN_UPDATE.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { BlendCfg } from "../config/BlendCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { QiyuanModel } from "../qiyuanchi/QiyuanModel";
import { VIRUZTreeGiftBuyViewUI } from "./ui/VIRUZTreeGiftBuyViewUI";

const [PRODUCT, A_DAY] = [570301, 570303];
const GREEN = "#85f7a5";
const numberOf = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

/** Each payment shakes one wish from the tree. */
export class VIRUZTreeGiftBuyPanel extends VIRUZTreeGiftBuyViewUI {
  protected override initialize(): void {
    super.initialize();
    // The label is set once, and shows a price of 0 if the product has no recharge row.
    this.buyBtn.label = `${RechargeCfg.instance.getRecharCfgByIndex(numberOf(PRODUCT))?.price ?? 0}元祈福`;
    this.buyBtn.on("click", this, this.buy);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "QIYUAN_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private get wishesLeft(): number {
    // Never below zero: 5 a day with 6 already made gives 0, not -1.
    return Math.max(0, numberOf(A_DAY) - QiyuanModel.instance.jhSdkprayTimes);
  }

  private show(): void {
    const green = (value: number): string => formatHtmlStrByColor(GREEN, `${value}`);
    this.leftTxt.innerHTML = `每日${green(0)}点刷新祈福次数，剩余次数(${green(this.wishesLeft)}/${numberOf(A_DAY)})`;
    this.buyBtn.gray = this.wishesLeft <= 0;
  }

  private buy(): void {
    // Checked again at the click, since a grey button alone isn't relied on to stop a payment.
    if (this.wishesLeft > 0) PlatParams.pay(numberOf(PRODUCT));
    else SystemNoticeManager.instance.addNotice("无剩余次数");
  }
}
