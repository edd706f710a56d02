import { names, num, table, text } from "../table";

/** Runes by their base id, whose last four digits are 0. */
const t = table(
  "item_rune",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    stack: num(2),
    icon: names(text(4), ["resources/icon/lingbao/$", 100], ["resources/icon/lingbao/$_s", 50]),
    layer: num(5),
    clipId: num(8),
    clipLayer: num(9),
    stars: num(10),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    item_rune: typeof t;
  }
}
