import { groups, ints, names, num, table, text } from "../table";

const t = table(
  "action_open",
  { key: ["id"] },
  {
    name: text(0),
    id: num(1),
    /** Groups of [kind, value]: any group whose conditions all hold opens the function. */
    openCond: groups(2),
    /** The same form: when the locked entry shows. */
    showCond: groups(3),
    place: num(6),
    keepFolded: num(8),
    uiName: names(text(9), ["left_top/$", 72]),
    group: ints(10),
    isSub: num(11),
    more: num(12),
    isActivity: num(13),
    guideId: num(14),
    expandCond: ints(16),
    reviewForbid: num(17),
    gmKind: num(21),
    opIds: ints(22),
    templateId: num(25),
    clientType: num(26),
    noApp: num(27),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    action_open: typeof t;
  }
}
