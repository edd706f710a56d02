/*
 * Binds the shared soul panel to the immortals line through its controller.
 */
import { LineSoulPanel } from "../growthLine/LineSoulPanel";
import { ImmortalsCtrl } from "./ImmortalsCtrl";

export class ImmortalFuhunPanel extends LineSoulPanel {
  protected get ctrl(): ImmortalsCtrl {
    return ImmortalsCtrl.instance;
  }
}
