import { num, table } from "../table";

/** The skills that the estate teaches. */
const t = table(
  "xianfu_skill",
  { key: ["skillId"] },
  {
    /** The level that the estate needs for it. */
    level: num(0),
    skillId: num(1),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xianfu_skill: typeof t;
  }
}
