import { ints, num, pairs, table, text } from "../table";

/** What has to be done before the spirit companion comes. */
const t = table(
  "psychic_task",
  { key: ["id"] },
  {
    id: num(),
    describe: text(),
    /** 206 counts days. */
    type: num(),
    /** The first number is the progress that is needed. */
    condition: ints(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    psychic_task: typeof t;
  }
}
