/*
 * Keeps the last state of the day's payments as the server told it and answers questions about its
 * tiers. `updateInfo` replaces all four fields, then sends the event and sets the red dot; the
 * rewards themselves are looked up in the table by `id`.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { DayPayTier, dayPay } from "./messages";

/** Payments of the day bring something. */
export const RUNNING = 2;
const TIERS = 3;

export class DayPayModel {
  static get instance(): DayPayModel {
    return ModulesUtil.getInstance(DayPayModel);
  }

  giveState = -1;
  id = 0;
  getMoney = -1;
  rewarList: readonly DayPayTier[] = [];

  get row(): RowOf<"day_pay"> | null {
    return DataCfg.getCfgById("day_pay", this.id);
  }

  /**
   * The fields are set before the event goes out, because listeners read them back from this model
   * rather than from the event.
   */
  updateInfo([state, id, yuan, tiers]: Replied<typeof dayPay>): void {
    this.giveState = state;
    this.id = id;
    this.getMoney = yuan;
    this.rewarList = tiers;
    GlobalData.dispatcher.event("DAY_PAY_UPDATE");
    RedPointCtrl.instance.setRPProperty(
      "daypayRP",
      tiers.some(([, now]) => now === ClaimState.ready),
    );
  }

  /**
   * Looks up by position, not by the tier number inside the pair, so the list has to come in tier
   * order from 0. Unknown tiers count as not yet reached.
   */
  stateOf(tier: number): number {
    return this.rewarList[tier]?.[1] ?? ClaimState.notYet;
  }

  /** The tier is known, and not reached yet. */
  getStateBydangCi(tier: number): boolean {
    return this.rewarList[tier]?.[1] === ClaimState.notYet;
  }

  /** Something is left to be paid for or to be claimed. */
  ISover(): boolean {
    return this.rewarList.length !== TIERS || this.rewarList.some(([, state]) => state !== ClaimState.claimed);
  }

  getEnterTips(): readonly [text: string, colour: string] {
    const [text = "大量材料", colour = "ffea9f"] = this.row?.entry ?? [];
    return [text, colour];
  }
}
