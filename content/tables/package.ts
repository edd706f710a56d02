import { num, pairs, table } from "../table";

/** What a usable item gives. */
const t = table(
  "package",
  { key: ["id"] },
  {
    id: num(0),
    rewards: pairs(1),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    package: typeof t;
  }
}
