import { num, table, text } from "../table";

/** Badges in the corners of item slots: 1 a picture, 2 digits of rebirth, 3 a number with a picture. */
const t = table(
  "item_display",
  { key: ["id"] },
  { id: num(0), type: num(1), pos: num(2), skin: text(3), offsetX: num(4), offsetY: num(5) },
);
export default t;

declare module "../table" {
  interface Tables {
    item_display: typeof t;
  }
}
