import { ints, num, table } from "../table";

/** Scenes that are open at certain hours. */
const t = table(
  "scene_limittime",
  { key: ["id"] },
  {
    id: num(0),
    mapId: num(1),
    /** Monday is 1, Sunday 7. */
    weekdays: ints(4),
    /** [hour, minute] */
    opens: ints(6),
    closes: ints(7),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_limittime: typeof t;
  }
}
