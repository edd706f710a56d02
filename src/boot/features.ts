import type { BaseCtrl } from "../modules/common/BaseCtrl";
import type { WindowRow } from "../modules/core/WindowConfig";
import { FuncOpenCtrl } from "../modules/funcOpen/FuncOpenCtrl";
import { GuideCtrl } from "../modules/guide/GuideCtrl";
import { guideWindows } from "../modules/guide/windows";
import { RedPointCtrl } from "../modules/redPoint/RedPointCtrl";

/** Every feature of the game, a line each: first its controller, in the order of their set-up, then its windows. */
export const controllers: readonly (() => BaseCtrl)[] = [
  () => RedPointCtrl.instance,
  () => FuncOpenCtrl.instance,
  () => GuideCtrl.instance,
];

export const windows: readonly (readonly WindowRow[])[] = [guideWindows];
