import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { SceneCopyTianguanCfg } from "../config/SceneCopyTianguanCfg";

/** How far the player has come from gate to gate. Every assignment is told, also one of the same value. */
export class MissionModel {
  static get instance(): MissionModel {
    return ModulesUtil.getInstance(MissionModel);
  }

  private _curLv = 1;
  private _curWare = 0;
  private _awardLvs: readonly number[] = [];
  private _auto = false;

  /** The gate to challenge next. */
  get curLv(): number {
    return this._curLv;
  }

  set curLv(value: number) {
    this._curLv = value;
    GlobalData.dispatcher.event("MISSION_UPDATE_LV");
  }

  /** Waves of monsters beaten towards it. */
  get curWare(): number {
    return this._curWare;
  }

  set curWare(value: number) {
    this._curWare = value;
    GlobalData.dispatcher.event("MISSION_UPDATE_WARE");
  }

  /** Gates whose big reward waits. */
  get awardLvs(): readonly number[] {
    return this._awardLvs;
  }

  set awardLvs(value: readonly number[]) {
    this._awardLvs = value;
    GlobalData.dispatcher.event("MISSION_UPDATE_AWARD_LV");
  }

  /** Each gate is challenged as soon as it opens. */
  get auto(): boolean {
    return this._auto;
  }

  set auto(value: boolean) {
    this._auto = value;
    GlobalData.dispatcher.event("MISSION_UPDATE_AUTO");
  }

  /** The gate to challenge next; null behind the last one. */
  get gate(): RowOf<"scene_copy_tianguan"> | null {
    return SceneCopyTianguanCfg.instance.getCfgByLv(this._curLv);
  }

  get isGateOpen(): boolean {
    return this.gate?.waves === this._curWare;
  }
}
