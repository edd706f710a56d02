/*
 * Declares the recipes as a list whose key is `id` and not `itemId`, so the same `itemId` may
 * stand in several rows.
 */
import { num, pairs, table, text, texts } from "../table";

/** Recipes: what is made of what. */
const t = table(
  "compose",
  { key: ["id"], shape: "list" },
  {
    id: num(0),
    itemId: num(1),
    name: text(2),
    /** Id and name. */
    topClass: texts(3),
    subClass: texts(4),
    materials: pairs(5),
    extras: pairs(6),
    puts: text(7),
    makes: text(8),
    rebirth: num(9),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    compose: typeof t;
  }
}
