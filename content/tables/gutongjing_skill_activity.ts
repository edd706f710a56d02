import { mirrorSkill } from "../mirrorColumns";
import { table } from "../table";

/** Weapon skills of the second edition. */
const t = table("gutongjing_skill_activity", { key: ["skillId"] }, mirrorSkill);
export default t;

declare module "../table" {
  interface Tables {
    gutongjing_skill_activity: typeof t;
  }
}
