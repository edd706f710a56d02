import { ints, num, table } from "../table";

/** What each star of an owned skin adds inside the wave challenge, by its quality. */
const t = table("pomo_skin", { key: ["quality"], shape: "list" }, { quality: num(0), attr: ints(1) });
export default t;

declare module "../table" {
  interface Tables {
    pomo_skin: typeof t;
  }
}
