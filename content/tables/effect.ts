import { num, table, text } from "../table";

/** Buffs: what lasts on a role for a while. */
const t = table(
  "effect",
  { key: ["id"], lang: ["tips", "desc"] },
  {
    id: num(),
    /** What a tip over the role says; nothing shows none. */
    tips: text(),
    /** 1 raises, everything else lowers. */
    effectType: num(),
    /** The effect that plays on the role meanwhile. */
    res: num(),
    /** ms. */
    time: num(),
    icon: text(),
    desc: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    effect: typeof t;
  }
}
