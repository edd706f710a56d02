import { ints, num, table } from "../table";

/** What a skin on duty adds inside the wave challenge, by its quality; 0 stands for a few that are special. */
const t = table(
  "pomo_fight",
  { key: ["type", "quality"], shape: "list" },
  {
    type: num(0),
    quality: num(1),
    ratio: num(2),
    /** The special skins. */
    nodes: ints(3),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pomo_fight: typeof t;
  }
}
