import { crystalModels } from "./crystals.js";
import { homestead } from "./homestead.js";
import { box, type Model, old, paper } from "./masonry.js";
import { soldier, stoneLion } from "./monsters.js";
import { noise, seeded, smooth } from "./paint.js";
import { bronze, cinnabar, gold, hex, ink, jade, lantern, leather, mix, shade, umber, } from "./palette.js";
import { cloth, glowing, lines, metal, on, type Pattern, pair, part, } from "./parts.js";
import { type Dress, type Kit, plants } from "./plants.js";
import { beastRest, rest } from "./rig.js";
import { ball, blade, facets, join, lathe, move, ring, rod, size, still, surface, tube, turn } from "./shapes.js";
import { propCamera, render, type Solid, type Sprite } from "./solid.js";

function column({ dress, stone }: Kit, high: number): Solid[] {
  const fluted: Pattern = (x, y, z) => shade(dress.stone, lines(Math.atan2(x, z) * 4, 1, 0.13) ? 0.66 : 0.9 + noise(x / 9, y / 9, 3) * 0.2);
  return [box(0, 0, 0, 42, 12, 42, stone), part(still, lathe([[0, high], [13, high], [13, high * 0.6], [14, 16], [17, 10]]), { ...stone, pattern: fluted })];
}

const pillar = (kit: Kit): Solid[] => [
  ...column(kit, 118), box(0, 118, 0, 38, 11, 38, kit.stone), ...[26, 106].map((y) => part(move(0, y, 0), ring(16, 3.4), old)),
];

const brokenPillar = (kit: Kit): Solid[] => [
  ...column(kit, kit.random(34, 60)), part(on(still, 38, 13, 14, turn(90, kit.random(30, 70))), lathe([[0, 26], [13, 26], [13, -26], [0, -26]]), kit.stone),
];

const lanternPost = (): Solid[] => [
  part(still, rod([0, -2, 0], [0, 98, 0], 3.2), umber), part(still, tube([[0, 90, 0], [14, 98, 0], [24, 92, 0]], () => 2.2), umber),
  part(move(24, 72, 0), lathe([[6, 15], [11, 11], [13, 0], [11, -11], [6, -15]]), paper), part(move(24, 50, 0), ball(1.6, 7, 1.6), cinnabar),
  ...[57, 87].map((y) => part(move(24, y, 0), lathe([[0, 2], [7, 1.6], [7, -1.6], [0, -2]]), metal(gold))),
];

const tent = facets(surface(4, 3, (u, v) => {
  const [a, r] = [(u + 0.125) * Math.PI * 2, 3 + v ** 1.5 * 25];
  return [-Math.cos(a) * r, 68 - v * 17 + v ** 6 * 4, Math.sin(a) * r];
}, { closed: true }));

const stoneLantern = ({ stone }: Kit): Solid[] => [
  box(0, 0, 0, 30, 8, 30, stone), box(0, 8, 0, 13, 24, 13, stone), box(0, 30, 0, 27, 5, 27, stone), box(0, 35, 0, 17, 16, 17, glowing(lantern)),
  ...pair((side) => [-9, 9].map((z) => box(side * 9, 35, z, 4, 16, 4, stone))), part(still, tent, stone), part(move(0, 69, 0), ball(4, 5, 4), stone),
];

const stairs = ({ stone }: Kit): Solid[] => [
  ...[0, 1, 2, 3, 4, 5].map((i) => box(0, 0, 30 - i * 13, 132, 8 + i * 9, 13.6, stone)),
  ...pair((side) => [0, 1, 2].map((i) => box(side * 74, 0, 26 - i * 28, 18, 22 + i * 18, 28, stone))),
];

const glaze = hex("#3f7476");

const tiles = ({ frost }: Dress): Pattern => (x, _y, z) => {
  const rib = Math.abs(((x + 400) % 11) - 5.5);
  const tile = shade(glaze, z > 64 ? 1.45 - rib * 0.12 : rib < 1.4 ? 0.52 : 0.82 + rib * 0.07 - (lines(z, 9, 0.8) ? 0.22 : 0));
  return frost ? mix(tile, frost, smooth(0.46, 0.52, noise(x / 26, z / 30, 4) + noise(x / 7, z / 7, 4) * 0.12 + 0.12 - z * 0.002)) : tile;
};

const roof = surface(28, 8, (u, v) => [(u - 0.5) * (184 + v * 62), 160 - 34 * v ** 0.6 + 20 * Math.abs(u * 2 - 1) ** 4 * v, v * 72 - 6], { thin: true });

const studded: Pattern = (x, y) => (Math.hypot(((x + 60) % 12) - 6, ((y + 60) % 16) - 8) < 2.4 ? gold : undefined);
const nameBoard: Pattern = (x, y) => {
  const [side, up] = [Math.abs(x), Math.abs(y)];
  const stroke = Math.abs(side - 13) < 6 && up < 6 && ((side * 3 + y * 2 + 60) % 5 < 2 || up < 1);
  return up > 8.5 || side > 33 || stroke ? gold : undefined;
};

/** The way down: old stone under a curved roof, with a bronze door that stands ajar. */
const tombGate = ({ dress, stone }: Kit): Solid[] => [
  box(0, 0, -14, 232, 9, 96, stone), box(0, 0, 44, 120, 5, 26, stone),
  box(0, 9, -20, 98, 100, 4, glowing(shade(ink, 0.45))), box(0, 9, -12, 92, 5, 26, glowing(mix(jade, ink, 0.4))),
  ...pair((side) => [
    box(side * 72, 8, -8, 50, 104, 44, stone), box(side * 72, 8, -4, 58, 16, 50, stone),
    part(move(side * 50, 60, 12), lathe([[7, 50], [7, -50]]), cloth(cinnabar, (_x, y) => (Math.abs(y) > 40 ? gold : undefined))),
    part(on(still, side * 38, 58, 2, turn(0, side * 52)), ball(23, 49, 3.4, 0.2), metal(shade(bronze, 0.75), studded)),
    part(move(side * 80, 86, 30), lathe([[5, 12], [9, 8], [10, 0], [9, -8], [5, -12]]), glowing(lantern)),
    part(on(still, side * 121, 148, 65, turn(0, 0, side * -40)), blade([[0, 0, 14], [-4, 4, 2], [-3, 3, -6]], 5), metal(gold)),
    part(on(still, side * 97, 168, -6, turn(0, 0, side * 20)), blade([[-2, 2, 20], [-6, 6, 8], [-7, 7, -6]], 6), metal(gold)),
  ]),
  box(0, 106, -6, 176, 16, 46, stone), box(0, 104, 20, 76, 24, 5, cloth(ink, nameBoard)),
  part(still, roof, cloth(glaze, tiles(dress))), part(move(0, 160, -6), ball(98, 6, 6, 0.3), shade(glaze, 0.6)),
];

function stele({ dress, stone }: Kit): Solid[] {
  const stroke = (x: number, y: number): boolean => lines(x, 8, 2.4) && noise(x * 0.9, y * 0.55, 3) > 0.52;
  const text: Pattern = (x, y) => (Math.abs(x) < 13 && Math.abs(y) < 26 && stroke(x, y) ? shade(dress.stone, 0.5) : undefined);
  return [
    box(0, 0, 0, 54, 14, 34, stone), part(move(0, 84, 0), ball(23, 10, 8, 0.7), stone),
    part(move(0, 48, 0), ball(20, 36, 6, 0.25), { ...stone, pattern: text }),
  ];
}

/** The three-legged cauldron of the old kings, with a green fire in it. */
const ding = (): Solid[] => [
  part(move(0, 34, 0), lathe([[24, 18], [28, 18], [27, 12], [27, -8], [20, -16], [0, -18]]), old),
  part(move(0, 49, 0), lathe([[0, 1], [24, 1], [24, -1]]), glowing(jade)),
  ...[0.5, 2.6, 4.7].map((a) => part(still, rod([Math.sin(a) * 17, 22, Math.cos(a) * 17], [Math.sin(a) * 22, 0, Math.cos(a) * 22], 4.6), old)),
  ...pair((side) => [part(still, tube([[side * 26, 50, -6], [side * 29, 66, 0], [side * 26, 50, 6]], () => 2.8), old)]),
];

const jar = ({ random }: Kit): Solid[] => ([[0, 0, 1], [24, 8, 0.75], [-19, 12, 0.62]] as const).slice(0, Math.floor(random(1, 4))).map(([x, z, grown]) =>
  part(on(still, x, 0, z, size(grown)), lathe([[8, 42], [11, 41], [8, 36], [18, 26], [19, 16], [12, 0], [0, 0]]),
    cloth(leather, (_x, y) => (Math.abs(y - 27) < 1.6 || Math.abs(y - 13) < 1 ? umber : undefined))));

/** What was once carved after the living: the same body, all of stone, on a base. */
const carved = ({ dress, stone }: Kit, body: readonly Solid[], wide: number, deep: number): Solid[] => [
  box(0, 0, 0, wide, 16, deep, stone),
  ...body.map((solid) => ({ ...solid, place: on(still, 0, 15, 0, solid.place), material: { ...stone, color: shade(dress.stone, 1.08) } })),
];
const statue = (kit: Kit): Solid[] => carved(kit, soldier({ ...rest, rAcross: -46, rOut: 2, rBend: 84, rWrist: 88 }), 52, 46);
const lionStatue = (kit: Kit): Solid[] => carved(kit, stoneLion(beastRest), 52, 84);

/** The lord's last bed, with bands of bronze and a jade disc on the lid. */
const coffin = ({ stone }: Kit): Solid[] => [
  box(0, 0, 0, 190, 48, 92, stone), box(0, 48, 0, 146, 8, 66, stone),
  box(0, 56, 0, 126, 32, 50, cloth(hex("#7c2f2a"), (x, y) => (Math.abs(y) > 12 || lines(x, 22, 1.4) ? gold : undefined))),
  part(move(0, 91, 0), ball(67, 9, 28, 0.3), hex("#94382f")), ...[-44, 0, 44].map((x) => part(move(x, 91, 0), ball(4, 10, 29, 0.3), metal(bronze))),
  part(move(0, 100, 0), ball(13, 3, 13, 0.9), glowing(jade)),
];

export const models = {
  tree: { build: plants.tree, foot: [18, 12], hides: true },
  pine: { build: plants.pine, foot: [16, 12], hides: true },
  bamboo: { build: plants.bamboo, foot: [38, 20], hides: true },
  bush: { build: plants.bush, foot: [26, 12] },
  lotus: { build: plants.lotus, foot: [0, 0] },
  rock: { build: plants.rock, foot: [30, 18] },
  crag: { build: plants.crag, foot: [64, 26], hides: true },
  pillar: { build: pillar, foot: [30, 20], grown: 1.35 },
  brokenPillar: { build: brokenPillar, foot: [44, 24], grown: 1.35 },
  lanternPost: { build: lanternPost, foot: [8, 6], grown: 1.5, light: [36, 92, 230] },
  stoneLantern: { build: stoneLantern, foot: [22, 16], grown: 1.4, light: [0, 52, 190] },
  stairs: { build: stairs, foot: [0, 0], grown: 1.1 },
  tombGate: { build: tombGate, foot: [130, 34], hides: true, grown: 1.3, light: [0, 60, 260] },
  stele: { build: stele, foot: [34, 18], grown: 1.3 },
  ding: { build: ding, foot: [34, 24], grown: 1.3, light: [0, 60, 170] },
  jar: { build: jar, foot: [28, 16] },
  statue: { build: statue, foot: [30, 20], grown: 1.15 },
  lionStatue: { build: lionStatue, foot: [34, 30], grown: 1.1 },
  coffin: { build: coffin, foot: [118, 50], grown: 1.2, light: [0, 110, 200] },
  ...crystalModels,
  ...homestead,
} satisfies Record<string, Model>;
export type PropName = keyof typeof models;

/** A prop as it is built, for whoever shows it in another light. */
export function builtProp(name: PropName, dress: Dress, seed: number): Solid[] {
  const { build, grown = 1 }: Model = models[name];
  const rough = cloth(dress.stone, (x, y, z) => shade(dress.stone, 1 - 0.26 * noise((x + z) / 14 + seed, (y - z * 0.5) / 10, seed)));
  const kit: Kit = { dress, random: seeded(seed), stone: dress.cap ? { ...rough, cap: dress.cap } : rough };
  return build(kit).map((solid) => ({ ...solid, place: join(size(grown), solid.place) }));
}

export const drawProp = (name: PropName, dress: Dress, seed: number): Sprite => render(builtProp(name, dress, seed), 0, propCamera);
