import type { RowOf } from "../../../content/table";
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { getPropCountById } from "../common/costs";
import { isCurrency } from "../common/itemIds";
import { getItemQualityById } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { DrawGiftCfg, type SpaceGift, SpaceGiftCfg } from "../config/drawGiftTables";
import { DrawPoolCfg, DrawUnitCfg } from "../config/drawTables";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type * as messages from "./messages";
import { priceOf } from "./price";

type Pool = RowOf<"draw_pool">;
type Unit = RowOf<"draw_unit">;
type Drawn = Replied<typeof messages.drawn>;

const TEN = 10;
const CHOICE_QUALITY = 5;
/** The pools behind the red points of the pages. */
const POOL_POINTS = [
  ["drawRp", 391],
  ["drawSpaceRp", 460],
  ["drawLimitRp", 465],
  ["guanghuanDrawRp", 431],
] as const;
const GIFT_POINTS = ["drawjfRp", "drawfqRp", "drawoqRp"] as const;
const GOOD_LUCK = 3;
/** By the pages of the gifts. */
export const SPACE_POINTS = ["drawbzRp", "drawlbRp", "drawkzRp", "drawlcRp"] as const;

export const keyOf = (funcId: number): string => `local_${funcId}`;

/** How the card draw stands: its pools, and what draws have earned. */
export class DrawModel {
  static get instance(): DrawModel {
    return ModulesUtil.getInstance(DrawModel);
  }

  /** The pool of the page that is open; 0 when it has none. */
  private _poolId = 0;
  _XFCoin = 0;
  _giftCount: readonly number[] | null = null;
  _giftSpace:
    | readonly [taken: readonly number[], progress: readonly [readonly messages.SpaceProgress[]], end: number]
    | null = null;
  private readonly pools = new Map<number, messages.PoolState>();
  private taken: readonly (readonly [type: number, gift: number])[] = [];
  private drawn: Drawn | null = null;

  get poolId(): number {
    return this._poolId;
  }

  set poolId(value: number) {
    this._poolId = value;
    GlobalData.dispatcher.event("DRAW_UPDATE_STATE");
  }

  /** The unit that the player wants more often. */
  get highId(): number {
    return this.pools.get(this._poolId)?.[2] ?? 0;
  }

  get _totalPoolDrawCount(): number {
    return this.pools.get(this._poolId)?.[1] ?? 0;
  }

  /** The page of a function opens: with the pool that was chosen for it, as far as it is still there. */
  initPool(funcId: number): void {
    const pools = this.getPool(funcId);
    this.poolId = pools[Number(deviceStorage.get(keyOf(funcId)) ?? 0)] ?? pools[0] ?? 0;
  }

  getPool(funcId: number): readonly number[] {
    return DrawPoolCfg.instance.getPoolsOf(funcId).map(({ id }) => id);
  }

  getPoolState([code, , , , all]: Replied<typeof messages.poolState>): void {
    if (code !== 0) return;
    for (const state of all) this.pools.set(state[0], state);
    GlobalData.dispatcher.event("DRAW_UPDATE_STATE");
  }

  setDrawn(drawn: Drawn): void {
    this.drawn = drawn;
    GlobalData.dispatcher.event("DRAW_RESFIELDS", [drawn]);
  }

  /** The page of a function takes the answer to a draw from one of its pools, and shows it in its own time. */
  takeDrawn(funcId: number): Drawn | null {
    const { drawn } = this;
    if (!drawn || DrawPoolCfg.instance.getConfig(drawn[1])?.funcId !== funcId) return null;
    this.drawn = null;
    return drawn;
  }

  /** What several draws from the open pool cost. */
  costOf(draws: number): messages.Reward {
    const pool = DrawPoolCfg.instance.getConfig(this._poolId);
    return pool ? priceOf(pool, draws, getPropCountById) : [0, 0];
  }

  /** What the player may choose to come more often. */
  getChoices(): readonly Unit[] {
    return DrawUnitCfg.instance
      .getPool(this._poolId)
      .filter(({ rewards }) => getItemQualityById(rewards[0]?.[0] ?? 0) >= CHOICE_QUALITY);
  }

  /** What the next draws surely bring, and how many they are. */
  getTargetReward(): readonly [reward: messages.Reward | null, draws: number] {
    const drawn = this._totalPoolDrawCount;
    const [next] = DataCfg.rows("draw_unit_special")
      .filter(({ poolId, times }) => poolId === this._poolId && times > drawn)
      .sort((a, b) => a.times - b.times);
    const reward = next && DrawUnitCfg.instance.getConfig(next.unitId)?.rewards[0];
    return next && reward ? [reward, next.times - drawn] : [null, 0];
  }

  checkPool(): void {
    for (const [name, poolId] of POOL_POINTS) this.checkRp(name, DrawPoolCfg.instance.getConfig(poolId));
  }

  /** Lights when items pay for a draw, or for ten where ten are cheaper; what currencies pay for is no news. */
  private checkRp(name: (typeof POOL_POINTS)[number][0], pool: Pool | null): void {
    const draws = pool?.discounts.some(([count]) => count === TEN) ? TEN : 1;
    const isPayable = pool?.price.some(
      ([itemId, count]) => !isCurrency(itemId) && getPropCountById(itemId) >= count * draws,
    );
    RedPointCtrl.instance.setRPProperty(name, isPayable ?? false);
  }

  // ---- gifts for draws of ten

  getGiftState([, counters, taken]: Replied<typeof messages.gifts>): void {
    this._giftCount = counters;
    this.taken = taken;
    this.giftRed();
    GlobalData.dispatcher.event("DRAW_GIFT_STATE");
  }

  /** 1 points, 2 bad luck, 3 good luck. */
  getNum(type: number): number {
    return this._giftCount?.[type - 1] ?? 0;
  }

  /** 0 while it hasn't been taken. */
  getState(type: number, gift: number): 0 | 1 {
    return this.taken.some(([t, g]) => t === type && g === gift) ? 1 : 0;
  }

  /** A gift for no luck at all asks for just that. */
  isReached(type: number, need: number): boolean {
    const reached = this.getNum(type);
    return type === GOOD_LUCK && need === 0 ? reached === 0 : reached >= need;
  }

  giftRed(): void {
    for (const [i, name] of GIFT_POINTS.entries()) {
      const isDue = DrawGiftCfg.instance
        .getGiftArray(i + 1)
        .some(
          ({ gift, need, price }) =>
            this.getState(i + 1, gift) === 0 && this.isReached(i + 1, need) && canPay(price[0]),
        );
      RedPointCtrl.instance.setRPProperty(name, this._giftCount !== null && isDue);
    }
  }

  // ---- gifts for draws of spirits

  spaceGift([, taken, progress, end]: Replied<typeof messages.spaceGifts>): void {
    this._giftSpace = [taken, progress, end];
    this.spaceRp();
    GlobalData.dispatcher.event("DRAW_GIFT_SPACE");
  }

  spaceArry(page: number): readonly SpaceGift[] {
    return SpaceGiftCfg.instance.getPools(page);
  }

  getGiftData(id: number): readonly [kind: number, reached: number, needed: number] {
    return this._giftSpace?.[1][0].find(([gift]) => gift === id)?.[1][0] ?? [0, 0, 0];
  }

  isSpaceGiftTaken(id: number): boolean {
    return this._giftSpace?.[0].includes(id) ?? false;
  }

  spaceRp(): void {
    for (const [i, name] of SPACE_POINTS.entries()) {
      const isDue = this.spaceArry(i + 1).some(({ id, rechargeId, price }) => {
        const [, reached, needed] = this.getGiftData(id);
        return needed > 0 && reached >= needed && rechargeId === 0 && !this.isSpaceGiftTaken(id) && canPay(price[0]);
      });
      RedPointCtrl.instance.setRPProperty(name, isDue);
    }
  }
}

const canPay = (price: messages.Reward | undefined): boolean => !price || getPropCountById(price[0]) >= price[1];
