import { names, num, pairs, table, text } from "../table";

/** The activities that are held at fixed hours or whenever somebody comes, by their functions. */
const t = table(
  "activity_all",
  { key: ["id"], lang: ["name", "time"] },
  {
    id: num(0),
    name: text(1),
    /** When it is held, in words. */
    time: text(2),
    /** What can be won: [[item id, count], ...] */
    awards: pairs(5),
    /** What its button does: 1 opens a function, all else leads into a scene. */
    action: num(6),
    sceneType: num(7),
    /** Where its reminder leads: 1 opens the function of the next cell, 2 enters the scene; 0 without one. */
    reminds: num(8),
    remindsOf: num(9),
    ruleId: num(10),
    funcId: num(11),
    /** Among those that are equally near. */
    order: num(13),
    picture: names(text(14), ["resources/icon/activity/$", 560, 300]),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_all: typeof t;
  }
}
