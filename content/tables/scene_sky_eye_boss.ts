import { names, num, pairs, table, text } from "../table";

/** The bosses of the sky-eye trial: a group is a difficulty, and its first row speaks for it. */
const t = table(
  "scene_sky_eye_boss",
  { key: ["level", "monsterId"], shape: "list" },
  {
    group: num(),
    level: num(),
    mapId: num(),
    monsterId: num(),
    fighting: num(),
    eraLevel: num(),
    eraTips: text(),
    nanduBg: names(text(), ["$", 150, 150]),
    nanduIcon: names(text(), ["$", 150, 150]),
    nanduDes: text(),
    tipsAward: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_sky_eye_boss: typeof t;
  }
}
