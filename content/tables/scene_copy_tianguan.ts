import { num, table } from "../table";

/** The gates that the monsters of the field lead to. */
const t = table(
  "scene_copy_tianguan",
  { key: ["level"] },
  {
    mapId: num(0),
    level: num(1),
    /** Waves to beat on the field before the gate opens. */
    waves: num(3),
    boss: num(4),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_tianguan: typeof t;
  }
}
