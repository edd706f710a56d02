import { bronze, cinnabar, lantern, mix, type Rgb, umber, verdigris } from "./palette.js";
import { glowing, lines, metal, part, weathered } from "./parts.js";
import type { Kit } from "./plants.js";
import { ball, move } from "./shapes.js";
import type { Material, Solid } from "./solid.js";

/** Something that stands on a map. */
export interface Model {
  readonly build: (kit: Kit) => Solid[];
  /** Half the width and half the depth of the ground that it takes, in pixels; none if one can walk over it. */
  readonly foot: readonly [number, number];
  /** Whoever stands behind it is out of sight. */
  readonly hides?: true;
  readonly grown?: number;
  /** Where it shines, and how far. */
  readonly light?: readonly [x: number, height: number, reach: number];
}

/** A block that stands on the height y. */
export const box = (x: number, y: number, z: number, wide: number, high: number, deep: number, look: Material | Rgb): Solid =>
  part(move(x, y + high / 2, z), ball(wide / 2, high / 2, deep / 2, 0.16), look);

export const old = metal(bronze, weathered(mix(bronze, umber, 0.25), verdigris, 0.5));

export const paper = glowing(lantern, (_x, y) => (lines(y, 6, 0.6) ? cinnabar : mix(cinnabar, lantern, Math.max(0, 1 - Math.abs(y) / 15))));
