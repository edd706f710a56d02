import { num, table } from "../table";

/** Who can awaken, from which star on, and the skill that it brings. */
const t = table("partner_awaken", { key: ["occ"] }, { occ: num(), condition: num(), skill: num() });
export default t;

declare module "../table" {
  interface Tables {
    partner_awaken: typeof t;
  }
}
