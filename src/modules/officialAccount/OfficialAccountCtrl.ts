/*
 * Links the follow reward, kept as a once-only reward with a flag, to the status that the dialog
 * shows. A successful follow stores the flag "1"; the status itself changes only when
 * ONCE_REWARD_UPDATE arrives and the flag is read back. So setup has to run before updates can be
 * noticed.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { OnceRewardCtrl } from "../onceReward/OnceRewardCtrl";
import { OnceRewardModel } from "../onceReward/OnceRewardModel";
import { FOLLOWS, FOLLOWS_NOT, OfficialAccountModel } from "./OfficialAccountModel";

const OFFICIAL_ACCOUNT = 229;
/** The reward, and the flag that the server keeps beside it. */
export const FOLLOW_REWARD = 46002;
const CLOSED = 2;

export class OfficialAccountCtrl extends BaseCtrl {
  static get instance(): OfficialAccountCtrl {
    return BaseCtrl.single(OfficialAccountCtrl);
  }

  override setup(): void {
    GlobalData.dispatcher.on("ONCE_REWARD_UPDATE", this, this.onceRewardUpdate);
  }

  focusOfficialAccount(): void {
    PlatParams.playerFollow((status) => {
      if (status === 0) OnceRewardCtrl.instance.setOnceRewardData(FOLLOW_REWARD, "1");
    });
  }

  getAward(): void {
    OnceRewardCtrl.instance.drawOnceReward(FOLLOW_REWARD);
  }

  get isClaimed(): boolean {
    // While the list of claimed rewards is not there yet, the reward counts as unclaimed.
    return OnceRewardModel.instance.gotAwardIds?.includes(FOLLOW_REWARD) ?? false;
  }

  private onceRewardUpdate(): void {
    const follows = OnceRewardModel.instance.getDataById(FOLLOW_REWARD) === "1";
    OfficialAccountModel.instance.status = follows ? FOLLOWS : FOLLOWS_NOT;
    // Once claimed, the function is set to closed, at each further update as well.
    if (this.isClaimed) FuncOpenModel.instance.setActionOpen(OFFICIAL_ACCOUNT, CLOSED);
  }
}
