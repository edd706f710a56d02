import { names, num, table, text } from "../table";

/** What emblems of guilds are made of. */
const t = table(
  "family_flag",
  {},
  {
    /** 1 banners, 2 patterns, 3 surname marks. */
    grp: num(),
    /** Its number within the group, from 1. */
    sId: num(),
    icon: names(text(), ["resources/ui/jiazu/$", 200]),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_flag: typeof t;
  }
}
