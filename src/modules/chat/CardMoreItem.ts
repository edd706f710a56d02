import { CardMoreItemUI, type MoreRow } from "./ui/CardMoreItemUI";

/** Something else that another player has, and how many of it. */
export class CardMoreItem extends CardMoreItemUI {
  override setData(row: MoreRow | null): void {
    super.setData(row);
    this.imgIcon.skin = row?.icon ?? "";
    this.txtName.text = row?.name ?? "";
    this.txtCount.text = row?.count ? `已激活${row.count}件` : "尚未激活";
    this.imgIcon.gray = !row?.count;
  }
}
