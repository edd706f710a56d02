/*
 * Adapts the common shop page to a list of two columns in which each cell is a ware, not a line of
 * wares.
 */
import { HERBS } from "../xianfu/buildings";
import { ShopPage } from "./ShopPage";
import { StoreXianFuItem } from "./StoreXianFuItem";
import type { Ware } from "./wares";

const GAP = 12;
const A_LINE = 2;

/** What the herbs of the estate's garden are exchanged for. */
export class EstateStorePanel extends ShopPage {
  protected readonly type = 27;
  protected readonly title = "仙府商店";
  protected readonly banner = "store/banner_shangcheng_xianfu.png";
  protected readonly currency = HERBS;
  protected readonly labels = {};
  /**
   * `showFirst` divides by this to find the row: the ware at index 5 is in row 2.
   */
  protected override readonly waresALine = A_LINE;
  protected override readonly gap = 20;

  protected override initialize(): void {
    super.initialize();
    const { goods } = this;
    // Must follow `super.initialize()`, which puts `StoreLine` here.
    goods.cell = StoreXianFuItem;
    goods.repeatX = A_LINE;
    goods.spaceX = goods.spaceY = GAP;
    goods.x = 51;
    goods.width = 618;
  }

  /**
   * Passed on uncut, since the list itself sets two in a row.
   */
  protected override rowsOf(wares: readonly Ware[]): readonly unknown[] {
    return wares;
  }
}
