import { num, table } from "../table";

const t = table("scene_temple_boss", { key: ["occ"], shape: "list" }, { level: num(1), occ: num(3), eraLevel: num() });
export default t;

declare module "../table" {
  interface Tables {
    scene_temple_boss: typeof t;
  }
}
