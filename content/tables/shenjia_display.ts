import { ints, table, text } from "../table";

/** How the worth of a player or of a thing is framed, by its size. */
const t = table("shenjia_display", {}, { range: ints(), effect: text(), pos: ints(), bg: text() });
export default t;

declare module "../table" {
  interface Tables {
    shenjia_display: typeof t;
  }
}
