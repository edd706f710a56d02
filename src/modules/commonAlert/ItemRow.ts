import type { ItemRecord } from "../player/messages";
import { ItemRowUI } from "./ui/ItemRowUI";

const STEP = 120;
const GAP = 20;
const MOST = 4;

/** Items side by side under a title; more than four are drawn sideways. */
export abstract class ItemRow extends ItemRowUI {
  /** The width of more items than fit. */
  protected readonly room: number = 511;

  protected override initialize(): void {
    super.initialize();
    this.sureBtn.on("click", this, this.close);
  }

  protected show(items: readonly ItemRecord[], title?: string): void {
    this.list.width = items.length > MOST ? this.room : items.length * STEP - GAP;
    this.list.array = items;
    this.list.scrollTo(0);
    if (title !== undefined) this.titleTxt.text = title;
    this.wellImg.top = this.tipsText.text ? 142 : 104;
    this.wellImg.bottom = this.sureBtn.visible ? 110 : 32;
  }
}
