import type { Player } from "./Player";
import { World } from "./World";

const runs: ((player: Player) => void)[] = [];

/** Runs for everybody who is online when a new day begins. */
export function atMidnight(run: (player: Player) => void): void {
  runs.push(run);
  if (runs.length === 1) wait();
}

/** A second late rather than a moment early: the clock must show the new day. */
function wait(): void {
  const next = new Date().setHours(24, 0, 1, 0);
  setTimeout(() => {
    for (const player of World.instance.online) for (const run of runs) run(player);
    World.instance.store.changed();
    wait();
  }, next - Date.now()).unref();
}
