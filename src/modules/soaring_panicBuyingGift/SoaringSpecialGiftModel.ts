/*
 * Keeps what the server has told about the special packs and the prizes of the draw. A message
 * goes through update, which stores the state, recomputes the red point and only then raises the
 * event, so listeners read finished values. The packs themselves come from the config table,
 * filtered by the running type.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { SoaringPrize, SpecialGifts } from "./messages";

/** Packs beside the ranking by points, a few of each. */
export class SoaringSpecialGiftModel {
  static get instance(): SoaringSpecialGiftModel {
    return ModulesUtil.getInstance(SoaringSpecialGiftModel);
  }

  cuyType = 1;
  restTm = 0;
  endFlag = 1;
  prizes: readonly SoaringPrize[] = [];
  private readonly bought = new Map<number, number>();

  update([, bought, [cuyType, left, endFlag]]: SpecialGifts, event: SpecialGiftEvent): void {
    // The server sends a remaining time; adding the server clock makes it a fixed end: 60000 left
    // at 1000000 gives 1060000. The type has to be stored before setRP, which filters the packs by
    // it.
    Object.assign(this, { cuyType, endFlag, restTm: left + GlobalData.serverTime });
    // Merges by pack id: a pack absent from the message keeps its count.
    for (const [id, times] of bought) this.bought.set(id, times);
    this.setRP();
    GlobalData.dispatcher.event(event);
  }

  updatePrizes(prizes: readonly SoaringPrize[]): void {
    this.prizes = prizes;
    GlobalData.dispatcher.event("SOARING_LOTTERY_UPDATE");
  }

  get gifts(): readonly RowOf<"soaring_gift">[] {
    return DataCfg.rows("soaring_gift").filter(({ type }) => type === this.cuyType);
  }

  boughtOf = (id: number): number => this.bought.get(id) ?? 0;

  private setRP(): void {
    // Adds up what can still be bought: limits 3 and 2 with 3 and 1 bought leave 1, so the point
    // lights while endFlag is 0.
    const left = this.gifts.reduce((sum, { id, limit }) => sum + limit - this.boughtOf(id), 0);
    RedPointCtrl.instance.setRPProperty("soaringSpecialGiftRP", this.endFlag === 0 && left > 0);
  }
}

type SpecialGiftEvent = "SOARING_SPECIALGIFT_GETINFO" | "SOARING_SPECIALGIFT_UPDATE";
