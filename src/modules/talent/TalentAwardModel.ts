/*
 * Holds the pack id on offer for each kind and announces changes to the talent views.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import type { talentPacks } from "./messages";

/** Which pack of each kind is on offer. */
export class TalentAwardModel {
  static get instance(): TalentAwardModel {
    return ModulesUtil.getInstance(TalentAwardModel);
  }

  private packs: ReadonlyMap<number, number> = new Map();

  /**
   * Replaces the whole map, so a kind missing from the new list reads as 0. The event comes last
   * because listeners read getId at once.
   */
  setData([packs]: Replied<typeof talentPacks>): void {
    this.packs = new Map(packs);
    GlobalData.dispatcher.event("TALENT_UPDATE_GIFT");
  }

  /** 0 for none. */
  getId(kind: number): number {
    return this.packs.get(kind) ?? 0;
  }
}
