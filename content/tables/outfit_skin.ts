import { num, table } from "../table";

/** Clothes by their look and star level. */
const t = table("outfit_skin", { key: ["id", "level"] }, { id: num(), level: num(), suitType: num() });
export default t;

declare module "../table" {
  interface Tables {
    outfit_skin: typeof t;
  }
}
