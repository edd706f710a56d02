import { GlobalData } from "../../base/GlobalData";
import { tellIfLeft } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DrawTurnCfg } from "../config/DrawTurnCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Roll, TurnRecord, Win } from "./messages";

export const [ROUNDS, PETS] = [1, 3];
const POINTS = [
  ["drawTurnRP", ROUNDS],
  ["petDrawTrunRP", PETS],
] as const;

/** How the wheels stand that go round by round. */
export class DrawTurnModel {
  static get instance(): DrawTurnModel {
    return ModulesUtil.getInstance(DrawTurnModel);
  }

  /** Whose answers come next: they don't say it themselves. */
  _id = 0;
  private readonly records = new Map<number, TurnRecord>();
  private readonly rolls = new Map<number, Roll>();
  private readonly logs = new Map<number, readonly Win[]>();

  getDatabyid(turnId: number): TurnRecord | null {
    return this.records.get(turnId) ?? null;
  }

  roundOf(turnId: number): number {
    return this.getDatabyid(turnId)?.[1] ?? 1;
  }

  getRollDate(turnId: number): Roll | null {
    return this.rolls.get(turnId) ?? null;
  }

  /** The newest first. */
  getLogDate(turnId: number): readonly Win[] {
    return [...(this.logs.get(turnId) ?? [])].sort((a, b) => b[4] - a[4]);
  }

  getCostinfo(turnId: number, roundId: number) {
    return DrawTurnCfg.instance.getCost(turnId, roundId);
  }

  setRecord(record: TurnRecord): void {
    this.records.set(record[0], record);
    GlobalData.dispatcher.event("DRAW_TURN_UPDATE");
    this.checkRP();
  }

  setRoll(result: Roll): void {
    this.rolls.set(this._id, result);
    GlobalData.dispatcher.event("DRAW_TURN_RUNREPLY");
    tellIfLeft("DRAW_TURN_RUNREPLY", result[2]);
  }

  setLog(log: readonly Win[]): void {
    this.logs.set(this._id, log);
    GlobalData.dispatcher.event("DRAW_TURN_LOG_UPDATE");
  }

  checkRP(): void {
    for (const [name, turnId] of POINTS) {
      const { oneItem, oneCount } = this.getCostinfo(turnId, this.roundOf(turnId));
      RedPointCtrl.instance.setRPProperty(name, oneCount > 0 && getPropCountById(oneItem) >= oneCount);
    }
  }
}
