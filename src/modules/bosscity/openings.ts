import { BlendCfg } from "../config/BlendCfg";
import { P } from "./places";

export type Opening = readonly [start: number, end: number];

/** When the last city is open on the day of a moment. */
export function openingsOf(time: number): readonly Opening[] {
  const [length = 0] = BlendCfg.instance.getIntParam(P.openMs) ?? [];
  const hours = BlendCfg.instance.getIntParam(P.openings) ?? [];
  return hours.flatMap((hour, i) => {
    if (i % 2 === 1) return [];
    const start = new Date(time).setHours(hour, hours[i + 1] ?? 0, 0, 0);
    return [[start, start + length] as const];
  });
}

/** The one that runs at a moment. */
export const openingAt = (time: number): Opening | null =>
  openingsOf(time).find(([start, end]) => start <= time && time < end) ?? null;
