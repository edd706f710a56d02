import { num, table, text } from "../table";

/** Who can fight beside a player. */
const t = table("partner", { key: ["id"] }, { id: num(), name: text(), res: num(), groupType: num() });
export default t;

declare module "../table" {
  interface Tables {
    partner: typeof t;
  }
}
