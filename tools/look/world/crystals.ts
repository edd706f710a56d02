import type { Model } from "./masonry.js";
import { hex, jade } from "./palette.js";
import { glowing, on, part } from "./parts.js";
import type { Kit } from "./plants.js";
import { facets, size, still, surface, turn } from "./shapes.js";
import type { Solid } from "./solid.js";

/** Six sides up to a point. */
const shard = facets(surface(6, 4, (u, v) => {
  const [a, r, y] = [u * Math.PI * 2, v === 0 ? 0.5 : 8 + 2 * v, v === 0 ? 64 : 62 * (1 - v)];
  return [-Math.cos(a) * r, y, Math.sin(a) * r];
}, { closed: true }));

/** [across, deep, leaning, how large] */
const cluster = [[0, 0, 4, 1.25], [-17, 6, 26, 0.85], [18, 4, -24, 0.95], [-7, 16, 14, 0.6], [10, 15, -12, 0.55]] as const;

const crystals = (light: string) => ({ stone }: Kit): Solid[] => [
  ...cluster.map(([x, z, lean, grown]) => part(on(still, x, 0, z, turn(0, 0, lean), size(grown)), shard, glowing(light === "" ? jade : hex(light)))),
  part(on(still, 0, -6, 4, size(0.9)), shard, stone),
];

export const crystalModels = {
  crystal: { build: crystals(""), foot: [30, 18], light: [0, 40, 150] },
  dragonCrystal: { build: crystals("#b070ff"), foot: [30, 18], grown: 1.15, light: [0, 40, 170] },
} satisfies Record<string, Model>;
