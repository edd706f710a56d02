/*
 * Shows a row for each entry of the online_gift table, with its state and countdown, and claims
 * through OnlineGiftCtrl. The model adds only state and end time by id, so the rows can be built
 * before the server has answered. While its listeners are attached the page refreshes every second
 * as well as on the update event.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { PrivilegeStrip } from "../shangyehua/PrivilegeStrip";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { OnlineGiftCtrl } from "./OnlineGiftCtrl";
import { OnlineGiftModel } from "./OnlineGiftModel";

const SECOND = 1000;

/** Rewards for who stays, each after its time. */
export class OnlineGiftPanel extends ClaimPage {
  protected readonly title = "在线礼包";
  protected readonly about = "在线越久，奖励越多\n每日零点重新计时";
  protected readonly changes = ["UPDATE_ONLINE_REWARD_REPLY"] as const;
  /**
   * Made once and handed out at each read of foot, so the refresh each second doesn't create
   * another.
   */
  private readonly bar = PrivilegeStrip.create();

  protected override addListeners(): void {
    super.addListeners();
    // The countdown is text built in rows, so without this loop it would stand still between
    // events.
    this.timerLoop(SECOND, this, this.refresh);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.refresh);
    super.removeListeners();
  }

  protected get rows(): readonly Claimable[] {
    const gifts = OnlineGiftModel.instance.getOnlineRewardDic();
    return DataCfg.rows("online_gift").map(({ id, minutes, reward }) => {
      // A gift that the model doesn't know takes both defaults, notYet and an end of 0, and shows
      // 00:00:00. So does any end that serverTime has reached; otherwise the formatter is given
      // the end itself, not the time left.
      const [, state = ClaimState.notYet, end = 0] = gifts.get(id) ?? [];
      return {
        id,
        rewards: reward,
        text: `在线${minutes}分钟可领取`,
        state: state as ClaimState,
        lock: `倒计时：\n${end > GlobalData.serverTime ? timeStampToHHMMSS(end) : "00:00:00"}`,
        claim: () => OnlineGiftCtrl.instance.claim(id),
      };
    });
  }

  protected override get foot(): ClaimFoot {
    return { bar: this.bar };
  }
}
