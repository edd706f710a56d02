/*
 * Sets up a FloorFight with the monsters of the tomb table and tells the room when a floor begins
 * or is passed.
 */
import { AcientTombCfg } from "../../src/modules/config/AcientTombCfg";
import { tombFloor, tombSettled } from "../../src/modules/teamacient/messages";
import type { Run } from "../features/copies";
import { FloorFight } from "./FloorFight";

const FLOOR_MS = 60_000;
const SKIPS = [
  [15_000, 2],
  [30_000, 1],
] as const;

/** The tower that a team climbs. */
export function teamTombFight(run: Run): FloorFight {
  const { room } = run;
  const { instance: table } = AcientTombCfg;
  return new FloorFight(run, {
    last: table.maxLevel,
    floorMs: FLOOR_MS,
    monsters: (floor) => [table.getMonsterShow(floor)],
    skips: () => SKIPS,
    begins(floor, start) {
      // Limits count from the start of a floor, but the room is told points in time: a start at
      // 1,000,000 gives 1,015,000 for two floors and 1,030,000 for one.
      const skips = SKIPS.map(([limit, floors]) => [start + limit, floors] as const);
      room.tell(tombFloor, [floor, start + FLOOR_MS, skips, floor === table.maxLevel]);
    },
    passed(ms, floor, skipped) {
      // What the last floor brings is told with the end.
      if (floor + skipped < table.maxLevel) room.tell(tombSettled, [ms, floor, skipped]);
    },
  });
}
