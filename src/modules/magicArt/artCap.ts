import { DataCfg } from "../config/DataCfg";

const [AT_FIRST, PER_REBIRTH] = [8, 2];

/** No art ever rises higher. */
export const highestArt = (): number => Math.max(0, ...DataCfg.rows("amulet_rise").map(({ level }) => level));

/** How far arts can be trained at a level of rebirth. */
export function artCap(rebirth: number): number {
  const place = DataCfg.rows("promotion").findIndex(({ level }) => level === rebirth);
  return Math.min(highestArt(), AT_FIRST + PER_REBIRTH * Math.max(0, place));
}
