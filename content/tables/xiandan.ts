import { num, pairs, table } from "../table";

/** Elixirs: what each one gives. The last two digits of an id are the kind, the third to last is the grade. */
const t = table(
  "xiandan",
  { key: ["id"] },
  {
    id: num(0),
    attrs: pairs(1),
    /** [rank, how many can be taken in all from that rank on] */
    limits: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xiandan: typeof t;
  }
}
