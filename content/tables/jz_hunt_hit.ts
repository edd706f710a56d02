import { num, pairs, table } from "../table";

/** What the damage that a guild has dealt brings each member. */
const t = table(
  "jz_hunt_hit",
  { key: ["id"] },
  {
    id: num(0),
    need: num(1),
    award: pairs(2),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    jz_hunt_hit: typeof t;
  }
}
