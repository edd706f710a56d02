import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Row = RowOf<"rank_email">;

/** A place of a ranking, with who holds it and what it brings. */
export type RankPlace<T> = readonly [rank: number, entry: T | undefined, reward: Row];

/** What the places of rankings bring. */
export class RankEmailCfg {
  static get instance(): RankEmailCfg {
    return accessor(RankEmailCfg);
  }

  getRankCfgByType(rankType: number): readonly Row[] {
    return DataCfg.rows("rank_email").filter((row) => row.rankType === rankType);
  }

  /** The places from one on, whether somebody holds them or not. */
  getRankListData<T>(rankType: number, rows: readonly T[], firstRank: number, count = 8): RankPlace<T>[] {
    const rewards = this.getRankCfgByType(rankType);
    const rewardOf = (rank: number): Row | undefined =>
      rewards.find(({ rankRange: [first = 0, last = 0] }) => first <= rank && rank <= last) ?? rewards.at(-1);
    return Array.from({ length: count }, (_, i) => firstRank + i).flatMap((rank) => {
      const reward = rewardOf(rank);
      return reward ? [[rank, rows[rank - 1], reward] as const] : [];
    });
  }

  getFamilyRankListData<T>(rankType: number, rows: readonly T[], firstRank: number): RankPlace<T>[] {
    return this.getRankListData(rankType, rows, firstRank);
  }
}
