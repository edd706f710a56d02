/*
 * Binds the shared wheel controller to the soaring wheel's messages and model, and registers its
 * red point.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { soaring } from "./messages";
import { RotaryCtrl } from "./RotaryCtrl";
import { RotaryTableSoaringModel } from "./RotaryTableSoaringModel";

export class RotaryTableSoaringCtrl extends RotaryCtrl {
  static get instance(): RotaryTableSoaringCtrl {
    return BaseCtrl.single(RotaryTableSoaringCtrl);
  }

  protected readonly messages = soaring;

  protected get model(): RotaryTableSoaringModel {
    return RotaryTableSoaringModel.instance;
  }

  override setup(): void {
    super.setup();
    // This key must be the one the model uses, or the mark set there would not belong to this
    // function.
    RedPointCtrl.instance.registeOneFuncId("soaringTableRP", 195);
  }
}
