import { ints, num, table } from "../table";

/** What a cast looks like, by class × 10000. */
const t = table(
  "skill_effect",
  { key: ["id"] },
  {
    id: num(),
    femaleSkillID: num(),
    shakeChance: num(5),
    shakeStrength: num(6),
    /** How long it shakes and how long one swing takes, in ms. */
    shake_data: ints(),
    /** 0 for the normal attack. */
    action: num(8),
    /** On the ground: the usual one, and that of the hero suit. */
    effects: ints(10),
    effect2: num(11),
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
