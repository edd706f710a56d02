/*
 * Binds the shared look panel to the immortals line through its controller.
 */
import { LineLookPanel } from "../growthLine/LineLookPanel";
import { ImmortalsCtrl } from "./ImmortalsCtrl";

export class ImmortalHuanhuaPanel extends LineLookPanel {
  protected get ctrl(): ImmortalsCtrl {
    return ImmortalsCtrl.instance;
  }
}
