import { num, pairs, table } from "../table";

/** The stages of cultivation: what each asks for, by kinds of tasks. */
const t = table("six_karma_task", { key: ["stage"] }, { stage: num(), task: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    six_karma_task: typeof t;
  }
}
