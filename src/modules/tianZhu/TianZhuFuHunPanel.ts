/*
 * Binds the shared soul panel of growth lines to TianZhuCtrl.
 */
import { LineSoulPanel } from "../growthLine/LineSoulPanel";
import { TianZhuCtrl } from "./TianZhuCtrl";

export class TianZhuFuHunPanel extends LineSoulPanel {
  protected get ctrl(): TianZhuCtrl {
    return TianZhuCtrl.instance;
  }
}
