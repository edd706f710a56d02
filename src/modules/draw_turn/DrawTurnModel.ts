import { GlobalData } from "../../base/GlobalData";
import { tellAtOnce } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DrawTurnCfg } from "../config/DrawTurnCfg";
import { DrawTurnUnitCfg } from "../config/DrawTurnUnitCfg";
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

  /** Whose winners come next: the answer doesn't say it itself. */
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

  /** A wheel's page takes what was drawn there, and tells it when the wheel stands still. */
  takeRoll(turnId: number): Roll | null {
    const roll = this.rolls.get(turnId) ?? null;
    this.rolls.delete(turnId);
    return roll;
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

  /** What was drawn says on which wheel; only the last pet of a round comes without a name. */
  setRoll(result: Roll): void {
    const [, [unitId = 0], rewards] = result;
    const turnId = DrawTurnUnitCfg.instance.getCfgById(unitId)?.turnId ?? PETS;
    this.rolls.set(turnId, result);
    GlobalData.dispatcher.event("DRAW_TURN_RUNREPLY");
    if (this.takeRoll(turnId)) tellAtOnce(rewards);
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
