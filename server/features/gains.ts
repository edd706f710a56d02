/**
 * The source of a gain tells the client how to speak of it. Every reward that a player takes shows once: `TOLD` has the
 * gain tell of itself in the middle of the screen, `LISTED` keeps it silent, for a result or a dialog of its own lists it.
 */
export const [LISTED, TOLD] = [1, 4] as const;

/** Both wait for the end of an animation: then the first tell of themselves, the second are listed by the draw's page. */
export const [HELD_BACK, DRAWN] = [60, 174] as const;
