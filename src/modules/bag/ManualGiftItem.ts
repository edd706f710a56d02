/*
 * Draws one choice of a gift: the item with its count, a mark if rankFacts says so, and a frame
 * while it is selected.
 */
import { getItemTypeById, runeBaseOf } from "../common/itemIds";
import { getNameById } from "../common/items";
import { rankFacts } from "../main/rankFacts";
import { type Content, ManualGiftAlertItemUI } from "./ui/ManualGiftAlertUI";

const RUNE = 7;

/** One of the things that a gift can turn into. */
export class ManualGiftItem extends ManualGiftAlertItemUI {
  override setData(content: Content | null): void {
    super.setData(content);
    // A cell without content has nothing to take apart.
    if (!content) return;
    const [id, count] = content;
    this.item.dataSource = [id, count, 0, null];
    this.rankImg.visible = rankFacts.isPushedBy(id);
    // A rune's id is its base id plus its level, so an id 5 above the base reads "Lv.5".
    if (getItemTypeById(id) === RUNE) this.item._nameTxt.text = `${getNameById(id)} Lv.${id - runeBaseOf(id)}`;
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.item.frameImg.visible = on;
  }
}
