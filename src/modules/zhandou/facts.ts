/** How far the widgets in the right column of the battle screen reach up. */
export const zhandouFacts = { bottom: (): number => 330 };
