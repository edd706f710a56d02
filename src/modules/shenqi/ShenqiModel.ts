/*
 * Holds what the server has told about artefact records and works out their red point. One reply
 * brings activated records, taken rewards, attributes and power, another the two fragment lists.
 * Both replace the old data whole and end in the same private step, which sets shenqiRP before it
 * raises SHENQI_UPDATE.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";
import { ModulesUtil } from "../common/ModulesUtil";
import { ShenqiCfg } from "../config/ShenqiCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type * as messages from "./messages";

type Fragments = Readonly<Record<number, true>>;
/**
 * Keys become strings, yet a numeric id still works with in; duplicate ids fold into one key.
 */
const dicOf = (ids: readonly number[]): Fragments => Object.fromEntries(ids.map((id) => [id, true]));

/** Artefact records: which are complete, and what lies ready for the next one. */
export class ShenqiModel {
  static get instance(): ShenqiModel {
    return ModulesUtil.getInstance(ShenqiModel);
  }

  /** Those that are activated, in their order. */
  shenqi: readonly number[] = [];
  shenQiHasGiveList: readonly number[] = [];
  attr: readonly AttrPair[] = [];
  fighting = 0;
  fragmentsDic: Fragments = {};
  equipFragmentsDic: Fragments = {};

  getShenQiInfoReply([activated, rewarded, attrs, power]: Replied<typeof messages.records>): void {
    this.shenqi = activated;
    this.shenQiHasGiveList = rewarded;
    this.attr = attrs;
    this.fighting = power;
    this.changed();
  }

  updateFragmentList([owned, placed]: Replied<typeof messages.fragments>): void {
    this.fragmentsDic = dicOf(owned);
    this.equipFragmentsDic = dicOf(placed);
    this.changed();
  }

  checkHasShenqiReward(id: number): boolean {
    return this.shenqi.includes(id) && !this.shenQiHasGiveList.includes(id);
  }

  /** Lights for a reward, a fragment to place and a record to activate. */
  private changed(): void {
    // Ids count from 0 in order, so with 3 activated the next record is id 3; past the last there
    // is no row.
    const next = ShenqiCfg.instance.getCfgById(this.shenqi.length)?.fragments ?? [];
    const canPlace = next.some((id) => id in this.fragmentsDic);
    // every is true for an empty list, so without the length test the light would stay on after
    // the last record.
    const isWhole = next.length > 0 && next.every((id) => id in this.equipFragmentsDic);
    const hasReward = this.shenqi.some((id) => this.checkHasShenqiReward(id));
    RedPointCtrl.instance.setRPProperty("shenqiRP", canPlace || isWhole || hasReward);
    GlobalData.dispatcher.event("SHENQI_UPDATE");
  }
}
