import type { RowOf } from "../../../content/table";
import type { PlateReward } from "../baopan/messages";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export interface PlatePrize {
  readonly reward: PlateReward;
  readonly weight: number;
  readonly isGreat: boolean;
}

export interface PlateTask {
  readonly taskId: number;
  readonly rewardCount: number;
  readonly reward: readonly [itemId: number, count: number];
}

export const PLATE_POOLS = [1, 2, 3, 4, 5, 6] as const;
/** How often a pool pays in a round of the second plate. */
const [ONCE, TWICE] = [1, 2];

const prizeOf = ([itemId = 0, count = 0, weight = 0, pool = 0]: readonly number[], isGreat: boolean): PlatePrize => ({
  reward: [itemId, count, pool],
  weight,
  isGreat,
});

/** What lies on the treasure plates. */
export class BaopanCfg {
  static get instance(): BaopanCfg {
    return accessor(BaopanCfg);
  }

  getCfg(type: number): RowOf<"baopan"> | null {
    return DataCfg.getCfgById("baopan", type);
  }

  prizesOf(type: number): PlatePrize[] {
    const { pool = [], bigaward = [] } = this.getCfg(type) ?? {};
    return [...pool.map((row) => prizeOf(row, false)), ...bigaward.map((row) => prizeOf(row, true))];
  }

  tasksOf(type: number): PlateTask[] {
    return (this.getCfg(type)?.tasks ?? []).map(([rewardCount = 0, itemId = 0, count = 0], i) => ({
      taskId: i + 1,
      rewardCount,
      reward: [itemId, count],
    }));
  }

  /** A pool with a great prize pays once a round, any other twice. */
  limitOf(type: number, pool: number): number {
    return this.prizesOf(type).some(({ reward, isGreat }) => isGreat && reward[2] === pool) ? ONCE : TWICE;
  }
}
