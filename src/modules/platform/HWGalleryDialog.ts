/*
 * Offers a reward for having the game on the desktop, in a layout borrowed from QQGalleryDialogUI.
 * On opening it asks the host whether the game is there already; goBtn then either claims the
 * reward or first adds the game.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MainCtrl } from "../main/MainCtrl";
import { showAwards } from "./showAwards";
import { QQGalleryDialogUI } from "./ui/QQGalleryDialogUI";

const DESKTOP = 5100;

/** A reward for the game's place on the desktop, where the host tells of it. */
export class HWGalleryDialog extends QQGalleryDialogUI {
  private isThere = false;

  protected override initialize(): void {
    super.initialize();
    this.bgClick.on("click", this, () => this.close());
    this.goBtn.on("click", this, this.go);
  }

  protected override addListeners(): void {
    super.addListeners();
    // The dialog closes on the reward event, not on the click, so it stays open until the event
    // comes.
    this.addAutoListener(GlobalData.dispatcher, "ON_ACTIVITY_DAILYREWARD", this, () => this.close());
  }

  override onOpened(): void {
    super.onOpened();
    // Reset at each opening because the host answers through a callback; until then, or without an
    // sdk, the dialog offers to add.
    this.isThere = false;
    this.goBtn.label = "添加桌面";
    PlatParams.sdk?.isAddWindow((isThere) => {
      this.isThere = isThere;
      this.goBtn.label = isThere ? "可领取" : "添加桌面";
    });
    showAwards(this.items, DESKTOP);
  }

  private go(): void {
    const main = MainCtrl.instance;
    if (this.isThere) {
      main.getActionLoginReward(DESKTOP);
      return;
    }
    PlatParams.addWindow(() => {
      // Checked only once the host calls back, so that the claim rests on the state at that
      // moment.
      const waits = FuncOpenModel.instance.getFuncIsOpen(DESKTOP) && main.checkHasLoginReward(DESKTOP);
      if (waits) main.getActionLoginReward(DESKTOP);
    });
  }
}
