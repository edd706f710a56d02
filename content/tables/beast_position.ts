import { num, pairs, table } from "../table";

/** The slots in which beasts fight. */
const t = table(
  "beast_position",
  { key: ["id"] },
  {
    id: num(),
    /** What it is bought with. One that can't be bought is there from its rebirth on. */
    itemCost: pairs(),
    eraLimit: num(),
    /** What it gives while no beast stands in it. */
    attr: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    beast_position: typeof t;
  }
}
