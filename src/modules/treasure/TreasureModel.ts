import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { TreasureCfg } from "../config/TreasureCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Find, HuntState } from "./messages";

/** The function of each hunt, by its type. */
export const hunts = [92, 93, 94] as const;

/** How the treasure hunts stand for the player. */
export class TreasureModel {
  static get instance(): TreasureModel {
    return ModulesUtil.getInstance(TreasureModel);
  }

  runXunbaoReply: readonly [type: number, code: number, items: readonly number[]] | null = null;
  private readonly states = new Map<number, HuntState>();
  private readonly all = new Map<number, readonly Find[]>();
  private readonly own = new Map<number, readonly Find[]>();

  getBlessing(type: number): number {
    return this.states.get(type)?.[1] ?? 0;
  }

  /** Whether a single draw costs nothing now. */
  fistMianFei(type: number): boolean {
    return this.states.get(type)?.[2] === 1;
  }

  /** 0 while the reward of the first draw is still to come. */
  getfistFlag(type: number): number {
    return this.states.get(type)?.[3] ?? 1;
  }

  /** When a single draw is free again; 0 for hunts without free draws. */
  getNextFree(type: number): number {
    return this.states.get(type)?.[4] ?? 0;
  }

  getKaiQi(type: number): boolean {
    return FuncOpenModel.instance.getFuncIsOpen(hunts[type] ?? 0);
  }

  getSvrBroadcast(type: number): readonly Find[] | null {
    return this.all.get(type) ?? null;
  }

  getSelfBroadcast(type: number): readonly Find[] {
    return this.own.get(type) ?? [];
  }

  getTreasureTypeByFuncId(funcId: number): number {
    return (hunts as readonly number[]).indexOf(funcId);
  }

  set state(state: HuntState) {
    this.states.set(state[0], state);
    this.panduianRp();
    GlobalData.dispatcher.event("BLESSING_UPDATE");
  }

  setFinds(type: number, all: readonly Find[], own: readonly Find[]): void {
    this.all.set(type, all);
    this.own.set(type, own);
    GlobalData.dispatcher.event("SEVER_BROADCAST_LIST");
    GlobalData.dispatcher.event("SELF_BROADCAST_LIST");
  }

  /** A hunt is lit while it can be had for nothing, or a key for it lies in the bag. */
  panduianRp(): void {
    for (const type of hunts.keys()) {
      const [key] = TreasureCfg.instance.getItemConditionByGrad(type, 0);
      const isLit = this.fistMianFei(type) || BagModel.instance.getItemCountById(key) > 0;
      RedPointCtrl.instance.setRPProperty(`treasureRp${type}`, isLit && this.getKaiQi(type));
    }
  }
}
