import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { OnceRewardCtrl } from "../onceReward/OnceRewardCtrl";
import { OnceRewardModel } from "../onceReward/OnceRewardModel";
import { RealNameModel, UNVERIFIED, VERIFIED } from "./RealNameModel";

/** The reward, the parameter that lists it and the mark that the name is proved. */
export const REAL_NAME_REWARD = 46001;
const PROVED = "1";
const ENTRY = 228;
const CLOSED = 2;

/** Leads to the host's real-name check and to its reward, which can be taken once. */
export class RealNameCtrl extends BaseCtrl {
  static get instance(): RealNameCtrl {
    return BaseCtrl.single(RealNameCtrl);
  }

  override setup(): void {
    GlobalData.dispatcher.on("ONCE_REWARD_UPDATE", this, this.onceRewardUpdate);
  }

  realName(): void {
    PlatParams.playerRealName((status, data) => this.realNameBack(status, data));
  }

  realNameBack(status: number, data: unknown): void {
    // What the host tells of the person stays out of the log; why it failed does not.
    const told = data instanceof Error ? data.message : data ? "***" : data;
    console.log(`实名认证回调.................${status}   ${told}`);
    if (status === 0) OnceRewardCtrl.instance.setOnceRewardData(REAL_NAME_REWARD, PROVED);
  }

  getAward(): void {
    OnceRewardCtrl.instance.drawOnceReward(REAL_NAME_REWARD);
  }

  onceRewardUpdate(): void {
    const isProved = OnceRewardModel.instance.getDataById(REAL_NAME_REWARD) === PROVED;
    RealNameModel.instance.status = isProved ? VERIFIED : UNVERIFIED;
    this.checkFuncOpen();
  }

  checkFuncOpen(): void {
    const isTaken = OnceRewardModel.instance.gotAwardIds?.includes(REAL_NAME_REWARD);
    if (isTaken) FuncOpenModel.instance.setActionOpen(ENTRY, CLOSED);
  }
}
