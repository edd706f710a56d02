import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import { View } from "../../engine/ui/Box";
import type { Component } from "../../engine/ui/Component";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { viewParts } from "./viewParts";
import { WindowManager } from "./WindowManager";

/** The base of full-screen and main-screen panels, of views inside other views and of list rows. */
export class BaseView extends viewParts(View) {
  /** The screen layer that the view opens in. */
  layer = 4;
  /** Closed when a panel opens that closes the others. */
  closeByOthers = true;
  needOpenOrCloseAnim = true;
  /** The window that this view is, set by the window manager. */
  panelId = 0;
  closeBtn: Component | null = null;
  backBtn: Component | null = null;
  titleTxt: Text | null = null;

  protected override initialize(): void {
    super.initialize();
    const title = this.titleTxt;
    if (title) {
      title.color = "#fbe6b4";
      title.fontSize = 28;
      title.pos(108, 56);
      title.width = 513;
      title.align = "center";
    }
    const button = this.closeBtn;
    if (button) {
      if (this.width === 720 && this.height === 1280) button.pos(660, 49);
      button.on("click", this, this.closeTapped);
    }
    this.findGuideComp(this);
  }

  close(): void {
    BaseView.prototype.closeByOtherPanel.call(this);
  }

  /** Another panel of the bottom tab bar takes this one's place. */
  closeByOtherPanel(): void {
    this.removeSelf();
    if (this.isWindow) WindowManager.instance.close(this.panelId, null, true);
  }

  protected override onDestroy(): void {
    this.closeBtn = null;
    this.backBtn = null;
    this.titleTxt = null;
    super.onDestroy();
  }

  protected override openedOnStage(): void {
    super.openedOnStage();
    this.checkShowViewCompnent();
  }

  protected override get windowId(): number {
    return this.panelId;
  }

  protected override get isWindow(): boolean {
    return this.panelId > 0 && WindowManager.instance.getPanelById(this.panelId) === this;
  }

  private closeTapped(): void {
    if (BottomTabCtrl.instance.isShowing(this.panelId)) GlobalData.dispatcher.event("ViewTopCloseButtonClick");
    else this.close();
  }
}
