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
    /** Its turn among the entries of the upper left corner; below 0 in the column at the edge, 0 for no entry there. */
    place: num(6),
    /** 1: the entry stays while that corner is folded. */
    keepFolded: num(8),
    /** The picture of its entry, in the corner or in the drawer. */
    uiName: names(text(9), ["left_top/$", 72]),
    /** The functions behind its entry, which lights for them, too. The first one is counted as its lead. */
    group: ints(10),
    /** 1: it is a part of the function whose group names it, not one of its own. */
    isSub: num(11),
    /** 2: it stands in the drawer "更多". */
    more: num(12),
    /** 1: it runs at times, and the server says when. */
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
