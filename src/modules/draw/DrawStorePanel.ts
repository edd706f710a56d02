import { ShopPage } from "../store/ShopPage";

/** What the coins of the card draw buy. */
export class DrawStorePanel extends ShopPage {
  protected readonly type = 26;
  protected readonly title = "寻访商店";
  protected readonly banner = "store/banner_shangcheng_xunfang.png";
  protected readonly currency = 95430001;
  protected readonly labels = {};
}
