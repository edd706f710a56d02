import { SceneUtil } from "../../game/scene/SceneUtil";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { getItemTipModelInfo } from "../item/ItemUtil";
import type { TipModel } from "../item/tipModels";

const ACTIVATION = 517;
const ACTIVATION_TIP = 252;
const STORY_WINDOW = 332;

/** The main screen shows at its next entry what couldn't be shown at once. */
export const parkedActivations: TipModel[] = [];

/** Offers to activate what an item unlocks, if it unlocks anything. True when the player sees the offer now. */
export function offerActivation(itemId: number): boolean {
  const model = getItemTipModelInfo([itemId, 1, 0, null]);
  const isOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
  // What is there already only gets stars by it, and what isn't open yet can't be activated.
  if (!model || model.isActive || !isOpen(model.type)) return false;
  const windows = WindowManager.instance;
  const isGoodMoment = isOpen(ACTIVATION) && SceneUtil.isCommonScene && !windows.isOpened(STORY_WINDOW);
  if (isGoodMoment) windows.openDialog(ACTIVATION_TIP, model);
  else parkedActivations.push(model);
  return isGoodMoment;
}
