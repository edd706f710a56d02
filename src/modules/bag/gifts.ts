import { getItemSubTypeById, getItemTypeById } from "../common/itemIds";
import { DataCfg } from "../config/DataCfg";
import { ItemMaterialCfg } from "../config/itemTables";

const GIFT = 3;
const CHOSEN_CONTENT = 18;

/** Whether the player chooses what a gift gives. */
export const checkIsManualGift = (itemId: number): boolean =>
  getItemTypeById(itemId) === GIFT && getItemSubTypeById(itemId) === CHOSEN_CONTENT;

/** What lies in an item that can be opened. */
export const contentOf = (itemId: number): (readonly [itemId: number, count: number])[] =>
  (ItemMaterialCfg.instance.getItemCfgById(itemId)?.packages ?? []).flatMap(
    (id) => DataCfg.getCfgById("package", id)?.rewards ?? [],
  );
