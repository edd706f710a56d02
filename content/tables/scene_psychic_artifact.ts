/*
 * Declares a list-shaped table keyed by psyhic and level; psyhic and psychic are two separate
 * columns, so giving both the same spelling would make them collide.
 */
import { num, pairs, table, text } from "../table";

const t = table(
  "scene_psychic_artifact",
  { key: ["psyhic", "level"], shape: "list" },
  {
    psyhic: num(),
    level: num(),
    mapId: num(),
    name: text(),
    condition: num(),
    award: pairs(),
    psychic: num(),
    psychicRes: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_psychic_artifact: typeof t;
  }
}
