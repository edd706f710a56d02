import { ints, lists, num, table, text } from "../table";

/** What a cast looks like, by class × 10000. */
const t = table(
  "skill_effect",
  { key: ["id"] },
  {
    id: num(),
    femaleSkillID: num(),
    shakeChance: num(5),
    shake_data: ints(6),
    action: text(8),
    effects: lists(10),
    effect2: lists(11),
    lifeKind: num(16),
    deadDis: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    skill_effect: typeof t;
  }
}
