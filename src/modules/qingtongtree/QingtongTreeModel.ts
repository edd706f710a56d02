import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { TreeState } from "./messages";
import { waysOf } from "./waysOf";

const GROWN = 2605;
const UNKNOWN = -1;

/** The bronze tree that players let grow. */
export class QingtongTreeModel {
  static get instance(): QingtongTreeModel {
    return ModulesUtil.getInstance(QingtongTreeModel);
  }

  readonly rpName = "qingtongtreeRp";
  private _info: TreeState | null = null;
  private _expOld = UNKNOWN;

  get level(): number {
    return this._info?.[0] ?? 1;
  }

  get exp(): number {
    return this._info?.[1] ?? 0;
  }

  get remainedTime(): number {
    return this._info?.[2] ?? 0;
  }

  get expOld(): number {
    return this._expOld;
  }

  /** What has grown counts as much as it did at the level before. */
  updateGodTreeInfoReply(state: TreeState, type: number): void {
    const row = DataCfg.getCfgById("tree", this.level);
    this._info = state;
    GlobalData.dispatcher.event("QingTongTreeUpdate");
    const hasGrown = this._expOld >= 0 && this.exp > this._expOld;
    const [, , gain] = (row && (waysOf(row)[type - 1] ?? row.award1)) || [];
    if (row && hasGrown && gain !== undefined) WindowManager.instance.openDialog(GROWN, gain * row.pow);
    this._expOld = this.exp;
    this.checkRP();
  }

  checkRP(): void {
    const row = this.remainedTime > 0 ? DataCfg.getCfgById("tree", this.level) : null;
    const hasFood = ([item]: RowOf<"tree">["award1"]): boolean =>
      item !== undefined && BagModel.instance.getItemCountById(item) > 0;
    RedPointCtrl.instance.setRPProperty(this.rpName, row !== null && waysOf(row).some(hasFood));
  }
}
