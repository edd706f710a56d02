/*
 * Keeps what the server last told about each edition and about the rebate, and derives the red
 * points from it. Both update methods store first, then set red points and fire their event last,
 * so listeners find everything in place. The getters read carnivalData, which follows the edition
 * that runs, and fall back to zeros, null or an empty list until something is told.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import { type CarnivalData, type CarnivalTask, editions, type rebate } from "./messages";

const LATER_EDITION = 902446;
const FIRST_RANKING = 33554432;

/** What the carnival says that runs: a server has one in its first weeks, and another one later. */
export class CarnivalModel {
  static get instance(): CarnivalModel {
    return ModulesUtil.getInstance(CarnivalModel);
  }

  /**
   * Keyed by the number of an edition's data message, so the two never overwrite each other.
   */
  private readonly data = new Map<number, CarnivalData | null>();
  /** What the whole server has bought, and what it brings. */
  rebate: Replied<typeof rebate> = [0, []];

  get isGMActivity(): boolean {
    return FuncOpenModel.instance.getFuncIsOpen(LATER_EDITION);
  }

  get messages() {
    return editions[this.isGMActivity ? 1 : 0];
  }

  get carnivalData(): CarnivalData | null {
    return this.data.get(this.messages.data) ?? null;
  }

  /** The edition that doesn't run stays silent. */
  UpdateCarnivalData(edition: number, told: CarnivalData | null): void {
    this.data.set(edition, told);
    // Stored before this check, so an edition that begins to run later already has what it was
    // told.
    if (edition !== this.messages.data) return;
    this.checkFreeState();
    GlobalData.dispatcher.event("UpdateCarnivalData", [told]);
  }

  updateRebate(told: Replied<typeof rebate>): void {
    this.rebate = told;
    const isReady = told[1].some(([, state]) => state === ClaimState.ready);
    RedPointCtrl.instance.setRPProperty("carnivalRebateRP", isReady);
    GlobalData.dispatcher.event("CARNIVAL_REBATE_UPDATE");
  }

  /**
   * Packs are pairs of id and times bought; one that isn't listed counts as 0.
   */
  getCarnivalDataBuyTimesByID = (id: number): number =>
    this.carnivalData?.[0].find(([packId]) => packId === id)?.[1] ?? 0;

  getCarnivalTaskData = (id: number): CarnivalTask | null =>
    this.carnivalData?.[1].find(([taskId]) => taskId === id) ?? null;

  /** Those of the round that runs. */
  get tasks(): readonly RowOf<"carnival_task">[] {
    const [, , , cycle = 0, round = 0] = this.carnivalData ?? [];
    return DataCfg.rows("carnival_task").filter((row) => row.cycle === cycle && row.round === round);
  }

  get lastBox(): number {
    return this.carnivalData?.[2][0] ?? 0;
  }

  get points(): number {
    return this.carnivalData?.[7] ?? 0;
  }

  get end(): number {
    // The editions keep their end in different places. In the later one place 8 holds the ranking,
    // as getRankType reads it, so its end comes from place 6.
    return (this.isGMActivity ? this.carnivalData?.[6] : this.carnivalData?.[8]) ?? 0;
  }

  getRankType(): number {
    return this.isGMActivity ? (this.carnivalData?.[8] ?? FIRST_RANKING) : FIRST_RANKING;
  }

  checkFreeState(): void {
    const points = RedPointCtrl.instance;
    const isReady = this.carnivalData?.[1].some(([, , state]) => state === ClaimState.ready) ?? false;
    points.setRPProperty("carnivalTaskRP", isReady);
    // Free means no recharge id and no cost, or a cost of 0 pieces. With a limit of 1 and none
    // bought the point lights; after one it goes out. A missing limit counts as 0 and never lights
    // it.
    const isFree = DataCfg.rows("carnival_gift_pack").some(
      ({ id, buyLimit, rechargeId, costItem }) =>
        rechargeId === 0 && !costItem[0]?.[1] && this.getCarnivalDataBuyTimesByID(id) < (buyLimit[1] ?? 0),
    );
    points.setRPProperty("carnivalAwardRP", isFree);
    // Only the next box matters: with lastBox at 2 it is the cost of box 3. Behind the last box
    // there is no row, hence no cost and no red point.
    const [cost] = DataCfg.getCfgById("carnival_wubox", this.lastBox + 1)?.cost ?? [];
    points.setRPProperty("carnivalWuRP", !!this.carnivalData && !!cost && getPropCountById(cost[0]) >= cost[1]);
  }
}
