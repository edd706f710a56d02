import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { actionPreviewModel } from "../preview/actionPreviewModel";

export const FIRST_PAY = 51;

const hasWindow = (funcId: number): boolean =>
  GlobalData.getWindowConfigByFuncId(funcId) !== null ||
  (ActionOpenCfg.instance.getCfgById(funcId)?.templateId ?? 0) > 0;

const withGroup = (funcId: number): number[] => [funcId, ...(ActionOpenCfg.instance.getCfgById(funcId)?.group ?? [])];

/** Whether the main screen offers a function: it shows, and there is a window to open in its group, or in theirs. */
export const isOffered = (funcId: number): boolean =>
  FuncOpenModel.instance.getFuncNeedShow(funcId) && withGroup(funcId).flatMap(withGroup).some(hasWindow);

/** New functions, and what they bring, fly to their button. */
export function setFlyTarget(button: Sprite, keys: readonly number[]): void {
  if (!button.displayedInStage) return;
  const middle = button.localToGlobal({ x: button.width / 2, y: button.height / 2 });
  for (const key of keys) actionPreviewModel.instance._posSprite.set(key, middle);
}
