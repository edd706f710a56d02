import { cell, ints, num, table } from "../table";

/** [ms, kind, gate, row of its look or of what it gives, [pixels from the middle of the lane, pixels below the top]] */
export type ShootingUnit = readonly [
  time: number,
  kind: number,
  gate: string,
  row: number,
  place: readonly [x: number, y: number],
];

/** What comes down the river, and when. */
const t = table(
  "shooting_detail",
  { key: ["level"] },
  {
    level: num(0),
    units: cell<readonly ShootingUnit[]>([])(1),
    /** ms at which the boss is announced. */
    warnings: ints(2),
    /** ms at which the ground under him begins to glow, and at which he strikes; 0 for never. */
    bossReady: num(3),
    bossStrike: num(4),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    shooting_detail: typeof t;
  }
}
