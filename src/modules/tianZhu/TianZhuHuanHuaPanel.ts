/*
 * Binds the shared look panel of growth lines to TianZhuCtrl.
 */
import { LineLookPanel } from "../growthLine/LineLookPanel";
import { TianZhuCtrl } from "./TianZhuCtrl";

export class TianZhuHuanHuaPanel extends LineLookPanel {
  protected get ctrl(): TianZhuCtrl {
    return TianZhuCtrl.instance;
  }
}
