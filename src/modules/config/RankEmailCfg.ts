import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Row = RowOf<"rank_email">;

/** A place of a ranking, with who holds it and what it brings. */
export type RankPlace<T> = readonly [rank: number, entry: T | undefined, reward: Row];

/** Lists go no further, though the last row of a type is open to all behind. */
const LISTED = 50;
/** The element of an entry that holds its place. */
const PLACE = 4;

/** What the places of rankings bring, and what it takes to hold them. */
export class RankEmailCfg {
  static get instance(): RankEmailCfg {
    return accessor(RankEmailCfg);
  }

  getRankCfgByType(rankType: number): readonly Row[] {
    return DataCfg.rows("rank_email").filter((row) => row.rankType === rankType);
  }

  getRankEmailItem(rankType: number, rank: number): Row | undefined {
    return this.getRankCfgByType(rankType).find(
      ({ rankRange: [first = 0, last = 0] }) => first <= rank && rank <= last,
    );
  }

  getRankItem(rankType: number, rank: number): Row["rewards"] {
    return this.getRankEmailItem(rankType, rank)?.rewards ?? [];
  }

  /** The places from one on that bring something, whether somebody holds them or not. */
  getRankListData<T extends readonly unknown[]>(
    rankType: number,
    rows: readonly T[],
    firstRank: number,
    count = LISTED,
  ): RankPlace<T>[] {
    const holders = new Map(rows.map((row) => [row[PLACE], row]));
    return this.getPlaces(rankType, firstRank, count, (rank) => holders.get(rank));
  }

  /** The same for guilds, which stand in their order. */
  getFamilyRankListData<T>(rankType: number, rows: readonly T[], firstRank: number, count = LISTED): RankPlace<T>[] {
    return this.getPlaces(rankType, firstRank, count, (rank) => rows[rank - 1]);
  }

  private getPlaces<T>(
    rankType: number,
    firstRank: number,
    count: number,
    holderOf: (rank: number) => T | undefined,
  ): RankPlace<T>[] {
    const last = Math.min(LISTED, firstRank + count - 1);
    const ranks = Array.from({ length: Math.max(0, last - firstRank + 1) }, (_, i) => firstRank + i);
    return ranks.flatMap((rank) => {
      const reward = this.getRankEmailItem(rankType, rank);
      return reward ? [[rank, holderOf(rank), reward] as const] : [];
    });
  }
}
