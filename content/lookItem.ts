import appearances from "./rows/appearances";

const skinOf = (showId: number) => {
  const skin = appearances.appearance_skin.find((one) => one.showId === showId);
  if (!skin) throw new Error(`there is no look ${showId}`);
  return skin;
};

/** The item that wakes a look. */
export const lookItem = (showId: number): number => skinOf(showId).items[0] ?? 0;

/** How a look stands in windows. */
export const lookModel = (showId: number): number => skinOf(showId).modelId;
