import type { RowOf } from "../../../content/table";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";

const CUMULATIVE = 2401;

/** The rewards for the days on which the player has come. */
export class LoginRewardModel {
  static get instance(): LoginRewardModel {
    return ModulesUtil.getInstance(LoginRewardModel);
  }

  get loginDays(): readonly RowOf<"day_gift">[] {
    return DataCfg.rows("day_gift").filter(({ kind }) => kind === CUMULATIVE);
  }

  stateOf({ day }: RowOf<"day_gift">): ClaimState {
    const [days, , rewarded] = PlayerModel.instance.loginAddup;
    return day <= rewarded ? ClaimState.claimed : day <= days ? ClaimState.ready : ClaimState.notYet;
  }

  /** Days after the last reward light nothing. */
  getloginAddUpRP(): void {
    const waits = this.loginDays.some((row) => this.stateOf(row) === ClaimState.ready);
    RedPointCtrl.instance.setRPProperty("loginaddupRP", waits);
  }
}
