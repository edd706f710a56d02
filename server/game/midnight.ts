import { clock } from "./clock";
import type { Player } from "./Player";
import { World } from "./World";

const HOUR_MS = 3_600_000;
const runs = new Map<number, ((player: Player) => void)[]>();

/** Runs for everybody who is online when a new day begins. */
export const atMidnight = (run: (player: Player) => void): void => eachDay(0, run);

/** The same for what counts its days from another hour. */
export function eachDay(hour: number, run: (player: Player) => void): void {
  const known = runs.get(hour);
  if (known) known.push(run);
  else {
    runs.set(hour, [run]);
    wait(hour);
  }
}

/** Names the day that has begun at an hour. */
export const dayFrom = (hour: number): string => new Date(clock.now() - hour * HOUR_MS).toDateString();

/** Names the week by its Monday, which begins at an hour. */
export function weekFrom(hour: number): string {
  const now = new Date(clock.now() - hour * HOUR_MS);
  return new Date(now.getTime() - ((now.getDay() + 6) % 7) * 24 * HOUR_MS).toDateString();
}

/** A second late rather than a moment early: the clock must show the new day. */
function wait(hour: number): void {
  const next = new Date(clock.now());
  next.setHours(hour, 0, 1, 0);
  if (next.getTime() <= clock.now()) next.setDate(next.getDate() + 1);
  setTimeout(() => {
    for (const player of World.instance.online) for (const run of runs.get(hour) ?? []) run(player);
    World.instance.store.changed();
    wait(hour);
  }, next.getTime() - clock.now()).unref();
}
