/** Tells of the secret arts; null once the player has looked at them. */
export const magicArtFacts = { show: null as (() => void) | null };
