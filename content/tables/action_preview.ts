import { num, pairs, table, text } from "../table";

/** The functions that are announced before they open, in the order of their opening. */
const t = table(
  "action_preview",
  { key: ["funcId"] },
  {
    funcId: num(0),
    /** Pictures of the main screen's entry, of the list and of the preview. */
    entryIcon: text(1),
    listIcon: text(2),
    previewIcon: text(3),
    reward: pairs(5),
    /** 1: also forecast in the results of fights. */
    kind: num(7),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    action_preview: typeof t;
  }
}
