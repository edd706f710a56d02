import { cell, ints, lists, num, table } from "../table";

const t = table(
  "shooting_level",
  { key: ["level"] },
  {
    level: num(0),
    mapId: num(3),
    /** ms. */
    duration: num(5),
    /** The gun, then the partners beside it. */
    figures: ints(7),
    /** Where the partners stand, seen from the gun. */
    offsets: lists(8),
    /** Where the shots of each begin. */
    muzzles: lists(9),
    /** Who shoots from the begin. */
    firing: ints(10),
    /** [ms, dialogue] */
    dialogues: lists(11),
    boat: cell<readonly [path: string, y: number] | readonly []>([])(12),
    water: cell<readonly [path: string, x: number, y: number, z: number, scaleX: number, scaleY: number] | readonly []>(
      [],
    )(13),
    /** [how it starts, dialogue]; empty: at once. */
    start: ints(15),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    shooting_level: typeof t;
  }
}
