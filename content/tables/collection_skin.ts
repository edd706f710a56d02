/*
 * Describes collection skins by `collectionId`; a group has no row of its own here, so its members
 * carry its name.
 */
import { ints, num, pairs, table, text } from "../table";

const t = table(
  "collection_skin",
  { key: ["collectionId"] },
  {
    collectionId: num(),
    group: num(),
    groupName: text(),
    items: ints(),
    attrs: pairs(),
    fighting: num(),
    sort: num(),
    tips: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    collection_skin: typeof t;
  }
}
