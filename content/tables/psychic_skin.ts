import { groups, ints, num, pairs, table } from "../table";

/** The forms of the spirit companion, by their looks and stars; a row costs what leads to the next star. */
const t = table(
  "psychic_skin",
  { key: ["showId", "star"], shape: "list" },
  {
    /** The tab that it stands on. */
    group: num(),
    showId: num(),
    star: num(),
    quality: num(),
    /** [item id, count]; nothing where awakening leads to the next star. */
    items: ints(),
    /** Groups of [kind, value], as those that open functions. */
    condtion: groups(),
    /** Of one star, as the attributes. */
    fighting: num(),
    /** The still model of the windows. */
    modelId: num(),
    attrs: pairs(),
    /** What awakening brings besides the star. */
    rewards: pairs(),
    /** What awakening takes: [quality, count] of spirit fragments. */
    awake: pairs(),
    /** [skill id, the star that unlocks it] */
    skillIDList: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    psychic_skin: typeof t;
  }
}
