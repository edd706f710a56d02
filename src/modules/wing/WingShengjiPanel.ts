/*
 * The level panel of growth lines, run by the wing's controller.
 */
import { LineLevelPanel } from "../growthLine/LineLevelPanel";
import { WingCtrl } from "./WingCtrl";

export class WingShengjiPanel extends LineLevelPanel {
  protected get ctrl(): WingCtrl {
    return WingCtrl.instance;
  }
}
