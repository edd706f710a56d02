import { num, table, text } from "../table";

const t = table(
  "pet",
  { key: ["occ"] },
  {
    occ: num(),
    showId: num(),
    groupType: num(),
    name: text(),
    quality: num(),
    headHalf: text(),
    res: text(),
    randSkillCount: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pet: typeof t;
  }
}
