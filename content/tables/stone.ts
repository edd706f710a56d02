import { num, table } from "../table";

/** Gems, as the pits of equipment see them. */
const t = table(
  "stone",
  { key: ["id"] },
  {
    id: num(0),
    /** 1 to 4 for the pits of these numbers, 5 for the exclusive one. */
    type: num(3),
    level: num(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    stone: typeof t;
  }
}
