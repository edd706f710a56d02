import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { TreasureCfg } from "../config/TreasureCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { hunts, huntTypes } from "./hunts";
import type { Find, HuntState } from "./messages";

const FIRST_HUNTS = [0, 1, 2, 3, 4];

/** How the treasure hunts stand for the player. */
export class TreasureModel {
  static get instance(): TreasureModel {
    return ModulesUtil.getInstance(TreasureModel);
  }

  /** Records that are picked among those in a bag. */
  selectItem: readonly ItemRecord[] = [];
  runXunbaoReply: readonly [type: number, code: number, items: readonly number[]] | null = null;
  private readonly states = new Map<number, HuntState>();
  private readonly all = new Map<number, readonly Find[]>();
  private readonly own = new Map<number, readonly Find[]>();

  /** The hunts that the page of the amulets leads to. */
  get _xunBaoListIndex(): readonly number[] {
    return FIRST_HUNTS.filter((type) => this.getKaiQi(type));
  }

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

  /** What the draws have left, to be spent in the exchange. */
  getCoupon(type: number): number {
    return PlayerModel.instance.getCurrencyById(hunts[type]?.coupon ?? 0);
  }

  getKaiQi(type: number): boolean {
    return FuncOpenModel.instance.getFuncIsOpen(hunts[type]?.funcId ?? 0);
  }

  getSvrBroadcast(type: number): readonly Find[] | null {
    return this.all.get(type) ?? null;
  }

  getSelfBroadcast(type: number): readonly Find[] {
    return this.own.get(type) ?? [];
  }

  getTreasureTypeByFuncId(funcId: number): number {
    return huntTypes.find((type) => hunts[type]?.funcId === funcId) ?? -1;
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
    for (const type of huntTypes) RedPointCtrl.instance.setRPProperty(`treasureRp${type}`, this.canDraw(type));
  }

  canDraw(type: number): boolean {
    const [key] = TreasureCfg.instance.getItemConditionByGrad(type, 0);
    return this.getKaiQi(type) && (this.fistMianFei(type) || BagModel.instance.getItemCountById(key) > 0);
  }
}
