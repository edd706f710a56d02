import { num, pairs, table } from "../table";

/** The stages of the ten demons. An activity has an edition of its own. */
const t = table(
  "scene_copy_ten_demon",
  { key: ["level", "edition"], shape: "list" },
  { level: num(), edition: num(), passLevel: num(), recommended: num(), rewards: pairs(), award: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_ten_demon: typeof t;
  }
}
