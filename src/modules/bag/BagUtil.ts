import { getItemTypeById, getPartById } from "../common/itemIds";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";

const EQUIPMENT = 5;
const BEAST_GEAR = 8;

const ITEM_TIP = 1210;
const EQUIP_TIP = 900802;
const EQUIP_COMPARISON = 900803;
const BEAST_TIP = 900804;

/** Opens the tip that fits an item; a piece of equipment is compared with what the player wears in its place. */
export function openBagItemTip(item: ItemRecord): void {
  WindowManager.instance.openDialog(tipOf(item), item);
}

function tipOf([id, , uid]: ItemRecord): number {
  switch (getItemTypeById(id)) {
    case EQUIPMENT: {
      const worn = PlayerModel.instance.getEquipByPart(getPartById(id));
      return worn && worn[2] !== uid ? EQUIP_COMPARISON : EQUIP_TIP;
    }
    case BEAST_GEAR:
      return BEAST_TIP;
    default:
      return ITEM_TIP;
  }
}
