import { BagModel } from "../bag/BagModel";
import { openBagItemTip, openLackPropAlert } from "../bag/BagUtil";
import { STAMINA_PILL } from "../bossDungeon/bossItems";
import { getBagIdById } from "../common/items";

/** A setting that the server keeps: with no strength left for the holy domain the role takes a pill by itself. */
export const TAKES_PILLS = 912;

/** Shows the player a pill that he has, or where to get one. */
export function offerPill(): void {
  const held = BagModel.instance.getItemsByBagId(getBagIdById(STAMINA_PILL))?.find(([id]) => id === STAMINA_PILL);
  if (held) openBagItemTip(held);
  else openLackPropAlert(STAMINA_PILL, 1);
}
