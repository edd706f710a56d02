import { names, num, table, text } from "../table";

const shown = (width: number, height: number) => ["resources/icon/greattombraider/$", width, height] as const;

/** The tomb raiders' paper: an issue for each day of the server, until the last one is out. */
const t = table(
  "great_tombraide",
  { key: ["day"], lang: ["subtitle"] },
  {
    day: num(),
    series: num(),
    pic: names(text(), shown(560, 330)),
    title: names(text(), shown(420, 90)),
    txt: names(text(), shown(560, 150)),
    subtitle: text(),
    /** The function behind the button. */
    jumpFunc: num(),
    /** 1: it comes by itself on its day; the others wait behind their button. */
    comes: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    great_tombraide: typeof t;
  }
}
