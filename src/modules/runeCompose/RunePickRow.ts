import { getColorById, getNameById } from "../common/items";
import type { ItemRecord } from "../player/messages";
import { RunePickRowUI } from "./ui/RunePickRowUI";

/** A rune that the forge may take; one without a number is worn. */
export class RunePickRow extends RunePickRowUI {
  override setData(record: ItemRecord | null): void {
    super.setData(record);
    if (!record) return;
    const [id, , uid] = record;
    this.nameTxt.text = `${getNameById(id)} Lv.${id % 10_000}`;
    this.nameTxt.color = getColorById(id);
    this.placeTxt.text = uid === 0 ? "已镶嵌" : "背包中";
    this.item.needTip = this.item.nameVisible = this.item.mouseEnabled = false;
    this.item.dataSource = record;
  }
}
