import type { Ware } from "../store/wares";
import { FactionMallRenderUI } from "./ui/FactionMallRenderUI";

export const WARES_A_LINE = 3;

/** Up to three wares side by side; a tap on one leads to its purchase. */
export class FactionMallRender extends FactionMallRenderUI {
  override setData(wares: readonly Ware[] | null): void {
    super.setData(wares);
    for (const [i, cell] of [this.ware0, this.ware1, this.ware2].entries()) {
      const ware = wares?.[i];
      cell.visible = ware !== undefined;
      if (ware) cell.data = ware;
    }
  }
}
