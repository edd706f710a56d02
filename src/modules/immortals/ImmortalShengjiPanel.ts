/*
 * Binds the shared level panel to the immortals line through its controller.
 */
import { LineLevelPanel } from "../growthLine/LineLevelPanel";
import { ImmortalsCtrl } from "./ImmortalsCtrl";

export class ImmortalShengjiPanel extends LineLevelPanel {
  protected get ctrl(): ImmortalsCtrl {
    return ImmortalsCtrl.instance;
  }
}
