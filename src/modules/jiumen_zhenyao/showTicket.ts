import type { Image } from "../../engine/ui/Image";
import { openBagItemTip } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";

/** A ticket with its small picture; a tap tells what it is. */
export function showTicket(icon: Image, id: number): void {
  icon.skin = `resources/icon/item/${DataCfg.getCfgById("item_material", id)?.icon ?? 0}_s.png`;
  icon.offAll("click");
  icon.on("click", icon, () => {
    const [item] = formatItemData([[id, 1]]);
    if (item) openBagItemTip(item);
  });
}
