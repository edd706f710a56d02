import { ints, num, pairs, table } from "../table";

/** What signing in brings who owns the halo, day by day, for the stars of a range. */
const t = table(
  "protagonist_sign_in",
  { key: ["id"] },
  { id: num(0), levelRange: ints(1), day: num(2), award: pairs(3) },
);
export default t;

declare module "../table" {
  interface Tables {
    protagonist_sign_in: typeof t;
  }
}
