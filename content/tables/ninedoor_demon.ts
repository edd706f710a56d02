import { num, pairs, table, text } from "../table";

/** The demons that members of the clan call. */
const t = table(
  "ninedoor_demon",
  { key: ["kind"] },
  {
    kind: num(),
    name: text(),
    /** "resources/icon/head/$" */
    monster: num(),
    /** For who has called it, once it is subdued. */
    reward: pairs(),
    /** For each blow, whoever strikes it. */
    blow: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    ninedoor_demon: typeof t;
  }
}
