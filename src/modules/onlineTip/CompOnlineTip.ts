/*
 * Shows the head, name and power of somebody who has come online, and closes itself after six
 * seconds. setOpenParam fills the card from the notice, onOpened lets it rise and starts the
 * timer, and onCloseed clears the timer and tells the opener.
 */
import { SHOWN } from "../../game/scene/messages";
import { pownerNumToString } from "../common/numbers";
import type { OnlineNotice } from "../main/messages";
import { CompOnlineTipUI } from "./ui/CompOnlineTipUI";

const NOTICE_LAYER = 5;
const SHOWN_MS = 6000;

/** Somebody has come online. */
export class CompOnlineTip extends CompOnlineTipUI {
  private closed: (() => void) | null = null;

  protected override initialize(): void {
    super.initialize();
    this.layer = NOTICE_LAYER;
    this.mouseEnabled = false;
  }

  protected override setOpenParam(param: readonly [notice?: OnlineNotice, closed?: () => void] | null): void {
    const [notice, closed] = param ?? [];
    // Parameters without a callback keep the earlier one, which is still owed its call.
    this.closed = closed ?? this.closed;
    if (!notice) return;
    // What follows type and show is SVIP, then VIP, while setVip takes them the other way round: a
    // rest of [3, 5] becomes setVip(5, 3).
    const [type, show, ...levels] = notice;
    this.imgType.skin = `left_top/img_zjm_shangxianwenzi${type}.png`;
    if (levels.length > 0) {
      const [svip = 0, vip = 0] = levels;
      this.compHead.setVip(vip, svip);
      this.compHead.showVip(vip > 0 || svip > 0);
    }
    if (!show) return;
    this.compHead.setHeadIcon(Number(show[SHOWN.headIcon]), show[1]);
    this.compHead.setHeadBg(Number(show[SHOWN.headShot]));
    this.txtName.text = `${show[SHOWN.name]}`;
    this.powerNum.value = pownerNumToString(Number(show[SHOWN.fight]));
  }

  override onOpened(): void {
    super.onOpened();
    this.rise({ top: 300, alpha: 0.5 }, { top: 200, alpha: 1 }, 150);
    this.timerOnce(SHOWN_MS, this, this.close);
  }

  protected override onCloseed(): void {
    // Otherwise the timer of a tip closed early could close its next showing too soon.
    this.clearTimer(this, this.close);
    super.onCloseed();
    const { closed } = this;
    // Emptied before the call, so a callback that opens the tip again can leave a new one here.
    this.closed = null;
    closed?.();
  }
}
