import { num, table, text } from "../table";

/** What players of the app's own channel are asked to buy, by product. */
const t = table("channel_task", { key: ["id"] }, { id: num(), name: text(), jump: num() });
export default t;

declare module "../table" {
  interface Tables {
    channel_task: typeof t;
  }
}
