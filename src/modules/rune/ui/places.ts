const COMMON = 9;
const [CENTRE_X, CENTRE_Y, RADIUS] = [360, 420, 216];
const HALF = 50;

/** Nine places lie on a ring, the two special ones within it. */
export function placeOfSlot(slot: number): { readonly x: number; readonly y: number } {
  if (slot > COMMON) return { x: CENTRE_X - HALF + (slot === COMMON + 1 ? -66 : 66), y: CENTRE_Y - HALF };
  const angle = ((slot - 1) / COMMON) * 2 * Math.PI - Math.PI / 2;
  return {
    x: Math.round(CENTRE_X + RADIUS * Math.cos(angle)) - HALF,
    y: Math.round(CENTRE_Y + RADIUS * Math.sin(angle)) - HALF,
  };
}
