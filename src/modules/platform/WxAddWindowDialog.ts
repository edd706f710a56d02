/*
 * Rewards the player for opening the game from the desktop, with one class for two windows that
 * dialogId tells apart. The reward isn't claimed by a click but when the game comes back to the
 * foreground, after which the dialog closes.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { Platform } from "../../engine/platform/Platform";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MainCtrl } from "../main/MainCtrl";
import { showAwards } from "./showAwards";
import { WxAddWindowDialogUI } from "./ui/WxAddWindowDialogUI";

const BY_SHORTCUT = 28166;
const [MENU, SHORTCUT] = [5101, 5301];
const [NAME, ICON] = ["霁川游侠", "common/window.jpg"];

/** A reward for the game's place on the desktop: by the host's own menu, or by a shortcut that it offers. */
export class WxAddWindowDialog extends WxAddWindowDialogUI {
  /** The player has asked for the shortcut. */
  private isAsked = false;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
    this.goBtn.on("click", this, () => {
      // On other hosts the button does nothing.
      if (!Platform.isMeituan) return;
      this.isAsked = true;
      // The icon's path is made absolute against the cdn, or against the page when the cdn is
      // empty.
      PlatParams.sdk?.addWindow(NAME, new URL(ICON, PlatParams.cdn || globalThis.location?.href).href);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ON_GAMESHOW", this, this.comeBack);
  }

  override onOpened(): void {
    super.onOpened();
    // An earlier request must not count for a new opening.
    this.isAsked = false;
    this.img2.visible = this.goBtn.visible = this.dialogId === BY_SHORTCUT;
    showAwards(this.items, this.action);
  }

  private get action(): number {
    return this.dialogId === BY_SHORTCUT ? SHORTCUT : MENU;
  }

  private comeBack(): void {
    const waits =
      FuncOpenModel.instance.getFuncIsOpen(this.action) && MainCtrl.instance.checkHasLoginReward(this.action);
    // On Meituan a return counts only after the shortcut was asked for; elsewhere any return will
    // do while a reward waits.
    if (!waits || (Platform.isMeituan && !this.isAsked)) return;
    MainCtrl.instance.getActionLoginReward(this.action);
    this.close();
  }
}
