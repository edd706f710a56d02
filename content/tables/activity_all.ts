import { num, table } from "../table";

/** The activities that are held at fixed hours, by their functions. */
const t = table(
  "activity_all",
  { key: ["id"] },
  {
    id: num(0),
    /** What its button does: 1 opens a function, all else leads into a scene. */
    action: num(6),
    sceneType: num(7),
    funcId: num(11),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_all: typeof t;
  }
}
