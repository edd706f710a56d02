import { RechargeCfg } from "../config/RechargeCfg";
import { GetYuwanViewUI } from "../getyuwan/ui/GetYuwanViewUI";
import { ONE_YUAN } from "./messages";

/** Presents who comes with the gift for one yuan; she is in the bag already. */
export class SyhYiYuanMiaoShaView extends GetYuwanViewUI {
  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.titleTxt.text = "充值";
    this.timeNum.visible = this.rpImg.visible = false;
    this.btn_get.on("click", this, () => this.close());
  }

  override onOpened(): void {
    super.onOpened();
    const [, token] = RechargeCfg.instance.getRecharCfgByIndex(ONE_YUAN)?.rewards ?? [];
    if (token) this.item1.dataSource = [...token, 0, null];
  }
}
