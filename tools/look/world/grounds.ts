import { clamp, hash, smooth } from "./paint.js";
import { hex, mix, type Rgb, shade } from "./palette.js";
import { cracks, facets, grain, look, lumps, type Spot } from "./terrain.js";
import type { Theme } from "./themes.js";

type Tones = readonly [dark: Rgb, middle: Rgb, light: Rgb];

export const blend = (a: Rgb, b: Rgb, c: Rgb, t: number): Rgb => (t < 0.5 ? mix(a, b, smooth(0.2, 0.5, t)) : mix(b, c, smooth(0.5, 0.8, t)));

export const meadow = (tones: Tones) => ({ x, y, tone }: Spot): Rgb => blend(...tones, tone * 0.7 + look(grain, x, y) * 0.4);

/** Facets with dark cracks between them, taller than wide. */
export const rockFace = (light: Rgb, dark: Rgb, moss: Rgb) => ({ x, up, tone }: Spot): Rgb => {
  const [u, v] = [x, Math.round(up * 0.8) + 7];
  const stone = mix(dark, light, clamp(look(facets, u, v) * 0.75 + look(grain, u, v) * 0.3));
  const crack = smooth(3.4, 0.6, look(cracks, u, v));
  const mossy = smooth(0.7, 0.8, look(lumps, u + 40, v) + tone * 0.16 + up * 0.0012);
  return mix(mix(stone, shade(dark, 0.55), crack), moss, mossy * 0.65);
};

export const ripples = (shallow: Rgb, deep: Rgb, foam: Rgb) => ({ x, y }: Spot, depth: number): Rgb => {
  const swell = look(lumps, x + Math.round(look(grain, y, x) * 14), y * 2);
  const color = mix(shallow, deep, smooth(0.56, 0.86, depth + (swell - 0.5) * 0.2));
  const glint = smooth(0.018, 0.004, Math.abs(swell - 0.52)) * 0.4 + smooth(0.014, 0.004, Math.abs(swell - 0.64)) * 0.25;
  const shore = smooth(0.035, 0.01, Math.abs(depth + (swell - 0.5) * 0.05 - 0.585)) * 0.75;
  return mix(color, foam, Math.max(glint, shore));
};

export const grassland = (greens: Tones, [soil, worn]: readonly [Rgb, Rgb]) => (spot: Spot): Rgb => {
  const { x, y, path, tone } = spot;
  const dab = look(facets, x, y + Math.round(look(grain, x, y) * 20)) * 0.12 + look(grain, x, y) * 0.3;
  const green = blend(...greens, (tone - 0.5) * 1.3 + 0.32 + dab);
  const trodden = path + (look(grain, x, y) - 0.5) * 0.5 + (look(lumps, x, y) - 0.5) * 0.3;
  if (trodden < 0.36) return green;
  const pebble = look(cracks, x * 2, y * 2 + 90) > 15 && look(facets, x * 2, y * 2 + 90) > 0.74 ? 1.16 : 1;
  const earth = shade(mix(soil, worn, smooth(0.35, 0.7, look(grain, x + 50, y + 9) * 0.6 + tone * 0.4)), pebble);
  const rim = shade(mix(green, soil, 0.5), 0.72);
  return trodden < 0.46 ? mix(green, rim, smooth(0.36, 0.46, trodden)) : mix(rim, earth, smooth(0.46, 0.54, trodden));
};

/** Wind-blown snow with patches of last year's grass, and a path of flat stones. */
export const snowfield = (drifts: Tones, [withered, pale]: readonly [Rgb, Rgb], [joint, stone, worn]: Tones) => ({ x, y, path, tone }: Spot): Rgb => {
  const fine = look(grain, x, y);
  const relief = (look(lumps, x + 4, y + 2) - look(lumps, x - 4, y - 2)) * 0.9 + (look(grain, x + 2, y + 1) - look(grain, x - 2, y - 1)) * 0.22;
  const drift = blend(...drifts, tone * 0.6 + fine * 0.45);
  const open = shade(mix(drift, mix(withered, pale, fine), smooth(0.68, 0.86, tone + (fine - 0.5) * 0.8)), 1 + relief);
  const cleared = smooth(0.47, 0.52, path + (fine - 0.5) * 0.42);
  if (!cleared) return open;
  const paving = look(cracks, x, y) < 2.6 ? joint : mix(stone, worn, look(facets, x, y));
  return mix(open, mix(paving, drifts[2], smooth(0.6, 0.7, look(lumps, x, y)) * 0.7), cleared);
};

interface Slab {
  readonly tint: number;
  /** Pixels to the nearest joint, and whether that is the lit edge. */
  readonly edge: number;
  readonly lit: boolean;
}

function slab(x: number, y: number, width: number, height: number): Slab {
  const row = Math.floor(y / height);
  const shifted = x + (row & 1 ? width / 2 : 0);
  const [dx, dy] = [shifted - Math.floor(shifted / width) * width, y - row * height];
  const near = Math.min(dx, dy);
  const far = Math.min(width - 1 - dx, height - 1 - dy);
  return { tint: hash(Math.floor(shifted / width), row, 5), edge: Math.min(near, far), lit: near < far };
}

export const masonry = (stone: Rgb, width: number, height: number) => (x: number, y: number, wear: number): Rgb => {
  const { tint, edge, lit } = slab(x, y, width, height);
  if (edge < 1) return shade(stone, 0.4);
  const chipped = look(cracks, x, y) < 1.3 && tint > 0.62;
  const face = 0.8 + tint * 0.22 + (look(grain, x, y) - 0.5) * 0.36 + (look(facets, x, y) - 0.5) * 0.08;
  return shade(stone, (edge < 3 ? (lit ? face * 1.2 : face * 0.78) : face) * (chipped ? 0.62 : 1) * wear);
};

/** A lawn with ways of cut stone. */
export const yard = (greens: Tones, stones: ReturnType<typeof masonry>) => ({ x, y, path, tone }: Spot): Rgb => {
  if (path > 0.46) return stones(x, y, 1.04);
  const mown = Math.floor((x + y) / 46) & 1 ? 0.04 : 0;
  const green = blend(...greens, (tone - 0.5) * 0.9 + 0.34 + look(grain, x, y) * 0.3 + mown);
  return path > 0.4 ? shade(hex("#8d8272"), 0.85 + look(grain, x, y) * 0.3) : green;
};

/** The running band of square hooks on old bronzes. */
function meander(x: number, y: number): boolean {
  const [u, v] = [((x % 20) + 20) % 20, Math.floor(y)];
  if (v < 2 || v > 14) return false;
  return u < 2 || (v < 4 && u < 16) || (u > 13 && u < 16 && v < 12) || (v > 9 && v < 12 && u > 5 && u < 16) || (u > 5 && u < 8 && v > 6 && v < 12);
}

/** The stones of a hall, and the metal between them. */
interface Masonry {
  readonly floor: Rgb;
  readonly way: Rgb;
  readonly brick: Rgb;
  readonly coping: Rgb;
  readonly frieze: Rgb;
  readonly inlay: Rgb;
}

/** Built halls: slabs with an inlaid way, and walls with a frieze. */
export function hall({ floor, way, brick, coping, frieze, inlay }: Masonry): Pick<Theme, "wall" | "wild" | "ground" | "cliff" | "top"> {
  const [slabs, path, bricks] = [masonry(floor, 96, 72), masonry(way, 64, 48), masonry(brick, 46, 21)];
  return {
    wall: 108, wild: 0, top: ({ x, y }) => slabs(x, y, 0.5),
    ground: ({ x, y, path: near, tone }) => {
      const isInlaid = Math.abs(near - 0.42) < 0.03 || Math.abs(near - 0.6) < 0.018;
      if (isInlaid) return shade(inlay, 0.75 + look(grain, x, y) * 0.6);
      return near > 0.42 ? path(x, y, 1.02) : slabs(x, y, 0.86 + tone * 0.3);
    },
    cliff: ({ x, up }) => {
      if (up > 94) return shade(coping, up > 105 ? 1.25 : up < 96 ? 0.5 : 0.9 + look(grain, x, up) * 0.2);
      const band = Math.abs(up - 76);
      if (band < 9) return Math.abs(band - 7.5) < 1.5 || meander(x, up - 68) ? shade(inlay, 1.05) : frieze;
      return bricks(x, Math.round(200 - up), 0.72 + up * 0.004);
    },
  };
}
