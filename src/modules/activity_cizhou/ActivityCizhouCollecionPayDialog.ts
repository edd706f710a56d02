/*
 * Offers one product, shows its first reward and counts down to the end of the activity. The
 * product number is the key for the payment, the reward and the number of purchases alike.
 * Recharge news repaints the window, so after a purchase the button gives way to the picture,
 * while the timer touches the countdown alone.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { getItemCfgById, getItemNameById } from "../common/items";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowConfig } from "../core/WindowConfig";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { RechargeModel } from "../recharge/RechargeModel";
import { ActivityCizhouModel } from "./ActivityCizhouModel";
import { ActivityCizhouCollecionPayUI } from "./ui/ActivityCizhouCollecionPayUI";

const [PRODUCT, SECOND] = [2202, 1000];

/** Sells a piece for the collection at the price of a gesture, once. */
export class ActivityCizhouCollecionPayDialog extends ActivityCizhouCollecionPayUI {
  protected override initialize(): void {
    super.initialize();
    this.buyBtn.on("click", this, () => PlatParams.pay(PRODUCT));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_RECHARGE_INFO", this, this.show);
    // Started with the listeners and cleared with them in removeListeners, so both have the same
    // lifetime.
    this.timerLoop(SECOND, this, this.showEnd);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
    this.showEnd();
  }

  private show(): void {
    // Takes the first reward of the product and ignores further ones. A missing product or an
    // empty list gives id 0 and count 0 instead of failing.
    const [[id = 0, count = 0] = []] = RechargeCfg.instance.getRecharCfgByIndex(PRODUCT)?.rewards ?? [];
    const row = getItemCfgById(id);
    const isBought = (RechargeModel.instance.getRechargeCountByIndex(PRODUCT) ?? 0) > 0;
    this.item.dataSource = [id, count, 0, null];
    this.txtDesc.text = row && "desc" in row ? row.desc : "";
    this.txtDesc1.text = getItemNameById(id);
    // Button and picture exclude each other: one purchase or more hides the button.
    this.buyBtn.visible = !isBought;
    this.imgGot.visible = isBought;
  }

  private showEnd(): void {
    const funcId = WindowConfig.instance.getFuncIDByPanelId(this.dialogId);
    ActivityCizhouModel.instance.updateCdTxt(this.m_endTime, ActivityOpenModel.instance.getEndTime(funcId));
    // The prefix goes before whatever updateCdTxt has left in the label, so that call has to come
    // first.
    this.m_endTime.text = `活动倒计时：${this.m_endTime.text}`;
  }
}
