import { ShopPage } from "../store/ShopPage";
import { ACTIVITY_POINTS } from "./places";

/** What activity in the ancient cities is exchanged for. */
export class CityStorePanel extends ShopPage {
  protected readonly type = 21;
  protected readonly title = "古城商店";
  protected readonly banner = "store/banner_shangcheng_gucheng.png";
  protected readonly currency = ACTIVITY_POINTS;
  protected readonly labels = {};
}
