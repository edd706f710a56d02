import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { FirstKillCfg } from "../config/FirstKillCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { FirstKillClaims, FirstKillRecord, FirstKills } from "./messages";

/** A boss counts on the server only where both rewards are set out for it. */
export const countsOnServer = ({ serviceKill, killAward }: RowOf<"first_kill">): boolean =>
  serviceKill.length > 0 && killAward.length > 0;

/** First kills: who made them on the server, and what the player may still claim. */
export class FirstkillModel {
  static get instance(): FirstkillModel {
    return ModulesUtil.getInstance(FirstkillModel);
  }

  /** Bosses whose own reward, or that of the server, can be claimed now. */
  _ownerData: readonly number[] = [];
  _otherData: readonly number[] = [];
  private _other: readonly FirstKillRecord[] = [];
  private _own: readonly FirstKillClaims[] = [];
  private _killed: readonly number[] = [];

  initData([server, claims, killed]: FirstKills): void {
    [this._other, this._own, this._killed] = [server, claims, killed];
    this.checkRp();
    GlobalData.dispatcher.event("FIRST_SKILL_UPDATE");
  }

  checkBoss(bossId: number): FirstKillRecord | null {
    return this._other.find(([, id]) => id === bossId) ?? null;
  }

  checkAward(bossId: number): FirstKillClaims | false {
    return this._own.find(([id]) => id === bossId) ?? false;
  }

  checkKill(bossId: number): boolean {
    return this._killed.includes(bossId);
  }

  checkRp(): void {
    const rows = FirstKillCfg.instance.getCfgs();
    const claimsOf = (bossId: number): FirstKillClaims => this.checkAward(bossId) || [bossId, false, false, false];
    this._ownerData = rows.map(({ bossId }) => bossId).filter((id) => this.checkKill(id) && !claimsOf(id)[2]);
    this._otherData = rows
      .filter((row) => countsOnServer(row) && this.checkBoss(row.bossId) && !claimsOf(row.bossId)[3])
      .map(({ bossId }) => bossId);
    const isLit = this._ownerData.length > 0 || this._otherData.length > 0;
    RedPointCtrl.instance.setRPProperty("firstKillRP", isLit);
  }
}
