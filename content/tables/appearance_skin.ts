import { groups, ints, num, pairs, table, text } from "../table";

/** What roles can wear and ride, by its look and its stars; a row costs what leads to the next star. */
const t = table(
  "appearance_skin",
  { key: ["showId", "level"], shape: "list" },
  {
    /** The function of the system's skins. */
    system: num(),
    showId: num(),
    level: num(),
    /** The tab that the skin stands on. */
    group: num(),
    quality: num(),
    sort: num(),
    items: ints(),
    /** Groups of [kind, value], as those that open functions. */
    condtion: groups(),
    /** The still model of the windows. */
    modelId: num(),
    fighting: num(),
    attrs: pairs(),
    /** 0 goes with every suit. */
    suitType: num(),
    tips: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    appearance_skin: typeof t;
  }
}
