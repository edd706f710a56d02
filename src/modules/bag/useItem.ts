import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { BagCtrl } from "./BagCtrl";
import { checkIsManualGift } from "./gifts";

const CHOOSE_CONTENT = 138;

/** Uses some of a stack in the way of its kind; of some gifts the player chooses the content. */
export function useItem(record: ItemRecord, count: number): void {
  const [id, , uid] = record;
  const ownUse = BagCtrl.instance.ownUses.get(id);
  if (checkIsManualGift(id)) WindowManager.instance.openDialog(CHOOSE_CONTENT, [record, count]);
  else if (ownUse) ownUse(id, count);
  else BagCtrl.instance.useBagItemByIdUid(id, uid, count);
}
