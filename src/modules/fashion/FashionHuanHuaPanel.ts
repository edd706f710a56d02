/*
 * Points the inherited look panel at the fashion controller, its one difference.
 */
import { LineLookPanel } from "../growthLine/LineLookPanel";
import { FashionCtrl } from "./FashionCtrl";

export class FashionHuanHuaPanel extends LineLookPanel {
  protected get ctrl(): FashionCtrl {
    return FashionCtrl.instance;
  }
}
