/*
 * Joins the table of login rewards with the latest message: the table says which rows exist, the
 * message gives the day and the state of each row, and the row id links them. New information is
 * stored, then the red dot is set, then the event fires, so listeners find both up to date.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { vipFacts } from "../vip/facts";
import type { LoginRewards, RowState } from "./messages";

/**
 * The 1 is the waiting state of RowState.
 */
const [LOGIN, CLAIMABLE] = [86240, 1];

/** What the days of the festival bring to who comes. */
export class ActivityCizhouLoginRewardModel {
  static get instance(): ActivityCizhouLoginRewardModel {
    return ModulesUtil.getInstance(ActivityCizhouLoginRewardModel);
  }

  private info: LoginRewards | null = null;

  updateInfo(info: LoginRewards): void {
    this.info = info;
    this.setPayRewardRP();
    GlobalData.dispatcher.event("LOGIN_REWARD_UPADTE");
  }

  /**
   * Without a message there are no row states, so this is false. The moment of the end itself
   * still counts as open.
   */
  get state(): boolean {
    return this.nodeLit.length > 0 && this.getEndTime() >= GlobalData.serverTime;
  }

  get tempateId(): number {
    return this.info?.[0] ?? 0;
  }

  getEndTime(): number {
    return this.info?.[2] ?? 0;
  }

  get day(): number {
    return this.info?.[3] ?? 0;
  }

  get nodeLit(): readonly RowState[] {
    return this.info?.[5] ?? [];
  }

  getNodeInfoById(rowId: number): RowState | undefined {
    return this.nodeLit.find(([id]) => id === rowId);
  }

  /** All that the player may see. */
  get rows(): readonly RowOf<"operation_login_reward">[] {
    // A vip of 0 or 1 is open to everyone. From 2 on the level must be reached: level 2 does not
    // see a row with vip 3.
    return DataCfg.rows("operation_login_reward").filter(
      ({ templateId, vip }) => templateId === this.tempateId && (vip <= 1 || vipFacts.vipLevel() >= vip),
    );
  }

  getCfgs(day: number): readonly RowOf<"operation_login_reward">[] {
    return this.rows.filter((row) => row.day === day);
  }

  /**
   * Needs both a waiting row for the current day and a function that is to be shown.
   */
  setPayRewardRP(): void {
    const waits = this.getCfgs(this.day).some(({ id }) => this.getNodeInfoById(id)?.[1] === CLAIMABLE);
    RedPointCtrl.instance.setRPProperty(
      "rpCizhou_loginRewardRP",
      waits && FuncOpenModel.instance.getFuncNeedShow(LOGIN),
    );
  }
}
