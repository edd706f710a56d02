import { clock } from "./clock";
import type { Player } from "./Player";
import { days, endPeriods } from "./periods";
import { World } from "./World";

const LOOK_MS = 1000;
/** Days of players begin at midnight, of many fights in the morning. */
const HOURS = [0, 5];
const tells: ((player: Player) => void)[] = [];

/**
 * What a player has to hear anew when a day has begun, and whenever he comes, for the first time or after a lost line: all
 * that runs out, comes back or changes without him. Whoever tells it here need not think of days and lines any more.
 */
export function keepsTold(tell: (player: Player) => void): void {
  tells.push(tell);
}

export function tellAnew(player: Player): void {
  for (const tell of tells) {
    try {
      tell(player);
    } catch (error) {
      console.error("telling anew:", error);
    }
  }
}

/** Looked at once a second from the server's start on, whether somebody plays or not; for what the clock alone moves. */
export const eachSecond: (() => void)[] = [];

/** Lets days, weeks and seasons end in time. Answers how to stop it. */
export function watchTime(): () => void {
  const today = (): string => HOURS.map((hour) => days(hour).begin).join();
  let known = today();
  endPeriods();
  return clock.every(LOOK_MS, () => {
    endPeriods();
    for (const look of eachSecond) look();
    if (today() === known) return;
    known = today();
    for (const player of World.instance.online) tellAnew(player);
    World.instance.store.changed();
  });
}
