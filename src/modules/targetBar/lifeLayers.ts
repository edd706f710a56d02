/** Full length of most life bars, in pixels. */
export const FULL = 425;

/** The pictures of a boss's layers: "path" + colour + ".png". */
export interface LayerLook {
  readonly path: string;
  /** Four take turns from the first layer that is lost; the last one left has a colour of its own. */
  readonly colours: readonly [number, number, number, number, last: number];
}

/** Which layer is being worn down, counted from the last one, and how long the rest of it is. */
export function layerOf(share: number, layers: number, full = FULL): { index: number; rest: number } {
  if (share >= 1) return { index: layers - 1, rest: full };
  const place = Math.max(0, share) * layers;
  const index = Math.floor(place);
  return { index, rest: Math.min(full, Math.floor((place - index) * full)) };
}

export function pictureOf(index: number, layers: number, { path, colours }: LayerLook): string {
  const last = colours.length - 1;
  return `${path}${colours[index === 0 ? last : (layers - 1 - index) % last]}.png`;
}
