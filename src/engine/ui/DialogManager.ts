import type { Node } from "../display/Node";
import { Sprite } from "../display/Sprite";
import { Stage } from "../stage/Stage";
import { Dialog } from "./Dialog";

/** Shows dialogs in their order, with one mask right under the topmost that keeps taps for itself. */
export class DialogManager extends Sprite {
  maskAlpha = 0.5;
  maskColor = "#000000";
  protected readonly maskLayer = new Sprite();
  private readonly modal = new Set<Dialog>();

  constructor() {
    super();
    this.mouseThrough = true;
    this.maskLayer.name = "maskLayer";
    this.maskLayer.on("click", this, this.maskTapped);
    Stage.instance.on("resize", this, this.resized);
  }

  open(dialog: Dialog, modal = true, closeOther = false, _showEffect = true): void {
    if (closeOther) this.closeAll(dialog);
    if (modal) this.modal.add(dialog);
    else this.modal.delete(dialog);
    this.addChild(dialog);
    if (dialog.popupCenter) this.center(dialog);
    this.placeMask();
    tell(dialog, () => dialog.onOpened());
  }

  close(dialog: Dialog, type?: string): void {
    if (dialog.parent !== this) return;
    dialog.removeSelf();
    tell(dialog, () => dialog.onClosed(type));
  }

  /** However a dialog goes, also by its end: the mask must not stay behind and keep all taps. */
  override removeChildAt(index: number): Node | null {
    const node = super.removeChildAt(index);
    if (node instanceof Dialog) {
      this.modal.delete(node);
      this.placeMask();
    }
    return node;
  }

  closeAll(but: Dialog | null = null): void {
    for (const dialog of this.dialogs) if (dialog !== but) this.close(dialog);
  }

  /** From the lowest to the topmost. */
  get dialogs(): Dialog[] {
    return (this._childs ?? []).filter((child): child is Dialog => child instanceof Dialog);
  }

  protected override onDestroy(): void {
    Stage.instance.off("resize", this, this.resized);
  }

  protected maskTapped(): void {
    this.dialogs.at(-1)?.close("side");
  }

  protected center(dialog: Dialog): void {
    const { width, height } = this.room;
    dialog.pos(
      Math.round((width - dialog.width) / 2 + dialog.pivotX),
      Math.round((height - dialog.height) / 2 + dialog.pivotY),
    );
  }

  /** The screen that dialogs stand in. */
  protected get room(): { readonly width: number; readonly height: number } {
    return Stage.instance;
  }

  protected resized(): void {
    this.drawMask();
    for (const dialog of this.dialogs.reverse()) if (dialog.popupCenter) this.center(dialog);
  }

  protected drawMask(): void {
    const { width, height } = this.room;
    this.maskLayer.size(width, height);
    this.maskLayer.graphics.clear();
    this.maskLayer.graphics.drawRect(0, 0, width, height, this.maskColor);
    this.maskLayer.alpha = this.maskAlpha;
  }

  private placeMask(): void {
    const top = this.dialogs.filter((dialog) => this.modal.has(dialog)).at(-1);
    this.maskLayer.removeSelf();
    if (!top) return;
    this.maskLayer.zOrder = top.zOrder;
    this.addChildAt(this.maskLayer, this.getChildIndex(top));
    this.drawMask();
  }
}

/** A dialog that fails must not keep the others from opening and closing. */
function tell(dialog: Dialog, call: () => void): void {
  try {
    call();
  } catch (error) {
    console.error("dialog:", dialog.constructor.name, error);
  }
}
