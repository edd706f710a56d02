import { BaseItem } from "../item/BaseItem";
import { ItemBanner } from "./ItemBanner";
import type { AlertParams } from "./openAlert";

/** What the furnace has made of equipment. The game goes on below. */
export class SmeltSuccessAlert extends ItemBanner {
  protected readonly grid = {
    gap: [16, 18],
    mostRows: 3,
    scrolled: 350,
    title: "jiesuan/font_ronglianchengong.png",
  } as const;

  protected override initialize(): void {
    super.initialize();
    this.isModal = false;
    // There is no room for names between the rows.
    this.list.cell = BaseItem;
    this.autoCloseTime = 3;
  }

  protected override setOpenParam(items: AlertParams[900807] | null): void {
    if (items) this.show(items);
  }
}
