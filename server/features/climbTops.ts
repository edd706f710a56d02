import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { worldPart } from "../game/World";

const KEPT_DAYS = 2;

type First = readonly [playerId: number, time: number];

/** Who was the first at the top on each of the last days, by server. */
const tops = worldPart("climbTops", () => ({ days: {} as Record<number, Record<number, First>> }));

const midnight = (): number => new Date(clock.now()).setHours(0, 0, 0, 0);

/** Only the first of a day counts. */
export function reachedTop({ id, role: { serverId } }: Player): void {
  const part = tops();
  const today = midnight();
  const first = (part.days[today] ??= {});
  first[serverId] ??= [id, clock.now()];
  const kept = Object.keys(part.days).map(Number).sort().slice(-KEPT_DAYS);
  for (const day of Object.keys(part.days)) if (!kept.includes(Number(day))) delete part.days[Number(day)];
}

export function firstOfYesterday(serverId: number): First | undefined {
  const yesterday = new Date(midnight() - 1).setHours(0, 0, 0, 0);
  return tops().days[yesterday]?.[serverId];
}
