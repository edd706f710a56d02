import { clamp, lerp, noise, type Random } from "./paint.js";
import { bone, gold, hex, mix, type Rgb, shade, umber } from "./palette.js";
import { cloth, on, part } from "./parts.js";
import { ball, blade, facets, horn, type Leaf, leaves, type Mesh, move, still, surface, tube, turn, unit, type Vec } from "./shapes.js";
import type { Cap, Material, Solid } from "./solid.js";

/** How a theme dresses what stands in it. */
export interface Dress {
  readonly stone: Rgb;
  readonly leaf: readonly [dark: Rgb, light: Rgb];
  readonly cap?: Cap;
  /** What lies on leaves. */
  readonly frost?: Rgb;
}
export interface Kit {
  readonly dress: Dress;
  readonly stone: Material;
  readonly random: Random;
}

const anywhere = (random: Random): Vec => unit([random(-1, 1), random(-1, 1), random(-1, 1)]);
const times = ([x, y, z]: Vec, length: number): Vec => [x * length, y * length, z * length];

/** Leaves that hang around a ball; their marks are [chance, how far in the light, 0]. */
const clump = ([x, y, z]: Vec, radius: number, count: number, size: number, random: Random): Leaf[] => Array.from({ length: count }, () => {
  const out = anywhere(random);
  const r = radius * random(0.82, 1.08);
  const long = size * random(0.8, 1.3);
  const drop = unit([out[0] * 0.7 + random(-0.5, 0.5), out[1] * 0.2 - 0.6, out[2] * 0.7 + random(-0.5, 0.5)]);
  return {
    at: [x + out[0] * r, y + out[1] * r * 0.8, z + out[2] * r], along: times(drop, long),
    across: times(unit([drop[2] + 0.01, random(-0.3, 0.3), -drop[0]]), long * 0.36),
    normal: unit([out[0], out[1] + 0.35, out[2]]), mark: [random(), out[1], 0],
  };
});

const foliage = ({ leaf: [dark, light], frost }: Dress): Material => cloth(dark, (chance, lit) =>
  frost && chance * 0.6 + lit * 0.75 > 0.68 ? frost : mix(dark, light, clamp(chance * 0.42 + lit * 0.62 + 0.08)));

const bark = cloth(umber, (side, t) => shade(umber, 1.25 + 0.4 * Math.sin(side * 9 + t * 3)));

function tree({ dress, random }: Kit): Solid[] {
  const [high, lean] = [random(98, 126), random(-12, 12)];
  const boughs: Vec[] = Array.from({ length: 9 }, (_, i) => {
    const a = (i / 7) * Math.PI * 2 + random(-0.3, 0.3);
    return i > 6 ? [lean + (i - 7.5) * 30, high + 34 + random(-4, 6), 0] : [lean + Math.cos(a) * 44, high + random(-10, 14), Math.sin(a) * 32];
  });
  const crown = boughs.flatMap((bough) => clump(bough, random(30, 37), 250, 12, random)).map((leaf): Leaf => {
    const lit = leaf.mark[1] * 0.42 + (leaf.at[1] - high) / 90 - (leaf.at[0] - lean) / 260 + 0.22;
    return { ...leaf, mark: [leaf.mark[0], clamp(lit), 0] };
  });
  return [
    part(still, tube([[0, -2, 0], [lean * 0.2 + 3, high * 0.45, 0], [lean, high, 0]], (t) => 14 - t * 6 + 44 * Math.max(0, 0.15 - t), 1, 14, 14), bark),
    ...boughs.slice(0, 4).map((to) => part(still, horn([[lean * 0.7, high * 0.6, 0], [lerp(lean, to[0], 0.5), high * 0.8, to[2] * 0.5], to], 6), bark)),
    ...boughs.map((bough) => part(move(...bough), ball(22, 17, 22), shade(dress.leaf[0], 0.8))),
    part(still, leaves(crown), foliage(dress)),
  ];
}

function pine({ dress, random }: Kit): Solid[] {
  const high = random(190, 240);
  const needles = Array.from({ length: 675 }, (_, i): Leaf => {
    const t = Math.floor((1 - Math.sqrt(1 - i / 675)) * 9) / 8;
    const a = random(0, Math.PI * 2);
    const [x, z] = [Math.cos(a), Math.sin(a)];
    const reach = lerp(58, 10, t ** 0.85);
    const start = random(0.08, 0.7) * reach;
    const long = random(15, 22) * (1 - t * 0.4);
    return {
      at: [x * start, lerp(40, high - 8, t) + 14 - start * 0.42 + random(-2, 2), z * start],
      along: [x * long, -long * 0.7, z * long], across: [-z * long * 0.24, 0, x * long * 0.24],
      normal: unit([x, 0.55, z]), mark: [random(), clamp(0.95 - start / reach - x * 0.12 + z * 0.1), 0],
    };
  });
  return [part(still, horn([[0, -2, 0], [0, high * 0.5, 0], [0, high, 0]], 10), bark), part(still, leaves(needles), foliage(dress))];
}

function bamboo({ dress, random }: Kit): Solid[] {
  const [dark, light] = dress.leaf;
  const joint = cloth(light, (side, t) => ((t * 11) % 1 < 0.07 ? bone : mix(mix(dark, light, 0.75), dark, Math.max(0, side) * 0.8)));
  return Array.from({ length: 7 }, () => {
    const [x, z, high] = [random(-34, 34), random(-18, 18), random(170, 260)];
    const lean = x * 0.5 + random(-12, 12);
    const sprigs = Array.from({ length: 80 }, (): Leaf => {
      const t = Math.ceil(random(3.6, 11)) / 11;
      const out = anywhere(random);
      const [long, reach] = [random(15, 25), random(2, 22)];
      return {
        at: [x + lean * t ** 1.6 + out[0] * reach, high * t + random(-6, 6), z + out[2] * reach],
        along: [out[0] * long, -long * random(0.3, 0.8), out[2] * long], across: [-out[2] * 2.7 + 1.4, 0.6, out[0] * 2.7],
        normal: unit([out[0] * 0.6, 0.7, out[2] * 0.6 + 0.3]), mark: [random(), t * 0.9 - 0.3 + out[1] * 0.2, 0],
      };
    });
    const stalk = tube([[x, -2, z], [x + lean * 0.25, high * 0.5, z], [x + lean, high, z + random(-6, 10)]], (t) => 4.8 - t * 2.4, 1, 16, 8);
    return [part(still, stalk, joint), part(still, leaves(sprigs), foliage(dress))];
  }).flat();
}

const bush = ({ dress, random }: Kit): Solid[] => [-1, 0, 1].flatMap((i) => {
  const center: Vec = [i * 15 + random(-3, 3), 11 + random(0, 5) - Math.abs(i) * 3, random(-4, 6)];
  const r = random(13, 18);
  const heart = part(move(...center), ball(r * 0.8, r * 0.64, r * 0.8), shade(dress.leaf[0], 0.6));
  return [heart, part(still, leaves(clump(center, r, 130, 9, random)), foliage(dress))];
});

const petal = blade([[0, 0, 13], [-3.6, 3.6, 7], [-1.6, 1.6, 0]], 1);

function lotus({ random }: Kit): Solid[] {
  const pad = (x: number, z: number, r: number): Solid => part(move(x, 1, z), surface(18, 2, (u, v) => {
    const a = (0.04 + u * 0.92) * Math.PI * 2 + x;
    return [Math.sin(a) * r * v, Math.sin(a * 9) * 0.3 + v * v * 1.4, Math.cos(a) * r * v];
  }, { thin: true }), cloth(hex("#4f9e5a"), (px, _y, pz) => mix(hex("#2f7d53"), hex("#7cc063"), Math.hypot(px, pz) / r)));
  const pink = cloth(hex("#f6a8bd"), (_x, y) => mix(hex("#fff0f0"), hex("#ee7f9f"), y / 13));
  const blossom = Array.from({ length: 12 }, (_, i) => part(on(still, 0, 5, 0, turn(0, i * 30), turn(34 + (i & 1) * 26)), petal, pink));
  const pads = [pad(0, 0, 17), pad(26, random(-8, 12), random(9, 14)), pad(-20, random(8, 16), random(8, 13))];
  return random() < 0.6 ? [...pads, ...blossom, part(move(0, 7, 0), ball(3, 2.4, 3), gold)] : pads;
}

function boulder(wide: number, tall: number, deep: number, random: Random): Mesh {
  const seed = Math.floor(random(0, 999));
  return facets(surface(11, 7, (u, v) => {
    const a = u * Math.PI * 2;
    const bulge = 0.72 + 0.5 * noise(Math.cos(a) * 1.4 + 5, v * 3 + Math.sin(a) * 1.4 + 5, seed);
    const r = Math.sin(v * Math.PI) ** 0.62 * bulge;
    return [-Math.cos(a) * r * wide, (Math.cos(v * Math.PI) * 0.8 + 0.42) * tall * (0.8 + bulge * 0.3), Math.sin(a) * r * deep];
  }, { closed: true }));
}

function rock({ stone, random }: Kit): Solid[] {
  const wide = random(20, 34);
  return [
    part(still, boulder(wide, wide * random(0.7, 1.1), wide * 0.8, random), stone),
    part(move(wide * random(0.7, 1), 0, random(4, 12)), boulder(wide * 0.45, wide * 0.4, wide * 0.4, random), stone),
  ];
}

const crag = ({ stone, random }: Kit): Solid[] => [0, 1, 2, 3, 4, 5].map((i) => {
  const tall = random(30, 46) + (i % 3 === 1 ? 30 : 0);
  const place = on(still, (i - 2.5) * 17 + random(-6, 6), 0, (i % 2) * 18 - 8, turn(0, random(0, 90), random(-10, 10)));
  return part(place, boulder(random(24, 34), tall, random(20, 28), random), stone);
});

export const plants = { tree, pine, bamboo, bush, lotus, rock, crag };
