/*
 * Binds the shared level panel of growth lines to TianZhuCtrl.
 */
import { LineLevelPanel } from "../growthLine/LineLevelPanel";
import { TianZhuCtrl } from "./TianZhuCtrl";

export class TianZhuShengJiPanel extends LineLevelPanel {
  protected get ctrl(): TianZhuCtrl {
    return TianZhuCtrl.instance;
  }
}
