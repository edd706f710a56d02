import appearances from "./rows/appearances";
import spirits from "./rows/spirits";

const skins = [...appearances.appearance_skin, ...spirits.psychic_skin];

const skinOf = (showId: number) => {
  const skin = skins.find((one) => one.showId === showId);
  if (!skin) throw new Error(`there is no look ${showId}`);
  return skin;
};

/** The item that wakes a look. */
export const lookItem = (showId: number): number => skinOf(showId).items[0] ?? 0;

/** How a look stands in windows. */
export const lookModel = (showId: number): number => skinOf(showId).modelId;

/** What the first star of a look is worth. */
export const lookPower = (showId: number): number => skinOf(showId).fighting;

const items = [...appearances.item_material, ...spirits.item_material];

export const lookName = (showId: number): string => items.find(({ id }) => id === lookItem(showId))?.name ?? "";
