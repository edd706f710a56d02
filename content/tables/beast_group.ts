import { names, num, pairs, table, text } from "../table";

/** Divine beasts, the lowest first. */
const t = table(
  "beast_group",
  { key: ["beastId"] },
  {
    beastId: num(),
    name: text(),
    quality: num(),
    img: names(text(), ["resources/icon/shenshouzhuangbei/$", 480, 480]),
    /** Its power as the roster shows it. */
    fight: text(),
    describe: text(),
    /** What is told of it where it awakens. */
    story: text(),
    /** [quality, star + 1] of the gear that it asks for. */
    needQuality: pairs(),
    attr: pairs(),
    /** What it gives besides once it has awakened. */
    attr_rise: pairs(),
    /** Its place in the order of awakening; 0 for none. */
    riseStage: num(),
    riseCost: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    beast_group: typeof t;
  }
}
