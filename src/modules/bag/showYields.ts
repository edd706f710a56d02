import { WindowManager } from "../core/WindowManager";
import { BagModel } from "./BagModel";

const FURNACE_ROSE = 900806;

/** Shows what the furnace has brought, and its new level if it has risen. */
export function showYields(): void {
  const bag = BagModel.instance;
  bag.oneKeySmelt = false;
  bag.showGetAlert();
  const rise = bag.takeFurnaceRise();
  if (rise) WindowManager.instance.openDialog(FURNACE_ROSE, rise);
}
