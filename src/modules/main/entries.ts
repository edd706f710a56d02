import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { actionPreviewModel } from "../preview/actionPreviewModel";

export const FIRST_PAY = 51;

const leadsSomewhere = (funcId: number): boolean =>
  GlobalData.getWindowConfigByFuncId(funcId) !== null ||
  (ActionOpenCfg.instance.getCfgById(funcId)?.templateId ?? 0) > 0;

/** Whether the main screen offers a function: it shows, and it or one of its group has a window to open. */
export function isOffered(funcId: number): boolean {
  const group = ActionOpenCfg.instance.getCfgById(funcId)?.group ?? [];
  return FuncOpenModel.instance.getFuncNeedShow(funcId) && [funcId, ...group].some(leadsSomewhere);
}

/** New functions, and what they bring, fly to their button. */
export function setFlyTarget(button: Sprite, keys: readonly number[]): void {
  if (!button.displayedInStage) return;
  const middle = button.localToGlobal({ x: button.width / 2, y: button.height / 2 });
  for (const key of keys) actionPreviewModel.instance._posSprite.set(key, middle);
}
