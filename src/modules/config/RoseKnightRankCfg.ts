import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Range = RowOf<"rose_knight_rank">;
type Reward = Range["reward"][number];

const RANK = 4;

/** The rewards of the rose knights by rank. */
export class RoseKnightRankCfg {
  static get instance(): RoseKnightRankCfg {
    return accessor(RoseKnightRankCfg);
  }

  private readonly byType = groupBy(DataCfg.rows("rose_knight_rank"), (row) => row.rankId);

  getRankCfgByType(rankType: number): Range[] | undefined {
    return this.byType.get(rankType);
  }

  getRankItem(rankType: number, rank: number, all: true): readonly Reward[] | undefined;
  getRankItem(rankType: number, rank: number, all?: false): Reward | undefined;
  /** The first reward of a rank, or all of them. Ranks behind the last range share its reward. */
  getRankItem(rankType: number, rank: number, all = false): readonly Reward[] | Reward | undefined {
    const rows = this.byType.get(rankType) ?? [];
    const row = rows.find(
      ({ rankRange: [first = 0, last = 0] }, i) => rank >= first && (rank <= last || i === rows.length - 1),
    );
    return all ? row?.reward : row?.reward[0];
  }

  getRankEmailItem(rankType: number, rank: number): Range | undefined {
    return this.byType.get(rankType)?.find(({ rankRange: [first = 0, last = 0] }) => rank >= first && rank <= last);
  }

  /** A line for every rank of the ranges: the rank, who holds it, and its reward. */
  getRankListData<T extends readonly unknown[]>(
    rankType: number,
    ranks: readonly T[],
    startRank = 1,
  ): [rank: number, entry: T | undefined, row: Range][] {
    const holders = new Map(ranks.map((entry) => [entry[RANK], entry]));
    const lines: [number, T | undefined, Range][] = [];
    for (const row of this.byType.get(rankType) ?? []) {
      const [first = 0, last = 0] = row.rankRange;
      for (let rank = Math.max(first, startRank); rank <= last; rank++) lines.push([rank, holders.get(rank), row]);
    }
    return lines;
  }
}
