/*
 * Answers what a hunt costs, shows and rewards from its `treasure` row, and what it can give from
 * the prizes, which are grouped by type once at construction. An unknown type gives zeros or an
 * empty list instead of null.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Prize = RowOf<"treasure_pool">;

/** What the treasure hunts cost, promise and hold. */
export class TreasureCfg {
  static get instance(): TreasureCfg {
    return accessor(TreasureCfg);
  }

  private readonly pools = groupBy(DataCfg.rows("treasure_pool"), ({ type }) => type);

  /**
   * `grade` is an index from 0 into the costs; one beyond their end gives [0, 0].
   */
  getItemConditionByGrad(type: number, grade: number): readonly [itemId: number, count: number] {
    return this.row(type)?.costs[grade] ?? [0, 0];
  }

  /** Three lines of items. */
  getItemShow(type: number): readonly (readonly number[])[] {
    return this.row(type)?.shown ?? [];
  }

  getMaxBlessingByType(type: number): number {
    return this.row(type)?.maxBlessing ?? 0;
  }

  getfirstRewardByGrad(type: number, grade: number): readonly number[] {
    return this.row(type)?.firstRewards[grade] ?? [];
  }

  getBestIdByType(type: number): readonly number[] {
    return this.row(type)?.best ?? [];
  }

  getPool(type: number): readonly Prize[] {
    return this.pools.get(type) ?? [];
  }

  /** The hunt that a key opens. */
  getTypeByKey(itemId: number): number | null {
    // Compares only the item of the first cost, so a key used just by later grades finds nothing.
    return DataCfg.rows("treasure").find(({ costs }) => costs[0]?.[0] === itemId)?.type ?? null;
  }

  private row(type: number): RowOf<"treasure"> | null {
    return DataCfg.getCfgById("treasure", type);
  }
}
