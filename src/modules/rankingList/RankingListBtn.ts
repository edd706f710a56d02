/*
 * Shows a category's name on a menu button and ties its dot to the red point of that category's
 * server type and rank type.
 */
import type { RankSign } from "../config/rankTables";
import { RankingListBtnUI } from "./ui/RankingListBtnUI";

/** A category of the ranking window. */
export class RankingListBtn extends RankingListBtnUI {
  protected override addListeners(): void {
    super.addListeners();
    // Without data the dot hangs on rankGod0_0.
    const { serverType = 0, rankType = 0 } = this.data ?? {};
    this.addAutoRegisteRedPoint(this.dotImg, [`rankGod${serverType}_${rankType}`]);
  }

  override setData(category: RankSign | null): void {
    super.setData(category);
    this.btn.label = category?.name ?? "";
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.btn.selected = on;
  }
}
