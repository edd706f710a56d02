import type { RankSign } from "../config/rankTables";
import { RankingListBtnUI } from "./ui/RankingListBtnUI";

/** A category of the ranking window. */
export class RankingListBtn extends RankingListBtnUI {
  override setData(category: RankSign | null): void {
    super.setData(category);
    if (!category) return;
    this.btn.label = category.name;
    this.addAutoRegisteRedPoint(this.dotImg, [`rankGod${category.serverType}_${category.rankType}`]);
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.btn.selected = on;
  }
}
