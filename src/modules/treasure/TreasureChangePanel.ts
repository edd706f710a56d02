import { ShopPage } from "../store/ShopPage";
import { EQUIPMENT_HUNT, hunts, huntTypes } from "./hunts";

/** What the draws of the hunts have left is exchanged here, each hunt's on a tab of its own. */
export class TreasureChangePanel extends ShopPage {
  protected readonly type = 25;
  protected readonly title = "兑换";
  protected readonly banner = "store/banner_shangcheng_xunbao.png";
  protected readonly labels = Object.fromEntries(
    huntTypes.map((type) => [type, hunts[type]?.label.replace("寻宝", "") ?? ""]),
  );

  protected get currency(): number {
    return hunts[this.kind]?.coupon ?? hunts[EQUIPMENT_HUNT]?.coupon ?? 0;
  }
}
