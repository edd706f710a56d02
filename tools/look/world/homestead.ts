import { box, type Model, old, paper } from "./masonry.js";
import { clamp, type Random } from "./paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, leather, mix, type Rgb, shade, slate, snow, steel, straw, umber } from "./palette.js";
import { cloth, gem, glowing, lines, metal, on, type Pattern, pair, part } from "./parts.js";
import type { Kit } from "./plants.js";
import { ball, blade, horn, type Leaf, lathe, leaves, type Mesh, move, ring, rod, still, surface, tube, turn, unit, type Vec } from "./shapes.js";
import type { Solid } from "./solid.js";

/** The houses of the estate, and what stands in its yards. */

const timber = hex("#8e3b2c");
const plaster = hex("#efe4cf");
const glaze = hex("#3f7476");

/** Rows of tiles with a bright edge, on a slope that reaches `deep` towards the viewer. */
const tiled = (color: Rgb, deep: number): Pattern => (x, _y, z) => {
  const rib = Math.abs(((x + 800) % 11) - 5.5);
  if (z > deep - 8) return shade(color, 1.45 - rib * 0.12);
  return shade(color, rib < 1.4 ? 0.52 : 0.82 + rib * 0.07 - (lines(z, 9, 0.8) ? 0.22 : 0));
};

/** A curved roof whose corners rise: how wide its ridge and its eaves are, how high it stands and how far it falls. */
const slope = (ridge: number, eaves: number, high: number, fall: number, deep: number): Mesh =>
  surface(30, 8, (u, v) => [(u - 0.5) * (ridge + v * (eaves - ridge)), high - fall * v ** 0.62 + 18 * Math.abs(u * 2 - 1) ** 4 * v, v * deep - 6], { thin: true });

const roofed = (ridge: number, eaves: number, high: number, fall: number, deep: number, color = glaze): Solid[] => [
  part(still, slope(ridge, eaves, high, fall, deep), cloth(color, tiled(color, deep))),
  part(move(0, high + 1, -6), ball(ridge / 2 + 5, 5.5, 6, 0.3), shade(color, 0.6)),
  ...pair((side) => [part(on(still, side * (ridge / 2 + 3), high + 8, -6, turn(0, 0, side * 18)), blade([[-2, 2, 17], [-5, 5, 7], [-6, 6, -6]], 5), metal(gold))]),
];

const lattice = glowing(hex("#ffd48a"), (x, y) => (lines(x, 8, 0.9) || lines(y, 9, 0.9) ? timber : undefined));
const hung = (x: number, y: number, z: number): Solid[] => [
  part(move(x, y, z), lathe([[5, 13], [9, 9], [11, 0], [9, -9], [5, -13]]), paper), part(move(x, y - 19, z), ball(1.4, 6, 1.4), cinnabar),
];
const post = (x: number, z: number, high: number, from = 8): Solid[] => [
  part(move(x, 0, z), lathe([[6, high], [6, from + 4]]), timber), part(move(x, 0, z), lathe([[0, from + 5], [8, from + 4], [9.5, from]]), shade(slate, 1.2)),
];

/** Where the master of the estate lives. */
const mansion = ({ stone }: Kit): Solid[] => [
  box(0, 0, 4, 330, 12, 124, stone), box(0, 0, 74, 92, 6, 22, stone),
  box(0, 12, -12, 292, 122, 62, plaster), box(0, 12, 20, 292, 14, 6, shade(timber, 0.7)), box(0, 118, 20, 296, 12, 8, shade(timber, 0.8)),
  ...[-113, -70, 70, 113].map((x) => box(x, 40, 19, 34, 58, 5, lattice)),
  box(0, 14, 19, 66, 88, 5, lattice), box(0, 14, 21, 4, 88, 4, timber), ...pair((side) => [box(side * 35, 12, 21, 6, 94, 6, timber)]),
  ...[-140, -91, -46, 46, 91, 140].flatMap((x) => post(x, 46, 132, 12)), box(0, 124, 46, 296, 9, 8, timber),
  box(0, 98, 50, 78, 25, 5, cloth(ink, (x, y) => (Math.abs(y) > 10 || Math.abs(x) > 36 || (Math.abs(Math.abs(x) - 14) < 7 && Math.abs(y) < 7 && (x * 3 + y * 2 + 60) % 5 < 2) ? gold : undefined))),
  ...pair((side) => [...hung(side * 68, 100, 50), ...hung(side * 116, 100, 50)]),
  ...roofed(252, 366, 202, 62, 66),
];

/** A roof on four posts, to sit and look at the water. */
const pavilion = ({ stone }: Kit): Solid[] => {
  const tent = surface(24, 7, (u, v) => {
    const a = u * Math.PI * 2;
    const turned = ((u * 6) % 1) - 0.5;
    const r = (4 + v * 76) * (0.9 + 0.1 * Math.cos(turned * Math.PI * 2 + Math.PI));
    return [-Math.cos(a) * r, 168 - v ** 0.55 * 62 + (Math.abs(turned) * 2) ** 4 * 9 * v, Math.sin(a) * r * 0.62];
  }, { closed: true, thin: true });
  const ribbed: Pattern = (x, _y, z) => {
    const around = (Math.atan2(z / 0.62, -x) / Math.PI / 2 + 1) * 6;
    const edge = Math.abs((around % 1) - 0.5);
    return shade(glaze, edge > 0.46 ? 1.5 : lines(Math.hypot(x, z / 0.62), 10, 0.9) ? 0.56 : lines(around, 0.12, 0.014) ? 0.7 : 0.95);
  };
  return [
    box(0, 0, 0, 128, 10, 110, stone), ...[-48, 48].flatMap((x) => [-38, 42].flatMap((z) => post(x, z, 100, 10))),
    box(0, 26, -38, 96, 5, 5, timber), ...[-32, -16, 0, 16, 32].map((x) => box(x, 10, -38, 3, 18, 3, timber)),
    part(move(0, 28, 0), lathe([[0, 2], [17, 2], [17, -2], [5, -4], [6, -18]]), stone), part(move(-5, 33, 3), lathe([[2, 4], [4, 2], [4, -2], [2, -3]]), metal(snow)), part(move(6, 32, 6), lathe([[2.4, 1.6], [1.4, -1.6]]), snow),
    part(still, tent, cloth(glaze, ribbed)), part(move(0, 172, 0), ball(6, 9, 6), metal(gold)), ...hung(0, 84, 46),
  ];
};

/** A sprig on a bed of herbs, with a berry or a flower if it has come so far. */
const sprout = (x: number, z: number, high: number, random: Random): Leaf[] =>
  Array.from({ length: 9 }, (_, i): Leaf => {
    const a = (i / 9) * Math.PI * 2 + random(0, 1);
    const out: Vec = [Math.cos(a), random(0.5, 1.1), Math.sin(a)];
    const long = high * random(0.75, 1.1);
    return {
      at: [x, 9 + random(0, 3), z], along: [out[0] * long * 0.6, out[1] * long, out[2] * long * 0.6],
      across: [-out[2] * 3.4, 0.4, out[0] * 3.4], normal: unit([out[0] * 0.5, 0.8, out[2] * 0.5 + 0.3]), mark: [random(), clamp(0.5 + out[0] * -0.3), 0],
    };
  });

const soil = cloth(hex("#6a4630"), (_x, _y, z) => (lines(z, 17, 4) ? hex("#543522") : undefined));

/** Raised beds in which the herbs stand in rows. */
const herbBed = ({ random }: Kit): Solid[] => {
  const kinds = [["#2f7a46", "#8fd06a", "#e2483a"], ["#3c7f62", "#b5e08a", "#b98af0"], ["#5a8a34", "#d8e070", "#ffd23f"]] as const;
  const [dark, light, fruit] = kinds[Math.floor(random(0, 3))] ?? kinds[0];
  const spots = [-17, 0, 17].flatMap((z) => [-48, -29, -10, 10, 29, 48].map((x): Vec => [x + random(-3, 3), 0, z + random(-2, 2)]));
  return [
    box(0, 0, 0, 128, 11, 64, leather), box(0, 2, 0, 118, 11, 54, soil),
    part(still, leaves(spots.flatMap(([x, , z]) => sprout(x, z, random(12, 18), random))), cloth(hex(dark), (chance, lit) => mix(hex(dark), hex(light), clamp(chance * 0.5 + lit * 0.6)))),
    ...spots.filter(() => random() < 0.7).map(([x, , z]) => part(move(x, 24 + random(0, 4), z), ball(2.8, 2.6, 2.8), gem(hex(fruit)))),
  ];
};

/** Herbs dry on round trays. */
const dryingRack = ({ random }: Kit): Solid[] => [
  ...[-44, 44].flatMap((x) => [-9, 9].map((z) => part(still, rod([x + (z > 0 ? 4 : -4), 0, z * 1.8], [x, 74, 0], 2.6), leather))),
  ...[26, 50].map((y) => part(still, rod([-50, y, 0], [50, y, 0], 2.2), leather)),
  ...[[-24, 30], [24, 30], [-24, 54], [24, 54]].flatMap(([x = 0, y = 0], i) => [
    part(on(still, x, y, 6, turn(24)), lathe([[0, 1], [19, 1.4], [21, 3.6], [20, -1.6], [0, -2]]), straw),
    ...Array.from({ length: 9 }, () => part(on(still, x + random(-12, 12), y + 4, 6 + random(-9, 9), turn(24)), ball(3.4, 1.6, 3), hex(["#7a9a4a", "#b5623a", "#d8b060", "#8a4a6a"][i] ?? "#7a9a4a"))),
  ]),
];

const fence = (): Solid[] => [
  ...[-40, -24, -8, 8, 24, 40].map((x, i) => part(still, rod([x, -2, 0], [x, 34 + (i % 2) * 5, 0], 3.4), cloth(hex("#a9b45e"), (_side, t) => ((t * 5) % 1 < 0.09 ? bone : undefined)))),
  ...[12, 27].map((y) => part(still, rod([-48, y, 2], [48, y, 2], 2.2), hex("#8a9448"))),
];

/** Straw over a round door: here the animals sleep. */
const kennel = (): Solid[] => {
  const thatch: Pattern = (x, y) => shade(straw, 0.72 + 0.34 * Math.abs(Math.sin(x * 0.9 + y * 0.3)));
  return [
    box(0, 0, 0, 104, 48, 66, cloth(leather, (x) => (lines(x, 13, 0.9) ? umber : undefined))),
    part(move(0, 22, 32), ball(21, 22, 4, 1), cloth(shade(ink, 0.7))), part(on(still, 0, 22, 34, turn(90)), ring(22, 3), straw),
    part(still, slope(84, 144, 94, 48, 52), cloth(straw, thatch)), part(move(0, 94, -6), ball(46, 6, 7, 0.5), shade(straw, 0.7)),
    part(move(0, 60, 41), ball(13, 8, 3, 0.2), bone), part(move(0, 60, 43), ball(4, 3.4, 2), cinnabar), ...[-5, 0, 5].map((x) => part(move(x, 64.5, 43), ball(1.8, 2, 1.6), cinnabar)),
    part(move(46, 4, 50), lathe([[10, 6], [13, 5], [10, -4]]), hex("#5f8fb0")), part(move(46, 9, 50), ball(9, 2.4, 9), hex("#d88a4a")),
  ];
};

const well = ({ stone }: Kit): Solid[] => [
  part(still, lathe([[20, 28], [27, 28], [27, 22], [29, 0]]), stone), part(move(0, 21, 0), lathe([[0, 1], [20, 1], [20, -1]]), gem(hex("#2f7f9a"))),
  ...pair((side) => [part(still, rod([side * 26, 0, 0], [side * 26, 76, 0], 3), timber)]), part(still, rod([-30, 62, 0], [30, 62, 0], 4), umber),
  part(still, slope(52, 86, 100, 26, 26), cloth(glaze, tiled(glaze, 26))), part(move(0, 100, -6), ball(28, 4, 5, 0.3), shade(glaze, 0.6)),
  part(still, rod([4, 60, 0], [4, 40, 0], 1), straw), part(move(4, 34, 0), lathe([[7, 6], [6, -6]]), leather),
];

/** Bricks around a fire, and a great pan in which something always simmers. */
const stove = (): Solid[] => {
  const brick = cloth(hex("#b0654a"), (x, y) => (lines(y, 9, 0.8) || lines(x + Math.floor(y / 9) * 8, 16, 0.8) ? hex("#7c4434") : undefined));
  return [
    box(0, 0, 0, 112, 44, 70, brick), box(0, 42, 0, 118, 7, 76, hex("#d8c8a8")), box(42, 49, -22, 24, 62, 22, brick), box(42, 110, -22, 30, 6, 28, hex("#d8c8a8")),
    part(move(-12, 16, 34), ball(17, 15, 4, 0.9), glowing(hex("#ff8a2e"))), part(move(-12, 11, 37), ball(10, 8, 3), glowing(hex("#ffe28a"))),
    part(move(-14, 54, 2), lathe([[26, 5], [33, 6], [31, 1], [20, -6]]), metal(slate)), part(move(-14, 57, 2), lathe([[0, 3], [14, 2], [27, 0]]), glowing(hex("#f4e2b8"))),
    ...[[-22, 4], [-6, -4], [-12, 12], [-24, -8]].map(([x = 0, z = 0], i) => part(move(x, 60, z), ball(4.4, 3, 4.4), hex(["#e2603a", "#6faa4a", "#f0c252", "#d88a9a"][i] ?? "#e2603a"))),
    part(still, rod([10, 60, 8], [34, 82, 20], 2), leather), part(move(46, 56, 16), lathe([[5, 9], [8, 5], [9, -3], [6, -8]]), hex("#5f8fb0")),
  ];
};

/** A basin of jade in which herbs grow as if they were paid for it. */
const herbBasin = ({ random }: Kit): Solid[] => {
  const spots: Vec[] = [[-20, 0, 4], [0, 0, -8], [20, 0, 4], [-8, 0, 12], [10, 0, 14]];
  const sprigs = spots.flatMap(([x, , z]) => sprout(x, z, 30, random)).map((leaf): Leaf => ({ ...leaf, at: [leaf.at[0], leaf.at[1] + 42, leaf.at[2]] }));
  const carving: Pattern = (x, y, z) => (Math.abs(y - 34) < 1.4 || (Math.abs(y - 20) < 7 && lines(Math.atan2(x, z) * 6 + Math.sin(y * 0.5) * 0.5, 1.5, 0.16)) ? gold : undefined);
  return [
    part(still, lathe([[0, 5], [24, 4], [30, 0]]), bronze), part(still, lathe([[34, 44], [42, 46], [40, 38], [36, 20], [22, 6]]), { ...gem(jade), pattern: carving }), part(move(0, 43, 0), lathe([[0, 2], [35, 1]]), soil),
    part(still, leaves(sprigs), cloth(hex("#2f7a46"), (chance, lit) => mix(hex("#2f7a46"), hex("#a8e07a"), clamp(chance * 0.5 + lit * 0.6)))),
    ...spots.map(([x, , z], i) => part(move(x, 78 + (i % 2) * 6, z), ball(5, 4.6, 5), gem(hex(["#e2483a", "#ffd23f", "#b98af0"][i % 3] ?? "#e2483a")))),
    ...pair((side) => [part(move(side * 42, 32, 10), ring(8, 2.4), metal(gold))]), part(move(30, 3, 34), lathe([[4, 2], [9, 2], [9, -2], [4, -2]]), metal(gold)), part(on(still, 18, 5, 38, turn(60)), lathe([[4, 2], [9, 2], [9, -2], [4, -2]]), metal(gold)),
  ];
};

/** The furnaces that one can be told apart by: what burns in them, and what they are made of. */
const legs = (look: Parameters<typeof part>[2], wide: number): Solid[] =>
  [0.5, 2.6, 4.7].map((a) => part(still, horn([[Math.sin(a) * wide * 1.25, 0, Math.cos(a) * wide], [Math.sin(a) * wide * 1.05, 14, Math.cos(a) * wide * 0.9], [Math.sin(a) * wide * 0.7, 30, Math.cos(a) * wide * 0.6]], 8), look));

const pillFurnace = (): Solid[] => {
  const trigrams: Pattern = (x, y, z) => {
    const band = Math.abs(y - 4);
    const turned = Math.atan2(x, z) * 4;
    return band < 9 ? (lines(turned, 1.6, 0.5) && lines(y, 6, 1.9) ? gold : shade(bronze, 0.5)) : band < 11 ? gold : undefined;
  };
  return [
    ...legs(old, 30), part(move(0, 52, 0), lathe([[24, 30], [36, 24], [42, 6], [40, -8], [28, -24], [0, -28]]), metal(hex("#b5763a"), trigrams)),
    ...[-0.9, 0, 0.9].map((a) => part(move(Math.sin(a) * 33, 36, Math.cos(a) * 33), ball(6.4, 5, 4), glowing(hex("#ff9a3a")))),
    part(move(0, 86, 0), lathe([[0, 22], [8, 20], [20, 12], [30, 0], [31, -4]]), metal(hex("#c98a44"))), part(move(0, 112, 0), lathe([[0, 14], [6, 8], [7, 2], [3, -4]]), metal(gold)),
    ...pair((side) => [part(still, tube([[side * 38, 66, 0], [side * 54, 82, 0], [side * 44, 98, 0]], () => 4), old), part(move(side * 34, 60, 26), ball(5, 6, 3), metal(gold))]),
    part(move(0, 122, 0), ball(5.6, 5.6, 5.6), glowing(hex("#ffe9a0"))),
  ];
};

const forge = ({ stone }: Kit): Solid[] => [
  box(-22, 0, -8, 84, 50, 62, stone), part(move(-22, 54, -8), lathe([[24, 4], [30, 4], [32, -6]]), shade(slate, 0.8)), part(move(-22, 57, -8), ball(24, 7, 22), glowing(hex("#ff6a2a"))),
  ...[[-30, -12], [-14, -4], [-22, 2]].map(([x = 0, z = 0]) => part(move(x, 62, z), ball(6, 4, 6), glowing(hex("#ffd27a")))),
  part(on(still, -22, 60, -4, turn(70, 20)), blade([[0, 0, 56], [-4, 4, 44], [-4, 4, 0]], 2.4), glowing(hex("#ffb27a"))),
  box(-22, 50, -34, 70, 66, 12, stone), part(move(-22, 92, -26), ball(16, 12, 3, 0.5), shade(ink, 0.9)),
  part(move(44, 12, 16), lathe([[12, 10], [14, -12]]), umber), box(44, 22, 16, 42, 10, 18, metal(slate)), part(on(still, 68, 28, 16, turn(0, 0, -90)), lathe([[0, 14], [5, 6], [6, 0]]), metal(slate)),
  part(still, rod([38, 36, 22], [58, 46, 26], 2), leather), part(on(still, 36, 36, 21, turn(0, 20, 0)), ball(5, 5, 8, 0.2), metal(steel)),
];

const soulFurnace = (): Solid[] => {
  const dark = hex("#3b3450");
  const flame = (x: number, y: number, z: number, high: number, color: string): Solid => part(move(x, y, z), horn([[0, -4, 0], [high * 0.12, high * 0.4, 0], [-high * 0.1, high, 0]], high * 0.26), glowing(hex(color)));
  const runes: Pattern = (x, y, z) => (Math.abs(y + 2) < 8 && lines(Math.atan2(x, z) * 5 + y * 0.12, 2, 0.34) ? hex("#7ff0d0") : Math.abs(Math.abs(y + 2) - 11) < 1.2 ? hex("#a08ad8") : undefined);
  return [
    part(still, lathe([[34, 10], [40, 8], [44, 0]]), shade(dark, 1.3)), ...legs(shade(dark, 1.2), 26),
    part(move(0, 48, 0), lathe([[40, 26], [44, 24], [40, 8], [32, -14], [14, -26], [0, -27]]), metal(dark, runes)), part(move(0, 73, 0), lathe([[0, 2], [38, 1]]), glowing(hex("#4fe0c0"))),
    flame(0, 76, 0, 58, "#58f0d0"), flame(-16, 74, 6, 38, "#8a9aff"), flame(17, 74, 4, 42, "#58c8f0"), flame(2, 76, 10, 28, "#e8fff4"),
    ...pair((side) => [part(still, horn([[side * 40, 60, 0], [side * 62, 78, 0], [side * 54, 104, 0]], 6), bone), part(move(side * 43, 52, 16), ball(5, 5, 4), gem(hex("#b58af0")))]),
  ];
};

/** A mushroom of a thousand years; it shines by night. */
const lingzhi = (): Solid[] => [
  ...[[0, 0, 40, 25], [-20, 8, 24, 16], [19, 10, 27, 17], [6, 16, 14, 10]].flatMap(([x = 0, z = 0, high = 0, wide = 0]) => [
    part(still, tube([[x * 0.4, 0, z], [x * 0.8, high * 0.6, z], [x, high, z]], (t) => 5 - t * 1.6), hex("#8a4a2c")),
    part(on(still, x, high, z, turn(16)), lathe([[0, 7], [wide * 0.6, 6], [wide, 0], [wide * 0.7, -3]]), { ...glowing(hex("#c8402f"), (px, _y, pz) => (lines(Math.hypot(px, pz), 6, 0.9) ? hex("#ffcf7a") : Math.hypot(px, pz) > wide - 3 ? hex("#fff0c8") : undefined)), glow: 0.35 }),
  ]),
  ...[[-26, 44], [24, 52], [4, 62]].map(([x = 0, y = 0]) => part(move(x, y, 6), ball(2.2), glowing(hex("#fff3a8")))),
];

const treasureBox = (): Solid[] => [
  box(0, 0, 0, 66, 28, 42, cloth(hex("#8e2a34"), (x, y) => (Math.abs(Math.abs(x) - 22) < 3 || Math.abs(y) > 11 ? gold : undefined))),
  part(move(0, 30, 0), ball(28, 6, 17, 0.3), glowing(hex("#fff0a0"))), part(on(still, 0, 44, -18, turn(-62)), ball(33, 5, 20, 0.3), cloth(hex("#8e2a34"), (x) => (Math.abs(Math.abs(x) - 22) < 3 ? gold : undefined))),
  ...[[-14, 36, "#ffd45e"], [0, 39, "#7fe3c8"], [13, 36, "#ff8a6a"], [6, 35, "#ffd45e"]].map(([x, y, color]) => part(move(Number(x), Number(y), 4), ball(5.6, 5, 5.6), gem(hex(String(color))))),
  box(0, 14, 21, 11, 13, 4, metal(gold)), part(move(0, 16, 24), ball(2.4, 3, 1), ink),
];

/** Painted hills that keep the wind out. */
const screen = (): Solid[] => [
  ...[-46, 0, 46].map((x, i) => box(x, 0, i === 1 ? -5 : 3, 45, 62, 4, cloth(bone, (px, py) => (Math.abs(px) > 19 || Math.abs(py) > 28 ? shade(jade, 0.8) : Math.sin(px * 0.4 + i) * 8 > py + 6 && Math.sin(px * 0.4 + i) * 8 < py + 12 ? jade : (px - 6) ** 2 + (py - 16) ** 2 < 22 ? cinnabar : undefined)))),
];

const lacquered = hex("#6e2a2a");

/** A hundred drawers for a hundred herbs. */
const cabinet = (): Solid[] => {
  const drawers: Pattern = (x, y) => {
    const [u, v] = [(((x + 300) % 20) + 20) % 20, (((y + 300) % 17) + 17) % 17];
    if (u < 1.4 || v < 1.4) return shade(lacquered, 0.45);
    return Math.hypot(u - 10.5, v - 6) < 2.2 ? gold : v > 11 && v < 14.4 && u > 5 && u < 16 ? bone : undefined;
  };
  return [
    box(0, 0, 0, 128, 12, 42, shade(lacquered, 0.6)), box(0, 12, 0, 122, 106, 38, cloth(lacquered, drawers)), box(0, 118, 0, 134, 8, 46, shade(lacquered, 0.8)),
    part(move(-38, 134, 0), lathe([[5, 12], [8, 8], [10, -2], [6, -9]]), hex("#5f8fb0")), part(move(-14, 132, 2), lathe([[4, 9], [9, 4], [9, -4], [5, -7]]), metal(bronze)),
    part(still, leaves(sprout(34, 0, 22, (from = 0, to = 1) => (from + to) / 2).map((leaf): Leaf => ({ ...leaf, at: [leaf.at[0], leaf.at[1] + 126, leaf.at[2]] }))), hex("#5fa84a")), part(move(34, 131, 0), lathe([[11, 5], [8, -6]]), bone),
  ];
};

/** Carp that have seen the river, in a basin of blue and white. */
const fishBasin = (): Solid[] => {
  const waves: Pattern = (x, y, z) => {
    const a = Math.atan2(x, z) * 5;
    const line = Math.sin(a * 2) * 5 + 30;
    return Math.abs(y - line) < 1.8 || Math.abs(y - line + 9) < 1.4 || y > 53 || y < 7 ? hex("#2f5fa8") : undefined;
  };
  const carp = (x: number, z: number, yaw: number, color: string): Solid[] => {
    const place = on(still, x, 57, z, turn(0, yaw));
    return [part(place, ball(5, 2.6, 12, 0.9), cloth(hex(color), (px, _y, pz) => (Math.sin(px * 0.7 + pz * 0.5) > 0.5 ? snow : undefined))), part(on(place, 0, 0, -13, turn(90)), blade([[-1, 1, 0], [-5, 5, 7], [-2, 2, 9]], 1), hex(color))];
  };
  return [
    part(still, lathe([[0, 6], [42, 5], [46, 0]]), umber), part(move(0, 4, 0), lathe([[50, 54], [55, 56], [56, 50], [52, 26], [36, 3], [0, 2]]), { ...gem(snow), pattern: waves }),
    part(move(0, 55, 0), lathe([[0, 1], [50, 1]]), gem(hex("#4fb0c0"))), ...carp(-16, 8, 50, "#e2502f"), ...carp(18, -6, -120, "#f0a030"), ...carp(6, 22, 100, "#e8e0d8"),
    part(move(-26, 58, -16), lathe([[0, 1], [12, 0.6]]), hex("#4f9e5a")), part(move(24, 58, 18), lathe([[0, 1], [9, 0.6]]), hex("#5fae62")), part(move(-26, 62, -16), ball(4.4, 4, 4.4), hex("#f6a8bd")),
  ];
};

/** Silk as soft as a cloud, for whoever comes home tired on four legs. */
const couch = (): Solid[] => {
  const silk: Pattern = (x, _y, z) => (Math.hypot(((x + 200) % 22) - 11, ((z + 200) % 20) - 10) < 3.6 ? gold : undefined);
  return [
    box(0, 0, 0, 142, 16, 78, lacquered), ...[-66, 66].flatMap((x) => [-34, 34].map((z) => part(move(x, 8, z), ball(8, 9, 8), metal(gold)))),
    part(move(0, 24, 2), ball(66, 13, 36, 0.45), cloth(hex("#3f7fa8"), silk)), part(move(0, 40, -30), ball(66, 26, 9, 0.35), cloth(hex("#2f6488"), (x, y) => (lines(x, 22, 1) || y > 20 ? gold : undefined))),
    ...pair((side) => [part(on(still, side * 60, 36, 4, turn(90)), lathe([[0, 34], [10, 33], [10, -33], [0, -34]]), cloth(hex("#c8506a"), (_x, y) => (Math.abs(y) > 29 ? gold : undefined)))]),
    part(move(-20, 40, 8), ball(17, 8, 14, 0.6), hex("#f0c86a")), part(move(24, 39, 10), ball(8, 8, 8), cloth(cinnabar, (x, y) => (lines(x + y, 6, 0.8) ? gold : undefined))), part(move(24, 47, 10), ball(2), gold),
  ];
};

/** It turns by itself, and luck runs with the water. */
const waterWheel = ({ stone }: Kit): Solid[] => {
  const hub = move(0, 66, 0);
  return [
    box(0, 0, 0, 150, 10, 60, stone), box(0, 8, 4, 132, 5, 44, gem(hex("#4fb8c8"))), ...pair((side) => [part(still, rod([side * 8, 8, 22], [0, 66, 18], 4), umber), part(still, rod([side * 8, 8, -22], [0, 66, -18], 4), umber)]),
    ...[-11, 11].map((z) => part(on(hub, 0, 0, z, turn(90)), ring(52, 4), leather)), part(on(hub, 0, 0, 0, turn(90)), lathe([[0, 22], [7, 21], [7, -21], [0, -22]]), metal(bronze)),
    ...Array.from({ length: 8 }, (_, i) => on(hub, 0, 0, 0, turn(0, 0, i * 45))).flatMap((spoke) => [...[-11, 11].map((z) => part(spoke, rod([0, 0, z], [0, 50, z], 2.6), leather)), part(on(spoke, 0, 52, 0), ball(9, 3, 14, 0.2), hex("#b07a44"))]),
    ...[[-46, 20], [40, 18], [52, 24]].map(([x = 0, y = 0]) => part(move(x, y, 20), ball(4), glowing(hex("#d8fff8")))),
  ];
};

export const homestead = {
  mansion: { build: mansion, foot: [172, 62], hides: true, grown: 1.25, light: [0, 70, 300] },
  pavilion: { build: pavilion, foot: [62, 46], hides: true, grown: 1.25, light: [0, 78, 190] },
  herbBed: { build: herbBed, foot: [62, 30], grown: 1.2 },
  dryingRack: { build: dryingRack, foot: [48, 14], grown: 1.15 },
  fence: { build: fence, foot: [48, 8], grown: 1.1 },
  kennel: { build: kennel, foot: [54, 36], hides: true, grown: 1.2 },
  well: { build: well, foot: [30, 22], grown: 1.2 },
  screen: { build: screen, foot: [66, 8], grown: 1.15 },
  herbBasin: { build: herbBasin, foot: [44, 30], grown: 1.25 },
  stove: { build: stove, foot: [58, 36], grown: 1.15 },
  pillFurnace: { build: pillFurnace, foot: [44, 32], grown: 1.2 },
  forge: { build: forge, foot: [60, 34], grown: 1.15 },
  soulFurnace: { build: soulFurnace, foot: [44, 32], grown: 1.15 },
  lingzhi: { build: lingzhi, foot: [24, 16], grown: 1.3 },
  treasureBox: { build: treasureBox, foot: [34, 22], grown: 1.2 },
  cabinet: { build: cabinet, foot: [64, 22] },
  fishBasin: { build: fishBasin, foot: [54, 40] },
  couch: { build: couch, foot: [72, 40] },
  waterWheel: { build: waterWheel, foot: [74, 30] },
} satisfies Record<string, Model>;
