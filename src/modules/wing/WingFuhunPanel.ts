/*
 * The soul panel of growth lines, run by the wing's controller.
 */
import { LineSoulPanel } from "../growthLine/LineSoulPanel";
import { WingCtrl } from "./WingCtrl";

export class WingFuhunPanel extends LineSoulPanel {
  protected get ctrl(): WingCtrl {
    return WingCtrl.instance;
  }
}
