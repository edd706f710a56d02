/*
 * Sets up the common shop page for shop type 0 and lets its opener ask for gems. The wish is only
 * kept when the parameter arrives and is acted on after the base page has opened.
 */
import { DataCfg } from "../config/DataCfg";
import { BOUND_INGOT } from "../player/currencies";
import { ShopPage } from "./ShopPage";

const GEMS = "stoneSkin";

/** The shop that everybody has. It can be asked to show its gems at once. */
export class UsualStorePanel extends ShopPage {
  protected readonly type = 0;
  protected readonly title = "商城";
  protected readonly banner = "store/banner_shangcheng_banner1.png";
  protected readonly currency = BOUND_INGOT;
  protected readonly labels = { 0: "限购", 1: "材料", 2: "外观", 3: "宝石" };
  protected override readonly firstKind = 1;
  private wish = "";

  protected override setOpenParam(wish: string | null): void {
    this.wish = wish ?? "";
  }

  override onOpened(): void {
    super.onOpened();
    // A ware counts as a gem if its item has a row in the stone table.
    if (this.wish === GEMS) this.showFirst(({ itemId }) => DataCfg.getCfgById("item_stone", itemId) !== null);
  }
}
