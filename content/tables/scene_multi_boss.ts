import { ints, num, pairs, table, text } from "../table";

/** The bosses of the field, for many players. */
const t = table(
  "scene_multi_boss",
  { key: ["level"], shape: "list" },
  {
    mapId: num(0),
    level: num(1),
    occ: num(2),
    eraLevel: num(3),
    needLevel: num(4),
    label: text(5),
    rewards: pairs(6),
    /** [item id, count], shown as the boss's reward. */
    shownReward: ints(7),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_multi_boss: typeof t;
  }
}
