/*
 * Draws one of the outer souls from values that the panel passes in; its pictures ignore the mouse
 * so that they don't cover the button on which the panel listens.
 */
import { GodSoulSlotUI } from "../ui/GodSoulSlotUI";

/** One of the souls around the origin of a skin. */
export class GodSoulSlot extends GodSoulSlotUI {
  protected override initialize(): void {
    super.initialize();
    for (const node of [this.icon, this.stars, this.stateImg]) node.mouseEnabled = false;
  }

  show(slot: number, level: number, isLocked: boolean, hasNews: boolean): void {
    this.icon.skin = `tongling/icon_tongling_shuxing${slot}.png`;
    this.icon.gray = level === 0;
    this.stars.show(level);
    this.stateImg.visible = isLocked;
    this.dot.visible = hasNews;
  }
}
