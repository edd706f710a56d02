/** The deeds that the festival's draws count as; rewards for draws know them by their places. */
export const DRAWS = ["festivalEgg", "festivalWish", "festivalGod"] as const;
