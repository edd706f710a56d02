import { GlobalData } from "../../base/GlobalData";
import { Sprite } from "../../engine/display/Sprite";
import type { Component } from "../../engine/ui/Component";
import { Dialog } from "../../engine/ui/Dialog";
import { LayerManager } from "../layer/LayerManager";
import { viewParts } from "./viewParts";
import { WindowManager } from "./WindowManager";

const CLICK_COOL_DOWN_MS = 1000;

/** The base of every popup. */
export class BaseDialog extends viewParts(Dialog) {
  /** The window that the dialog is, set by the window manager. */
  dialogId = 0;
  /** Keeps taps from what lies below. */
  isModal = true;
  /** When false, the mask below is there but can't be seen. */
  showMask = true;
  /** A tap outside closes the dialog. */
  closeOnSide = true;
  /** Taps outside do nothing during the first second. */
  clickCD = false;
  /** Seconds after which the dialog closes itself; 0 for never. */
  autoCloseTime = 0;
  showAutoReward = true;
  bgImg: Component | null = null;
  closeBtn: Component | null = null;
  private clickLayer: Sprite | null = null;
  /** The value that the cool-down holds back. */
  private closesOnSide: boolean | null = null;

  protected override initialize(): void {
    super.initialize();
    this.closeBtn?.on("click", this, this.close);
    this.findGuideComp(this);
  }

  /** The dialog manager has shown the dialog. */
  override onOpened(): void {
    super.onOpened();
    LayerManager.instance.dialogManager.resetAlpha();
    if (this.clickCD && this.closeOnSide) {
      this.closesOnSide = true;
      this.closeOnSide = false;
      this.timerOnce(CLICK_COOL_DOWN_MS, this, this.endCoolDown);
    }
    if (this.autoCloseTime > 0) this.timerOnce(this.autoCloseTime * 1000, this, this.closeByTime);
    GlobalData.dispatcher.event("PANEL_OPENED", this.dialogId);
    if (this.showAutoReward) this.checkShowViewCompnent();
    this.addClickLayer();
  }

  /** One that closes before it has been shown stays away. */
  override close(type?: string, showEffect = false): void {
    const isShown = this.isPopup;
    super.close(type, showEffect);
    if (!isShown && this.isWindow) WindowManager.instance.close(this.dialogId, null, true);
  }

  /** Runs after the dialog has been removed, however it was closed. */
  override onClosed(type?: string): void {
    this.clearTimer(this, this.closeByTime);
    this.clearTimer(this, this.endCoolDown);
    this.endCoolDown();
    super.onClosed(type);
    if (this.isWindow) WindowManager.instance.close(this.dialogId, null, true);
  }

  protected override get windowId(): number {
    return this.dialogId;
  }

  protected override get isWindow(): boolean {
    return this.dialogId > 0 && WindowManager.instance.getDialogById(this.dialogId) === this;
  }

  protected override openedOnStage(): void {
    // The dialog manager calls `onOpened`.
  }

  protected override onDestroy(): void {
    this.bgImg = null;
    super.onDestroy();
  }

  private closeByTime(): void {
    this.close();
  }

  private endCoolDown(): void {
    if (this.closesOnSide === null) return;
    this.closeOnSide = this.closesOnSide;
    this.closesOnSide = null;
    if (this.displayedInStage) this.addClickLayer();
  }

  /** Catches taps around the dialog, below all of its content. */
  private addClickLayer(): void {
    if (!this.closeOnSide || this.width <= 0 || this.height <= 0 || this.clickLayer) return;
    const layer = new Sprite();
    layer.name = "clickLayer";
    layer.hitArea = { contains: (x, y) => x < 0 || y < 0 || x >= this.width || y >= this.height };
    layer.on("click", this, this.sideTapped);
    this.addChildAt(layer, 0);
    this.clickLayer = layer;
  }

  private sideTapped(): void {
    if (this.closeOnSide) this.close("side");
  }
}
