/** Something that can be drawn: the more it weighs among the others, the oftener. */
export interface Weighted {
  readonly weight: number;
}

const weightOf = (rows: readonly Weighted[]): number => rows.reduce((sum, { weight }) => sum + weight, 0);

/** The one that a roll from 0 to 1 hits. The server draws by it. */
export function drawnAt<T extends Weighted>(rows: readonly T[], roll: number): T | null {
  let left = roll * weightOf(rows);
  return rows.find(({ weight }) => (left -= weight) < 0) ?? rows.at(-1) ?? null;
}

/** How likely each of them is, from 0 to 1: the odds that players are shown. */
export function chancesOf(rows: readonly Weighted[]): number[] {
  const all = weightOf(rows);
  return rows.map(({ weight }) => (all > 0 ? weight / all : 0));
}
