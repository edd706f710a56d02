/*
 * Shows the reward and price of one recharge card, which the button pays for. The reward is filled
 * on opening, while time, colour and label are redrawn by showState on opening, at each update
 * event and once a minute. The button stays in place for a holder and then offers to renew.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { formatItemData, getItemNameById } from "../common/items";
import { msToDayHourMin } from "../common/timeFormats";
import { RechargeCfg } from "../config/RechargeCfg";
import { setBtnPrize } from "../recharge/prices";
import { ZhizunAlertUI } from "./ui/ZhizunAlertUI";
import { ZhizunModel } from "./ZhizunModel";

const CARD = 2;
const MINUTE = 60_000;

/** Sells the supreme privilege, and tells who has it how long it lasts. */
export class ZhizunAlert extends ZhizunAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.buyBtn.on("click", null, () => PlatParams.pay(CARD));
  }

  override onOpened(): void {
    super.onOpened();
    this.addAutoListener(GlobalData.dispatcher, "ZHIZUN_UPDATE", this, this.showState);
    // The remaining time shrinks without any event, so the text needs its own timer.
    this.timerLoop(MINUTE, this, this.showState);
    const [reward] = RechargeCfg.instance.getRecharCfgByIndex(CARD)?.rewards ?? [];
    // Without a reward in the table the item and its text stay as they were.
    if (reward) {
      this.rewardItem.data = formatItemData([reward])[0] ?? null;
      this.rewardTxt.text = `${getItemNameById(reward[0])} × ${reward[1]}`;
    }
    this.showState();
  }

  private showState(): void {
    const { state, leftTime } = ZhizunModel.instance;
    const price = RechargeCfg.instance.getRecharCfgByIndex(CARD)?.price ?? 0;
    this.timeTxt.text = state ? `特权剩余 ${msToDayHourMin(leftTime)}` : "开通后持续30天";
    this.timeTxt.color = state ? "#2be45c" : "#b8bfc9";
    setBtnPrize(this.buyBtn, null, price, "", state ? "元续期" : "元开通");
  }
}
