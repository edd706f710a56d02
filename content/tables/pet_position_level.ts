import { positionLevel } from "../companionColumns";
import { table } from "../table";

/** The levels of the three positions, whoever stands there. */
const t = table("pet_position_level", { key: ["groupType", "level"] }, positionLevel);
export default t;

declare module "../table" {
  interface Tables {
    pet_position_level: typeof t;
  }
}
