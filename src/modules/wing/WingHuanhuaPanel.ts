/*
 * The look panel of growth lines, run by the wing's controller.
 */
import { LineLookPanel } from "../growthLine/LineLookPanel";
import { WingCtrl } from "./WingCtrl";

export class WingHuanhuaPanel extends LineLookPanel {
  protected get ctrl(): WingCtrl {
    return WingCtrl.instance;
  }
}
