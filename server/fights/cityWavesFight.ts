import { copyMonsterId } from "../../content/copyMonster";
import { PomoCopyResolution, wave } from "../../src/modules/activityBossCity/messages";
import { jumpsOf, LAST_WAVE, P, WAVES_MAP } from "../../src/modules/activityBossCity/places";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import type { Run } from "../features/copies";
import { FloorFight } from "./FloorFight";

const WAVE_MS = 60_000;
const ASIDE = [6, 4] as const;

/**
 * Waves that grow, from the one where the player begins; those up to his best are skipped faster. Each wave that he has
 * reached counts at once.
 */
export function cityWavesFight(run: Run, first: number, best: number, reached: (wave: number) => void): FloorFight {
  const { room } = run;
  const { x, y } = room.grid.start;
  return new FloorFight(run, {
    first,
    last: LAST_WAVE,
    floorMs: WAVE_MS,
    // Beside the player: whoever is led across the map ends up below the counters.
    cell: room.grid.nearestFree({ x: x + ASIDE[0], y: y + ASIDE[1] }),
    monsters: (floor) => [copyMonsterId(WAVES_MAP, floor, true)],
    skips: (floor) => jumpsOf(BlendCfg.instance.getIntParam(floor > best ? P.jumpsAhead : P.jumps) ?? []),
    begins: (floor, start) => room.tell(wave, [floor, start + WAVE_MS]),
    // Without a jump it would read as the end.
    passed(ms, floor, skipped) {
      reached(floor + skipped);
      if (skipped > 0 && floor + skipped < LAST_WAVE) room.tell(PomoCopyResolution, [ms, floor, skipped]);
    },
  });
}
