import { positionLevel } from "../companionColumns";
import { table } from "../table";

/** The levels of the three positions, whoever stands there. */
const t = table("partner_level", { key: ["groupType", "level"] }, positionLevel);
export default t;

declare module "../table" {
  interface Tables {
    partner_level: typeof t;
  }
}
