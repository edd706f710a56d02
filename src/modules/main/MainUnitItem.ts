import { MainUnitItemUI } from "./ui/MainUnitItemUI";

/** Somebody who fights beside the player, or a free place for him. */
export class MainUnitItem extends MainUnitItemUI {
  override setData(head: string | null): void {
    super.setData(head);
    this.imgHead.skin = head ?? "";
    this.btnAdd.visible = !head;
  }
}
