/*
 * Puts a model part in front of the middle parts of the inherited tip. The model has to be filled
 * first, because the inherited setOpenParam ends by calling show, which is overridden here.
 */
import type { Sprite } from "../../engine/display/Sprite";
import type { ItemRecord } from "../player/messages";
import { TipCompModelShow } from "./comp/TipCompModelShow";
import { ItemTipMat } from "./ItemTipMat";

/** The tip of an item that unlocks an appearance, which it shows. */
export class ItemTipMatBig extends ItemTipMat {
  private readonly model = TipCompModelShow.create();

  protected override setOpenParam(record: ItemRecord | null): void {
    // Null hides the model, though the inherited method then returns early.
    this.model.setData(record);
    super.setOpenParam(record);
  }

  protected override show(top: Sprite, middle: readonly Sprite[], bottom: readonly Sprite[]): void {
    super.show(top, [this.model, ...middle], bottom);
  }

  protected override onDestroy(): void {
    this.model.destroy();
    super.onDestroy();
  }
}
