import { num, pairs, table } from "../table";

/** What each of the five realms is known for. */
const t = table("scene_copy_five_elements", { key: ["realm"] }, { realm: num(), tipsAward: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_five_elements: typeof t;
  }
}
