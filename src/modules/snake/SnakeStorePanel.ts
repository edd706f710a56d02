import { ShopPage } from "../store/ShopPage";
import { CRYSTAL } from "./rules";

/** What the crystals of the mine are exchanged for. */
export class SnakeStorePanel extends ShopPage {
  protected readonly type = 18;
  protected readonly title = "龙晶商店";
  protected readonly banner = "shekuangzhengduo/banner_shekuang.png";
  protected readonly currency = CRYSTAL;
  protected readonly labels = {};
}
