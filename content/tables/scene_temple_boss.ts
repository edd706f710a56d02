/*
 * Declares a list-shaped table keyed by occ, so level is an ordinary column here; Tables takes its
 * type from the definition.
 */
import { num, pairs, table, text } from "../table";

/** The lords of the holy domain. */
const t = table(
  "scene_temple_boss",
  { key: ["occ"], shape: "list" },
  { level: num(1), occ: num(3), eraLevel: num(4), lockText: text(5), mapId: num(), rewards: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_temple_boss: typeof t;
  }
}
