import type { Image } from "../../engine/ui/Image";
import { openBagItemTip } from "../bag/BagUtil";
import { formatItemData, getIconById } from "../common/items";

/** A ticket with its small picture; a tap tells what it is. */
export function showTicket(icon: Image, id: number): void {
  icon.skin = getIconById(id, true);
  icon.offAll("click");
  icon.on("click", icon, () => {
    const [item] = formatItemData([[id, 1]]);
    if (item) openBagItemTip(item);
  });
}
