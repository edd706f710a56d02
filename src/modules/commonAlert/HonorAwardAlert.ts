import type { AlertParams } from "./openAlert";
import { HonorAwardAlertUI } from "./ui/HonorAwardAlertUI";

/** What all grades of the ladder bring each day; the player's own stands at the top. */
export class HonorAwardAlert extends HonorAwardAlertUI {
  protected override setOpenParam(param: AlertParams[900820] | null): void {
    if (!param) return;
    const [rows, own = 0] = param;
    this.list.array = rows;
    this.list.scrollTo(own);
  }
}
