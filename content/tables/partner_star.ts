import { memberStar } from "../companionColumns";
import { pairs, table } from "../table";

const t = table(
  "partner_star",
  { key: ["occ", "star"] },
  { ...memberStar, /** What their story pays once at this star. */ storyAward: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    partner_star: typeof t;
  }
}
