/*
 * Supplies the two texts of an exchange page and inherits everything else.
 */
import { ExchangePage } from "../cizhouShop/ExchangePage";

export class ActivityCizhouFlowerShopPanel extends ExchangePage {
  protected readonly title = "玫瑰商城";
  protected readonly about = "赠人玫瑰，手有余香";
}
