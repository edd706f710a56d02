/*
 * Sends a suggestion of one of four kinds to FeedBackCtrl and offers a way to customer service.
 * The type buttons lead to choose, which keeps the category that send passes on with the text. The
 * service button has two paths: a click on other mini-game hosts, and the host's own touch event
 * on Douyin, which is registered and removed together with the listeners.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { miniGameHost, type PagePoint } from "../../base/platform/MiniGameHost";
import { PlatParams } from "../../base/platform/PlatParams";
import { Platform } from "../../engine/platform/Platform";
import { FeedBackCtrl } from "../feed_back/FeedBackCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { isLiftedOn, sendsReminders } from "./hostTouch";
import { IdeaDialogUI } from "./ui/IdeaDialogUI";

/**
 * Count from 1 as the nodes do, while the category counts from 0: a tap on type3 chooses 2 and
 * marks typeImg3.
 */
const TYPES = [1, 2, 3, 4] as const;
const BUTTON_SIZE = [190, 56] as const;

/** A word to the makers of the game. */
export class IdeaDialog extends IdeaDialogUI {
  private category = 0;

  protected override initialize(): void {
    super.initialize();
    this.serverBtn.visible = sendsReminders();
    // Without the service button beside it, the send button moves to the middle.
    if (!this.serverBtn.visible) this.upBtn.x = (this.width - this.upBtn.width) / 2;
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const type of TYPES) this.addAutoListener(this[`type${type}`], "click", this, this.choose, [type - 1]);
    this.addAutoListener(this.upBtn, "click", this, this.send);
    this.addAutoListener(this.serverBtn, "click", this, this.openService);
    if (Platform.isDouyin) miniGameHost.onTouchEnd?.(this.onTouchEnd);
  }

  protected override removeListeners(): void {
    // The host's event isn't an auto listener, so it has to be taken off by hand.
    if (Platform.isDouyin) miniGameHost.offTouchEnd?.(this.onTouchEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.ideaTxt.text = "";
    this.choose(0);
  }

  private choose(category: number): void {
    this.category = category;
    for (const type of TYPES) {
      this[`typeImg${type}`].skin = `common/icon_dl_gou${type - 1 === category ? "" : "01"}.png`;
    }
  }

  private send(): void {
    FeedBackCtrl.instance.sendSuggestion(this.category, this.ideaTxt.text);
    this.ideaTxt.text = "";
    SystemNoticeManager.instance.addNotice("已提交，感谢您的建议");
  }

  /** Douyin opens its service only within the touch itself. */
  private openService(): void {
    if (DeviceInfoManager.isOnMinigame() && !Platform.isDouyin) PlatParams.sdk?.openCustomerServiceChat();
  }

  /**
   * An arrow field, so that on and off get the same function and this stays bound.
   */
  private readonly onTouchEnd = (point: PagePoint): void => {
    const isMeant = this.serverBtn.visible && isLiftedOn(this.serverBtn, point, ...BUTTON_SIZE);
    if (isMeant) PlatParams.sdk?.openCustomerServiceChat();
  };
}
