import { names, num, pairs, table, text } from "../table";

/** The functions that are announced before they open. */
const t = table(
  "action_preview",
  { key: ["funcId"] },
  {
    funcId: num(0),
    /** Pictures of the main screen's entry, of the list and of the preview. */
    entryIcon: names(text(1), ["resources/icon/richang/preview/$", 100]),
    listIcon: names(text(2), ["assets/icon/ui/get_way/$", 100]),
    previewIcon: names(text(3), ["resources/icon/richang/preview/$", 100]),
    reward: pairs(5),
    /** 1: also forecast in the results of fights. */
    kind: num(7),
    /** 1: nothing but forecast. */
    isQuiet: num(),
    /** Their place in the order of opening. */
    place: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    action_preview: typeof t;
  }
}
