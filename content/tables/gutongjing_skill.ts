import { mirrorSkill } from "../mirrorColumns";
import { table } from "../table";

/** Weapon skills of the first edition. */
const t = table("gutongjing_skill", { key: ["skillId"] }, mirrorSkill);
export default t;

declare module "../table" {
  interface Tables {
    gutongjing_skill: typeof t;
  }
}
