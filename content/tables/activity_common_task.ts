import { groups, num, pairs, table, text } from "../table";

/** `nodes[0][1][0]` is how much of the deed a task asks for. */
const t = table(
  "activity_common_task",
  { key: ["funcId", "id"] },
  { funcId: num(), id: num(), type: num(), des: text(), nodes: groups(), reward: pairs(), jump: num(), deed: text() },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_task: typeof t;
  }
}
