/*
 * Holds the timed login rewards as the server last sent them and derives the claim states and red
 * points of both reward kinds. The timed kind joins rows from LoginRewardCfg with the states in
 * nodeLit; the cumulative kind compares day_gift rows with the counts in PlayerModel, so nothing
 * of it is stored here.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { LoginRewardCfg } from "../config/LoginRewardCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { LoginRewardInfo } from "./messages";

const CUMULATIVE = 2401;
const FUNCTION = 191;

/** The rewards for the days on which the player has come. */
export class LoginRewardModel {
  static get instance(): LoginRewardModel {
    return ModulesUtil.getInstance(LoginRewardModel);
  }

  rankedType = 0;
  typeParame = 1;
  /** When the rewards of today are gone, on the server's clock. */
  restTim = 0;
  nodeLit: LoginRewardInfo[3] = [];
  state = false;

  updateInfo([rankedType, typeParame, restMs, rows]: LoginRewardInfo): void {
    this.rankedType = rankedType;
    this.typeParame = typeParame;
    // The server sends a remaining time; adding the clock makes it a fixed moment, so 5000 ms left
    // at 1000000 gives 1005000.
    this.restTim = GlobalData.serverTime + restMs;
    this.nodeLit = rows;
    this.state = rows.length > 0 && restMs >= 0;
    // Fired last, so that listeners which read the model find all fields of the new info.
    GlobalData.dispatcher.event("LOGIN_REWARD_UPADTE");
  }

  getNodeInfoById(id: number): LoginRewardInfo[3][number] | null {
    return this.nodeLit.find(([known]) => known === id) ?? null;
  }

  setPayRewardRP(): void {
    RedPointCtrl.instance.setRPProperty("loginRewardRP", this.getgRadeRP());
  }

  /**
   * A configured row that the server hasn't sent has no state and therefore never lights the dot.
   */
  getgRadeRP(): boolean {
    if (!FuncOpenModel.instance.getFuncNeedShow(FUNCTION)) return false;
    const rows = LoginRewardCfg.instance.getCfgBytype(this.rankedType, this.typeParame);
    return rows.some(({ id }) => this.getNodeInfoById(id)?.[1] === ClaimState.ready);
  }

  get loginDays(): readonly RowOf<"day_gift">[] {
    return DataCfg.rows("day_gift").filter(({ kind }) => kind === CUMULATIVE);
  }

  /**
   * The claimed check comes first. With 5 days come and 3 rewarded, day 3 is claimed, days 4 and 5
   * are ready and day 6 is not yet.
   */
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
