import { ints, num, table } from "../table";

/** What the end of a unit behind the bronze gate brings: 1 to 3 clothes, weapon, wings; 4 a partner; 5 an effect. */
const t = table("qtm_trigger", { key: ["id"] }, { id: num(0), type: num(1), param: ints(2), dialogueId: num(3) });
export default t;

declare module "../table" {
  interface Tables {
    qtm_trigger: typeof t;
  }
}
