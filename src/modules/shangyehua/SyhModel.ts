/*
 * Joins two sources: the recharge counts tell which tiers are owned, and the server's records tell
 * what was claimed. From both, checkPrivilegeRedPoint works out one flag per tier, passes them to
 * the red points and raises an event for the panel. The order purple, red, gold is shared by the
 * ids, the flags and the panel's tabs, so it must change in all of them together.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { indexBy } from "../../utils/collections/indexes";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RechargeModel } from "../recharge/RechargeModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { PrivilegeRecord, protagonist } from "./messages";

export type PrivilegeData = Replied<typeof protagonist>;
type Tier = RowOf<"protagonist_privilege">;

const [PURPLE, RED, GOLD] = [504, 505, 506] as const;

/** The privileges that the protagonist keeps for good, in three tiers, and the records of the halo beside them. */
export class SyhModel {
  static get instance(): SyhModel {
    return ModulesUtil.getInstance(SyhModel);
  }

  /**
   * Must stand before the second list, which takes this same array while the statics are set in
   * order.
   */
  static readonly s_protagonist_privilege_IDS: readonly number[] = [PURPLE, RED, GOLD];
  /** The variant for new players sells the same. */
  static readonly s_protagonist_privilege2_IDS: readonly number[] = SyhModel.s_protagonist_privilege_IDS;

  dataList: readonly PrivilegeRecord[] = [];
  /**
   * Read once, when the model is created, so the table has to be loaded by then.
   */
  readonly ProtagonistPrivilegeCfgClsTab: ReadonlyMap<number, Tier> = indexBy(
    DataCfg.rows("protagonist_privilege"),
    ({ Id }) => Id,
  );
  readonly privilege_redpoint = [false, false, false];

  get flagJin(): boolean {
    return this.isOwned(GOLD);
  }

  get flagHong(): boolean {
    return this.isOwned(RED);
  }

  getData(id: number): PrivilegeRecord | undefined {
    return this.dataList.find(([known]) => known === id);
  }

  /**
   * A tier missing from the table is looked up as recharge 0, and a missing count is taken as 0.
   */
  isOwned(id: number): boolean {
    const index = this.ProtagonistPrivilegeCfgClsTab.get(id)?.rechargeId ?? 0;
    return (RechargeModel.instance.getRechargeCountByIndex(index) ?? 0) > 0;
  }

  /**
   * A tier without a record counts as unclaimed, so an owned one gets its red point.
   */
  isClaimedToday = (id: number): boolean => this.getData(id)?.[3] === 1;

  getPrivilegeDescList({ descList }: Tier): readonly string[] {
    return descList;
  }

  /**
   * Owning 504 and 506 with 504 claimed today gives false, false, true. The flags are written
   * before the event, because the panel reads them from the array.
   */
  checkPrivilegeRedPoint(): void {
    for (const [tier, id] of SyhModel.s_protagonist_privilege_IDS.entries()) {
      this.privilege_redpoint[tier] = this.isOwned(id) && !this.isClaimedToday(id);
    }
    const [purple = false, red = false, gold = false] = this.privilege_redpoint;
    const points = RedPointCtrl.instance;
    points.setRPProperty("syh_priviege_rp1", purple);
    points.setRPProperty("syh_priviege_rp2", red);
    points.setRPProperty("syh_priviege_rp3", gold);
    GlobalData.dispatcher.event("PRIVILEGE_REDPOINT");
  }
}
