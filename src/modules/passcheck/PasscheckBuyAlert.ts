/*
 * Lists the extra awards of all levels of a pass and starts the payment for its gold token. The
 * pass's number is also the product's, so it serves for the awards, the price and the payment
 * alike. The tap handler is added once and reads passId when tapped, so it pays for the pass set
 * last.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { RechargeCfg } from "../config/RechargeCfg";
import { setLblPrize } from "../recharge/prices";
import { inAwardOrder, PassCheckModel } from "./PassCheckModel";
import { PassCheckBuyAlertUI } from "./ui/PassCheckBuyAlertUI";

/** All that the gold token of a pass brings, and its price. */
export class PasscheckBuyAlert extends PassCheckBuyAlertUI {
  private passId = 0;

  protected override initialize(): void {
    super.initialize();
    // The effect must not take the taps meant for the button.
    this.addEffect("battlecom", "battlecom", this.btn_jiesuo).pos(-58, -78).mouseEnabled = false;
    this.btn_jiesuo.on("click", this, () => {
      PlatParams.pay(this.passId);
      this.close();
    });
  }

  protected override setOpenParam(param: readonly [passId: number, level: number] | null): void {
    if (!param) return;
    [this.passId] = param;
    this.list_reward1.array = inAwardOrder(PassCheckModel.instance.getAllrewardsByPassId(this.passId));
    const price = RechargeCfg.instance.getRecharCfgByIndex(this.passId)?.price ?? 0;
    setLblPrize(this.lb_zhekou, this.txtTTIOs, price, "", "元解锁");
    this.btn_jiesuo.visible = !DeviceInfoManager.isIOSShenhe();
  }
}
