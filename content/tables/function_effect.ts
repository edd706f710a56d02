import { num, pairs, table, texts } from "../table";

/** What functions give to who has come far enough in them. */
const t = table(
  "function_effect",
  { key: ["funcId", "id"] },
  {
    funcId: num(0),
    id: num(1),
    /** 1 a box for every full step, 2 a single box. */
    boxMode: num(2),
    /** [description, what is counted] */
    words: texts(3),
    /** 0: the progress isn't shown. */
    step: num(5),
    goal: num(6),
    awards: pairs(8),
    conditions: pairs(10),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    function_effect: typeof t;
  }
}
