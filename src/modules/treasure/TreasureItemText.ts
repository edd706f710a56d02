/*
 * Writes a find as a line of HTML, with the item's name and count in the item's colour. The
 * finder's name is skipped, since the line addresses the player as "you".
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getNameById } from "../common/items";
import type { Find } from "./messages";
import { TreasureItemTextUI } from "./ui/TreasureItemTextUI";

/** One thing that the player has found himself. */
export class TreasureItemText extends TreasureItemTextUI {
  override setData(find: Find | null): void {
    super.setData(find);
    if (!find) return;
    const [, itemId, count] = find;
    const what = formatHtmlStrByColor(getColorById(itemId), `${getNameById(itemId)}×${count}`);
    this.findTxt.innerHTML = formatHtmlStrByColor("#b8bfc9", "你获得了") + what;
  }
}
