/*
 * Runs the inherited level panel on the fashion line by handing it that controller.
 */
import { LineLevelPanel } from "../growthLine/LineLevelPanel";
import { FashionCtrl } from "./FashionCtrl";

export class FashionShengJiPanel extends LineLevelPanel {
  protected get ctrl(): FashionCtrl {
    return FashionCtrl.instance;
  }
}
