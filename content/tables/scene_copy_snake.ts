import { ints, num, table } from "../table";

/** Who is met in the mine of the snakes, and the path nodes of where. */
const t = table("scene_copy_snake", { key: ["occ"] }, { occ: num(), isBoss: num(), nodes: ints() });
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_snake: typeof t;
  }
}
