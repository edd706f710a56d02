import type { ItemRecord } from "../player/messages";
import { KunLunDropsAlertUI } from "./ui/KunLunDropsAlertUI";

/** What the party has given so far. */
export class KunLunDropsAlert extends KunLunDropsAlertUI {
  protected override setOpenParam(items: readonly ItemRecord[] | null): void {
    this.list.array = items ?? [];
    this.emptyTxt.visible = !items?.length;
  }
}
