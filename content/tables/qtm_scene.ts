import { ints, num, table } from "../table";

/** The levels behind the bronze gate. */
const t = table(
  "qtm_scene",
  { key: ["levelId"] },
  {
    levelId: num(0),
    mapId: num(1),
    /** Clothes, weapon and wings of the hero. */
    defaultSkin: ints(2),
    /** The number that he begins with. */
    fight: num(3),
    /** Where he begins: [column, row]. */
    born: ints(4),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    qtm_scene: typeof t;
  }
}
