import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { Stage } from "../../engine/stage/Stage";
import { Box } from "../../engine/ui/Box";
import type { Component } from "../../engine/ui/Component";
import { Dialog } from "../../engine/ui/Dialog";
import { DialogManager } from "../../engine/ui/DialogManager";
import { BaseDialog } from "./BaseDialog";

const MASK_ALPHA = 0.8;

/** The game's dialogs: no transitions, a dark mask, and dialogs that a tap outside does not close. */
export class CustomDialogManager extends DialogManager {
  private lockLayer: Box | null = null;

  constructor() {
    super();
    this.maskAlpha = MASK_ALPHA;
    // The view's size is worked out first, then "RESIZE_UI" tells of it.
    Stage.instance.off("resize", this, this.resized);
    GlobalData.dispatcher.on("RESIZE_UI", this, this.resized);
    Dialog.manager = this;
  }

  set defaultAlpha(alpha: number) {
    this.maskAlpha = alpha;
    this.drawMask();
  }

  resetAlpha(): void {
    this.defaultAlpha = MASK_ALPHA;
  }

  /** Shows a view in the middle of a layer that takes all taps. */
  setLockView(view: Component | null): void {
    this.lockLayer ??= new Box();
    const layer = this.lockLayer;
    layer.mouseEnabled = true;
    layer.size(this.room.width, this.room.height);
    layer.removeChildren();
    if (!view) return;
    view.centerX = view.centerY = 0;
    layer.addChild(view);
  }

  protected override get room(): { readonly width: number; readonly height: number } {
    return { width: CommonConfig.viewWidth, height: CommonConfig.viewHeight };
  }

  protected override maskTapped(): void {
    const top = this.getChildAt(this.numChildren - 1);
    if (top instanceof BaseDialog && !top.closeOnSide) return;
    if (top instanceof Dialog) top.close("side");
  }

  /** Halves whole pixels downwards, so that a wide dialog reaches over the left edge rather than the right. */
  protected override center(dialog: Dialog): void {
    const { width, height } = this.room;
    const place = (room: number, size: number, pivot: number): number => Math.round(((room - size) >> 1) + pivot);
    dialog.pos(place(width, dialog.width, dialog.pivotX), place(height, dialog.height, dialog.pivotY));
  }

  protected override drawMask(): void {
    super.drawMask();
    const above = this.maskLayer.parent === this && this.getChildAt(this.getChildIndex(this.maskLayer) + 1);
    if (above instanceof BaseDialog && !above.showMask) this.maskLayer.alpha = 0;
    const { width, height } = this.room;
    (this.lockLayer as Sprite | null)?.size(width, height);
  }
}
