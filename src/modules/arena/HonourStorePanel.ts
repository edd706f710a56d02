import { LADDER_HONOUR } from "../player/currencies";
import { ShopPage } from "../store/ShopPage";

/** What the honour of duels is exchanged for. */
export class HonourStorePanel extends ShopPage {
  protected readonly type = 20;
  protected readonly title = "荣誉商店";
  protected readonly banner = "store/banner_shangcheng_rongyu.png";
  protected readonly currency = LADDER_HONOUR;
  protected readonly labels = {};
}
