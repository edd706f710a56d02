/** The cloud-dream realm: how often the player may still enter. */
export const yunMengFacts = { remainTimes: (): number => 0 };
