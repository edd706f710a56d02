import { num, pairs, table, text } from "../table";

/** What sharing the game brings: 1 for shares ever, 2 for friends who have come, 3 for today's share. */
const t = table(
  "invite_award",
  { key: ["id"] },
  { id: num(), type: num(), text: text(), need: num(), rewards: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    invite_award: typeof t;
  }
}
