/*
 * Shows the timed login rewards as a claim page: the configuration says which rows there are, and
 * the model says how each of them stands. Claims go out through LoginRewardCtrl, and the event
 * named in changes marks new info in the model.
 */
import { LoginRewardCfg } from "../config/LoginRewardCfg";
import { WindowManager } from "../core/WindowManager";
import { PrivilegeStrip } from "../shangyehua/PrivilegeStrip";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { LoginRewardCtrl } from "./LoginRewardCtrl";
import { LoginRewardModel } from "./LoginRewardModel";

/**
 * The window number under which the feature registers LoginRewardTipAlert.
 */
const LEVEL_TOO_LOW = 902334;

/** A reward for coming, more for who has a paid level. */
export class LoginRewardPanel extends ClaimPage {
  protected readonly title = "登录豪礼";
  protected readonly about = "每日登录即可领取豪华奖励\n奖励领取时间每日凌晨0点重置";
  protected readonly changes = ["LOGIN_REWARD_UPADTE"] as const;
  /**
   * Made once per panel, so that each read of foot hands over the same strip.
   */
  private readonly bar = PrivilegeStrip.create();

  protected override get end(): number {
    return LoginRewardModel.instance.restTim;
  }

  protected override ask(): void {
    LoginRewardCtrl.instance.getLoginRewad();
  }

  /**
   * Built anew on each read. A row for which the server has sent no state counts as not yet
   * claimable.
   */
  protected get rows(): readonly Claimable[] {
    const model = LoginRewardModel.instance;
    return LoginRewardCfg.instance.getCfgBytype(model.rankedType, model.typeParame).map(({ id, text, reward }) => ({
      id,
      text,
      rewards: reward,
      state: (model.getNodeInfoById(id)?.[1] ?? ClaimState.notYet) as ClaimState,
      claim: () => LoginRewardCtrl.instance.getLoginRewardReward(id),
      go: ["提升等级", () => WindowManager.instance.openDialog(LEVEL_TOO_LOW)],
    }));
  }

  protected override get foot(): ClaimFoot {
    return { bar: this.bar };
  }
}
