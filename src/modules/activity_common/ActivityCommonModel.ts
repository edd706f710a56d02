import { ModulesUtil } from "../common/ModulesUtil";
import type { DrawRecord, PackRecord, SinglePay, TaskInfo } from "./messages";

/** What a player has done in one common activity; which parts are used depends on its kind. */
export interface ActivityState {
  /** When it ends, on the server's clock. */
  end: number;
  draw: DrawRecord | null;
  gift: PackRecord | null;
  tasks: ReadonlyMap<number, TaskInfo>;
  /** How far he is in all: rebate points, or money paid. */
  total: number;
  claimed: ReadonlySet<number>;
  /** By row: packs bought, exchanges made, states of tiers. */
  counts: ReadonlyMap<number, number>;
  singlePays: readonly SinglePay[];
}

const NOTHING: ActivityState = {
  end: 0,
  draw: null,
  gift: null,
  total: 0,
  singlePays: [],
  tasks: new Map(),
  claimed: new Set(),
  counts: new Map(),
};
const CLAIMABLE = 1;

/** The state of all activities that are made of rows alone, and which of them each window shows. */
export class ActivityCommonModel {
  static get instance(): ActivityCommonModel {
    return ModulesUtil.getInstance(ActivityCommonModel);
  }

  private readonly states = new Map<number, ActivityState>();
  private readonly bound = new Map<number, number>();

  update(subFuncId: number, changes: Partial<ActivityState>): void {
    this.states.set(subFuncId, { ...this.of(subFuncId), ...changes });
  }

  private of(subFuncId: number): ActivityState {
    return this.states.get(subFuncId) ?? NOTHING;
  }

  setBindPanel(windowId: number, subFuncId: number): void {
    this.bound.set(windowId, subFuncId);
  }

  getBindFuncId(windowId: number): number {
    return this.bound.get(windowId) ?? 0;
  }

  getEndTime(subFuncId: number): number {
    return this.of(subFuncId).end;
  }

  getBaseDraw(subFuncId: number): DrawRecord | null {
    return this.of(subFuncId).draw;
  }

  getBaseGift(subFuncId: number): PackRecord | null {
    return this.of(subFuncId).gift;
  }

  getBuyGiftNum(subFuncId: number, rowId: number): number {
    return this.of(subFuncId).counts.get(rowId) ?? 0;
  }

  getTaskInfo(subFuncId: number, rowId: number): TaskInfo | null {
    return this.of(subFuncId).tasks.get(rowId) ?? null;
  }

  getTotalRebate(subFuncId: number): number {
    return this.of(subFuncId).total;
  }

  getGettedRebate(subFuncId: number, rowId: number): boolean {
    return this.of(subFuncId).claimed.has(rowId);
  }

  /** 0 short of the tier, 1 claimable, 2 claimed. */
  getCumulatePayState(subFuncId: number, rowId: number): number {
    return this.of(subFuncId).counts.get(rowId) ?? 0;
  }

  getCumulatePayTotalMoney(subFuncId: number): number {
    return this.of(subFuncId).total;
  }

  getSinglePayReward(subFuncId: number, rowId: number): SinglePay | null {
    return this.of(subFuncId).singlePays.find(([id]) => id === rowId) ?? null;
  }

  getSinglePayState([, , waiting]: SinglePay): number {
    return waiting > 0 ? CLAIMABLE : 0;
  }

  getExchageCount(subFuncId: number, rowId: number): number {
    return this.of(subFuncId).counts.get(rowId) ?? 0;
  }

  /** Some rows wait until another one has been exchanged. */
  isExchageUnlock(subFuncId: number, condition: number): boolean {
    return condition === 0 || this.getExchageCount(subFuncId, condition) > 0;
  }

  getRankEndTime(subFuncId: number): number {
    return this.of(subFuncId).end;
  }
}
