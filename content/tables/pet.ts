import { member } from "../companionColumns";
import { num, table, text } from "../table";

/** What can fight beside a player on four feet, on wings or on its belly. */
const t = table("pet", { key: ["occ"] }, { ...member, res: text(), randSkillCount: num(), talk: text() });
export default t;

declare module "../table" {
  interface Tables {
    pet: typeof t;
  }
}
