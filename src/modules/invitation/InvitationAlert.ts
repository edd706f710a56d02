/*
 * Lets the player share the game and claim the gift for it, with one button for both. The model's
 * state decides what the button says and does, and each update event redraws the window. A timer
 * refreshes the waiting time every second while the listeners are in place.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { fillSlots } from "../item/fillSlots";
import { ClaimState } from "../widgets/Claimable";
import { InvitationCtrl } from "./InvitationCtrl";
import { InvitationModel } from "./InvitationModel";
import { InvitationAlertUI } from "./ui/InvitationAlertUI";

const AWARDS = 902481;
const SECOND = 1000;

/** Shares the game, and claims the gift for it. */
export class InvitationAlert extends InvitationAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "INVITATION_UPDATE", this, this.show);
    this.addAutoListener(this.invitationBtn, "click", this, () => {
      // Read at the moment of the click, so the button follows the present state and not the one
      // last drawn.
      if (InvitationModel.instance.state === ClaimState.ready) InvitationCtrl.instance.DrawInviteGift();
      else InvitationCtrl.instance.share();
    });
    this.addAutoListener(this.awardsBtn, "click", this, () => {
      this.close();
      WindowManager.instance.open(AWARDS);
    });
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    // Undoes the loop begun in `addListeners`; without it the timer would go on after the
    // listeners are gone.
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const { gift, state, times, maxNum } = InvitationModel.instance;
    fillSlots([this.continueBase1, this.continueBase2, this.continueBase3], gift);
    // Shows what is left of the allowed number: with 3 allowed and 1 used it reads "2/3". More
    // uses than allowed still read as 0.
    this.StatementHTML.text = `${Math.max(0, maxNum - times)}/${maxNum}`;
    this.invitationBtn.label = state === ClaimState.ready ? "领取礼包" : "立即邀请";
    // Draws the time at once instead of leaving it stale until the next tick.
    this.showTime();
  }

  private showTime(): void {
    const { cold } = InvitationModel.instance;
    // The line disappears by itself on the first tick at which the server time has reached the end
    // of the wait.
    this.timeText.visible = cold > GlobalData.serverTime;
    this.timeText.text = `分享倒计时:${timeStampToHHMMSS(cold)}`;
  }
}
