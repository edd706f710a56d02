/*
 * Shows the daily gift of the player's paid level and lets it be claimed. Opening the dialog and
 * each VIP_UPDATE run the same redraw from VipModel, so the button gives way to the claimed stamp
 * only once new state has reached the model. At level 0 the gift of level 1 is shown, and a press
 * brings a notice instead of a request.
 */
import { GlobalData } from "../../base/GlobalData";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { VipMeiRiRewordAlertUI } from "./ui/VipMeiRiRewordAlertUI";
import { VipCtrl } from "./VipCtrl";
import { VipModel } from "./VipModel";

const [SLOT, GAP, MOST] = [100, 30, 5];

/** What the paid level brings each day. */
export class VipMeiRiRewordAlert extends VipMeiRiRewordAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.sureBtn.on("click", null, claim);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "VIP_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const { vipLevel, dayRewardState } = VipModel.instance;
    const level = Math.max(1, vipLevel);
    const rewards = VipModel.instance.getVipCfgByLevel(level)?.dayRewards ?? [];
    const shown = Math.min(MOST, rewards.length);
    this.titleTxt.text = `SVIP${level}每日奖励`;
    // Three rewards take 3 * 100 + 2 * 30 = 360, so x is (661 - 360) / 2 = 150.5; from five on the
    // width stays 620. GAP has to equal the list's spaceX.
    this.list.width = shown * SLOT + (shown - 1) * GAP;
    this.list.x = (this.width - this.list.width) / 2;
    this.list.array = rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);
    this.sureBtn.visible = !dayRewardState;
    this.receiveImg.visible = dayRewardState;
  }
}

function claim(): void {
  if (VipModel.instance.vipLevel > 0) VipCtrl.instance.getVipDayReward();
  else SystemNoticeManager.instance.addNotice("SVIP1可领取", true);
}
