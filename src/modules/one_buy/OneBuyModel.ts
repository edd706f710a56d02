/*
 * Keeps the last list of packs and derives from it the packs of a function and the red points. A
 * new list replaces the old one and the red points follow before ONEBUY_UPDATE is raised, so
 * listeners find both up to date.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { OnePack } from "./messages";

export const GROUPS = [
  [231, "oneBuyRP"],
  [2310, "oneBuyRP1"],
  [2311, "oneBuyRP2"],
] as const;

/** Packs for one yuan, by the functions that sell them. */
export class OneBuyModel {
  static get instance(): OneBuyModel {
    return ModulesUtil.getInstance(OneBuyModel);
  }

  private packs: readonly OnePack[] = [];

  updateInfo(packs: readonly OnePack[]): void {
    this.packs = packs;
    this.checkRP();
    GlobalData.dispatcher.event("ONEBUY_UPDATE");
  }

  /**
   * A pack without a row in one_buy matches no function and drops out.
   */
  getAwardNode(funcId: number): readonly OnePack[] {
    return this.packs.filter(([id]) => DataCfg.getCfgById("one_buy", id)?.funcId === funcId);
  }

  /** Something is free, or paid and not taken. */
  checkRP(): void {
    // A pack with index 0 counts while it is notYet, since nothing has to be paid; one with index
    // 5 counts only when ready. False is written too, so a point goes out when nothing waits or
    // its function isn't shown.
    for (const [funcId, name] of GROUPS) {
      const waits = this.getAwardNode(funcId).some(
        ([, index, state]) => state === ClaimState.ready || (index === 0 && state === ClaimState.notYet),
      );
      RedPointCtrl.instance.setRPProperty(name, waits && FuncOpenModel.instance.getFuncNeedShow(funcId));
    }
  }
}
