/** Full length of every life bar, in pixels. */
export const FULL = 425;

/** Colours of a boss's layers, from the first that it loses; the last one left has a colour of its own. */
const COLOURS = [1, 2, 3, 4];
const LAST_COLOUR = 0;

/** Which layer is being worn down, counted from the last one, and how long the rest of it is. */
export function layerOf(share: number, layers: number): { index: number; rest: number } {
  if (share >= 1) return { index: layers - 1, rest: FULL };
  const place = Math.max(0, share) * layers;
  const index = Math.floor(place);
  return { index, rest: Math.min(FULL, Math.floor((place - index) * FULL)) };
}

export function colourOf(index: number, layers: number): number {
  return index === 0 ? LAST_COLOUR : (COLOURS[(layers - 1 - index) % COLOURS.length] ?? LAST_COLOUR);
}
