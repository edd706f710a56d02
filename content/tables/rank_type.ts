import { num, table, text } from "../table";

const t = table(
  "rank_type",
  { key: ["id"] },
  {
    id: num(),
    name: text(),
    /** 1: the player hears when his place changes. */
    showChange: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    rank_type: typeof t;
  }
}
