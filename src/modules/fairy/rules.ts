/** Where the owner of an escort is met. */
export const ROAD = 2255;

// Global parameters: how often a player may help in a day, how often one escort can be helped with, and how many
// escorts a player may send in a day.
export const [ASSISTS_A_DAY, ASSISTS_EACH, SENT_A_DAY] = [31006, 31007, 31008] as const;

const LUCK_STEP = 10;
const HELPER_SHARE = 0.3;

/** What the luck of an escort makes of its rewards, in per cent. */
export const percentageOf = (luck: number): number => 100 + LUCK_STEP * luck;

type Items = readonly (readonly [itemId: number, count: number])[];

/** The owner gets all of it, whoever helps a part as large as his help: nobody loses by it. */
export function rewardsOf(award: Items, percentage: number, isOwn: boolean): Items {
  const share = (percentage / 100) * (isOwn ? 1 : HELPER_SHARE);
  return award.map(([id, count]) => [id, Math.max(1, Math.floor(count * share))]);
}
