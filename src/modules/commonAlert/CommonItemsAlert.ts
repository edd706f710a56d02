import { contentOf } from "../bag/gifts";
import { getItemTypeById } from "../common/itemIds";
import { getItemCfgById } from "../common/items";
import type { ItemRecord } from "../player/messages";
import { ItemRow } from "./ItemRow";
import type { AlertParams } from "./openAlert";

const GIFT = 3;

/** What the player has gained; gift packs show what is inside. */
export class CommonItemsAlert extends ItemRow {
  protected override setOpenParam(param: AlertParams[900827] | null): void {
    if (!param) return;
    const [items, title, keepsPacks = false] = param;
    this.show(
      items.flatMap(([id, count]): ItemRecord[] =>
        keepsPacks || getItemTypeById(id) !== GIFT ? [[id, count, 0, null]] : inside(id, count),
      ),
      title,
    );
  }
}

/** A pack with something unknown inside, or nothing, stands for the rest of its content. */
function inside(packId: number, count: number): ItemRecord[] {
  const content = contentOf(packId);
  const unknown = content.findIndex(([id]) => !getItemCfgById(id));
  const known = unknown < 0 ? content : content.slice(0, unknown);
  const shown = known.map(([id, each]): ItemRecord => [id, each, 0, null]);
  return unknown < 0 && shown.length > 0 ? shown : [...shown, [packId, count, 0, null]];
}
