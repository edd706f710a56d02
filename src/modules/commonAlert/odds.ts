import { openAlert, type Prize } from "./openAlert";

/** Prizes that are drawn from together. */
export interface OddsGroup {
  readonly title: string;
  readonly odds: readonly (readonly [prize: Prize, chance: string])[];
}

/** What a draw's row says of its prizes: each an item, its count and its weight. */
export interface DrawRow {
  readonly bigaward: readonly Prize[];
  readonly pool: readonly Prize[];
}

const percent = (share: number, decimals = 2): string => `${(share * 100).toFixed(decimals)}%`;

/** The chances as the server rolls: each prize by its weight among all. */
export function oddsOf({ bigaward, pool }: DrawRow, decimals?: number): OddsGroup[] {
  const total = [...bigaward, ...pool].reduce((sum, [, , weight = 0]) => sum + weight, 0);
  const groupOf = (title: string, prizes: readonly Prize[]): OddsGroup => ({
    title,
    odds: prizes.map((prize) => [prize, percent((prize[2] ?? 0) / (total || 1), decimals)]),
  });
  return [groupOf("大奖", bigaward), groupOf("普通奖励", pool)].filter(({ odds }) => odds.length > 0);
}

export const showOdds = (row: DrawRow): void => openAlert(902209, oddsOf(row));
