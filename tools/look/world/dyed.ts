import type { Figure } from "./motion.js";
import type { Rgb } from "./palette.js";
import { join, type Place, still } from "./shapes.js";
import type { Material, Solid } from "./solid.js";

export type Dye = (color: Rgb) => Rgb;

/** How light a colour is, between 0 and 1. */
const lightness = ([red, green, blue]: Rgb): number => (red * 0.3 + green * 0.59 + blue * 0.11) / 255;

/** Runs from one colour in the shadows to another in the light, and keeps a little of what was there. */
export const between = (dark: Rgb, light: Rgb, kept = 0.15): Dye => (color) => {
  const t = Math.min(1, lightness(color) * 1.25);
  const dyed = (i: 0 | 1 | 2): number => (dark[i] + (light[i] - dark[i]) * t) * (1 - kept) + color[i] * kept;
  return [dyed(0), dyed(1), dyed(2)];
};

/** Another kind of the same figure: in other colours, and somewhere else or of another size if a place says so. */
export function dyed(figure: Figure, dye: Dye, place: Place = still, look: Partial<Material> = {}): Figure {
  const change = (solid: Solid): Solid => {
    const { color, pattern, ...material } = solid.material;
    const painted = pattern && ((x: number, y: number, z: number) => {
      const found = pattern(x, y, z);
      return found && dye(found);
    });
    return { ...solid, place: join(place, solid.place), material: { ...material, ...look, color: dye(color), ...(painted && { pattern: painted }) } };
  };
  return Object.fromEntries(
    Object.entries(figure).map(([name, action]) => [name, { ...action, solids: (t: number) => action.solids(t).map(change) }]),
  );
}
