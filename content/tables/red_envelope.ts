import { num, table, text, texts } from "../table";

/** Red packets: who can open them, and what they say. */
const t = table(
  "red_envelope",
  { key: ["id"] },
  {
    id: num(0),
    /** 2 a blessing, 4 stands before all others, 5 belongs to a guild. */
    type: num(1),
    bagName: text(2),
    name: text(3),
    word: text(4),
    text: text(5),
    /** A head for each sex, or one for all. */
    roleRes: texts(6),
    packNum: num(7),
    /** Bound ingots in all its shares. */
    amount: num(8),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    red_envelope: typeof t;
  }
}
