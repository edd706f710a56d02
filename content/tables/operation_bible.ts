import { lists, num, pairs, table } from "../table";

/** What the passport of a festival brings: group 0 with its purchase, the others for finished tasks. */
const t = table(
  "operation_bible",
  { key: ["id"] },
  {
    id: num(),
    templateId: num(),
    type: num(),
    rechargeID: num(),
    nodes: lists(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_bible: typeof t;
  }
}
