import type { Leader } from "./messages";

/** The best are named, the ranks behind them stand for whole bands. */
export const NAMED = 3;

/** A row of the ranking: who holds it, or which ranks it stands for. */
export interface RankBand {
  readonly rank: number;
  readonly name: string;
}

/** Where the bands behind the named ranks begin; the last one ends at the last rank. */
export const BANDS = [4, 11, 21, 51, 101, 201, 501, 1001, 2001] as const;
export const PLAIN_BANDS = [4, 11, 51, 101, 201, 501, 1001, 1501, 2001, 5001] as const;
const LAST = 10_000;

export function rankRows(leaders: readonly Leader[], bands: readonly number[]): RankBand[] {
  const named = Array.from({ length: NAMED }, (_, i) => ({ rank: i + 1, name: leaders[i]?.[1] ?? "" }));
  return [...named, ...bands.map((rank, i) => ({ rank, name: `第${rank}-${(bands[i + 1] ?? LAST + 1) - 1}名` }))];
}
