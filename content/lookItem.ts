import appearances from "./rows/appearances";

/** The item that wakes a look. */
export function lookItem(showId: number): number {
  const item = appearances.appearance_skin.find((skin) => skin.showId === showId)?.items[0];
  if (!item) throw new Error(`no item wakes the look ${showId}`);
  return item;
}
