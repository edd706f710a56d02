/*
 * Gives the inherited soul panel the fashion controller and changes nothing else.
 */
import { LineSoulPanel } from "../growthLine/LineSoulPanel";
import { FashionCtrl } from "./FashionCtrl";

export class FashionFuHunPanel extends LineSoulPanel {
  protected get ctrl(): FashionCtrl {
    return FashionCtrl.instance;
  }
}
