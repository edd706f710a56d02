/*
 * Holds the last golden body state received and answers what the views ask about it: levels,
 * openness, costs and limits. Each message replaces the state as a whole through dataInit, which
 * then renews the red dot and fires GOLD_BODY_UPDATE for open windows to redraw. The static rows
 * come from the config tables, and the currency from the player model.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { AttrPair } from "../../utils/attr/attributes";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { GoldBodyRefineCfg } from "../config/GoldBodyRefineCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BODY_NAMES, OPENS_NEXT } from "./bodies";
import type { GoldBodyInfo, Refine, Rise } from "./messages";

/** The golden bodies, how far each is refined, and the invincible one above them. */
export class GoldBodyModel {
  static get instance(): GoldBodyModel {
    return ModulesUtil.getInstance(GoldBodyModel);
  }

  _refine: Refine = [[], 0];
  _rise: Rise = [0, false];
  _attr: readonly AttrPair[] = [];
  /**
   * The pairs of _refine[0] by type, for quick lookup. It has to be rebuilt whenever _refine is
   * replaced.
   */
  private levels: ReadonlyMap<number, number> = new Map();

  /**
   * The fields are set first because both the red dot check and the listeners of the event read
   * them.
   */
  dataInit(refine: Refine, rise: Rise, attrs: readonly AttrPair[]): void {
    this._refine = refine;
    this._rise = rise;
    this._attr = attrs;
    this.levels = new Map(refine[0]);
    this.checkRefineCanTraining();
    GlobalData.dispatcher.event("GOLD_BODY_UPDATE");
  }

  updateSoulInfo(info: GoldBodyInfo): void {
    this.dataInit(...info);
  }

  /**
   * A body that the state doesn't list counts as level 0.
   */
  getNowLvById(type: number): number {
    return this.levels.get(type) ?? 0;
  }

  checkOpenById(type: number): boolean {
    // The first body is open from the start. Body 3, for example, needs body 2 at level 10 or
    // more.
    return type === 0 || this.getNowLvById(type - 1) >= OPENS_NEXT;
  }

  getAttrByIdAndLevel(type: number, level: number): RowOf<"acupoint_refine"> | null {
    return GoldBodyRefineCfg.instance.getCfgByTypeAndLv(type, level);
  }

  getNameById(type: number): string {
    return BODY_NAMES[type] ?? "";
  }

  isMaxById(type: number): boolean {
    // Levels count from 0, so the top one is the table's figure less one: with 101 the body is
    // full at level 100.
    return this.getNowLvById(type) >= GoldBodyRefineCfg.instance.getMaxLvByType(type) - 1;
  }

  checkCanTrainingById(type: number): boolean {
    // The row of the present level holds the price of leaving it. A missing row makes the cost 0,
    // so the test for the top level below must stay.
    const cost = this.getAttrByIdAndLevel(type, this.getNowLvById(type))?.cost ?? 0;
    return this.checkOpenById(type) && !this.isMaxById(type) && PlayerModel.instance.xingmang >= cost;
  }

  // ---- the invincible one

  getAttrByLevel(level: number): RowOf<"acupoint_rise"> | null {
    return DataCfg.getCfgById("acupoint_rise", level);
  }

  checkIsRiseMax(): boolean {
    // The top is reached when the table has no row for the next level.
    return this.getAttrByLevel(this._rise[0] + 1) === null;
  }

  checkRiseCanTraining(): boolean {
    // This flag arrives with the state and isn't worked out from the body levels.
    return this._rise[1];
  }

  /**
   * One dot stands for both ways to advance, so either a body that can be refined or a possible
   * rise lights it.
   */
  checkRefineCanTraining(): void {
    const canRefine = BODY_NAMES.some((_, type) => this.checkCanTrainingById(type));
    RedPointCtrl.instance.setRPProperty("goldBodyRP", canRefine || this.checkRiseCanTraining());
  }
}
