/*
 * Builds twelve ornamental treasures as lists of solids. A treasure is a function that gets a
 * place, and where something moves also a beat, and sets its parts relative to that place.
 * Patterns colour a part from the coordinates of the point, or from its progress along a tube, and
 * answer undefined where the part keeps its own look. The functions hold no state, so the same
 * place and beat give the same shapes. The map at the end hands them to `shown` with their
 * settings and is all that leaves the module.
 */
import { bone, jade, lantern, steel, teal } from "../palette.js";
import { gem, glowing, lines, metal, on, type Pattern, pair, part } from "../parts.js";
import { ball, blade, horn, rod, size, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";
import { ancient, angleOf, boxy, cinnabar, disc, flame, gold, hex, hoop, ink, mix, oldBronze, orb, shade, shown, snow, type Treasure, thunder, turned } from "./kit.js";

const RED = hex("#ff4a2e");

/**
 * The heights build on each other: the body stands at 98 with a half height of 42, so its rim sits
 * at 140. The gold ridges at 75 and 53 lie one unit outside the body's 74 and 52, or they would
 * sink into it.
 */
const cauldron: Treasure = (place) => {
  // On the two side faces x hardly changes, so a pattern along x would smear into stripes; beyond
  // 68 z takes its place. At x = 74, z = 26 the pattern reads column 26 / 13 = 2. The limit on y
  // keeps it in a band and leaves the edges bare.
  const skin = ancient(oldBronze, hex("#5fa08a"), 0.5, (x, y, z) => Math.abs(y) < 30 && thunder((Math.abs(x) > 68 ? z : x) / 13, y / 13));
  const plain = ancient(oldBronze);
  return [
    part(on(place, 0, 98, 0), boxy(74, 42, 52), skin),
    part(on(place, 0, 140, 0), boxy(80, 7, 58), plain), part(on(place, 0, 146.5, 0), boxy(68, 2, 46), ink),
    ...pair((side) => [
      ...pair((end) => [
        part(on(place, side * 54, 30, end * 34), turned([[11, 32], [9, 14], [8, -14], [12, -30], [0, -30]], 10), plain),
        part(on(place, side * 75, 98, end * 53), boxy(4, 40, 4, 0.4), metal(gold)),
      ]),
      part(place, tube([[side * 72, 142, -20], [side * 73, 180, -19], [side * 73, 186, 0], [side * 73, 180, 19], [side * 72, 142, 20]], () => 7, 1, 16), plain),
      // The beast that guards it: two eyes, two horns.
      part(on(place, side * 24, 100, 53), ball(11, 9, 6), metal(gold)), part(on(place, side * 24, 100, 58), ball(5), { ...glowing(RED), glow: 0.4 }),
      part(on(place, 0, 0, 54), tube([[side * 12, 118, 0], [side * 32, 124, 2], [side * 50, 116, 1], [side * 46, 106, 1]], (t) => 5 * (1.1 - t * 0.6), 1, 12), metal(gold)),
      part(on(place, 0, 0, 54), tube([[side * 8, 78, 0], [side * 26, 74, 3], [side * 40, 82, 1]], () => 3.6), metal(gold)),
    ]),
    part(on(place, 0, 98, 54), ball(5, 26, 6), metal(gold)),
  ];
};

/**
 * Outline of one ear from the tip down, as rows of left edge, right edge and height. The mask
 * mirrors it for the other side by swapping and negating the edges: [-22, 32, 44] becomes [-32,
 * 22, 44], so the left edge stays the smaller number.
 */
const ear = [[-4, 26, 70], [-22, 32, 44], [-22, 20, 4], [-20, 16, -34], [-12, 8, -50]] as const;
const mask: Treasure = (place) => {
  // The mouth is only painted on: a red strip 6 high and 92 wide, 26 below the middle of the face.
  const leaf = metal(gold, (x, y) => (Math.abs(y + 26) < 3 && Math.abs(x) < 46 ? hex("#9a2f1c") : undefined));
  const green = ancient(hex("#7fa58c"), hex("#3f7d6c"), 0.5);
  // The eye stalks run forward to z = 92 at x = 40, and the glowing pupils sit just past their
  // ends, at 41.6 and 103. Whoever moves the stalks has to move the pupils too.
  return [
    part(on(place, 0, 24, -8), rod([0, 0, 0], [0, 46, 0], 9), metal(hex("#5a2418"))),
    part(on(place, 0, 118, 0), ball(74, 66, 38, 0.62), leaf),
    part(on(place, 0, 62, 10), ball(48, 14, 24, 0.7), metal(gold)),
    ...pair((side) => [
      part(on(place, side * 80, 126, 2, turn(0, side * 14, side * -12)), blade(side > 0 ? ear : ear.map(([left, right, high]) => [-right, -left, high] as const), 7), green),
      part(on(place, 0, 128, 0), tube([[side * 32, 0, 30], [side * 35, -1, 58], [side * 40, -3, 92]], () => 15, 1, 8, 20), green),
      part(on(place, side * 41.6, 124, 103), ball(9, 9, 6), { ...glowing(hex("#ff5a34")), glow: 0.35 }),
      part(on(place, 0, 0, 34), tube([[side * 8, 148, 4], [side * 36, 162, 0], [side * 66, 150, -14]], (t) => 6.5 * (1.2 - t * 0.7), 1, 12), ink),
    ]),
    part(on(place, 0, 112, 38), horn([[0, -14, 6], [0, 6, 8], [0, 34, 0]], 13, 0.9), metal(gold)),
    part(on(place, 0, 0, 26), tube([[0, 158, 8], [0, 192, 8], [0, 214, -2], [0, 206, -18], [0, 194, -12]], (t) => 8 * (1.15 - t * 0.6), 1, 16), green),
  ];
};

/**
 * A round core of radius 42 runs through four square tiers that are wider than it, so it shows in
 * the gaps between them.
 */
const cong: Treasure = (place) => {
  const stone = gem(hex("#7fc29a"));
  // Depends on the height alone, so the grooves go round the tier at the same level on its four
  // faces.
  const cut: Pattern = (_x, y) => (lines(y, 8, 0.9) ? hex("#3f7f62") : undefined);
  // The tiers stand 48 apart, at 32, 80, 128 and 176, with a half height of 21. The first ends at
  // 53 and the second begins at 59, which leaves a gap of 6. The small dark rings are placed after
  // the turn by yaw, so one offset of 49, the tier's half width, puts them on the surface of
  // whichever face it is.
  return [
    part(place, turned([[36, 214], [42, 212], [42, 0], [30, 0]], 12), stone),
    part(on(place, 0, 213, 0), turned([[0, 0], [28, 0], [29, -2]], 5), ink),
    part(on(place, 0, 213, 0), turned([[29, 0], [33, 3], [40, 2], [42, -2]], 8), stone),
    ...[0, 1, 2, 3].map((i) => part(on(place, 0, 32 + i * 48, 0), boxy(49, 21, 49, 0.1), { ...stone, pattern: cut })),
    ...[0, 1, 2, 3].flatMap((i) => [0, 90, 180, 270].flatMap((yaw) => pair((side) => [
      part(on(place, 0, 38 + i * 48, 0, turn(0, yaw)), boxy(0, 0, 0), stone),
      part(on(place, 0, 40 + i * 48, 0, turn(0, yaw), turn(0, 0)), hoop(0, 0), stone),
      part(on(on(place, 0, 0, 0, turn(0, yaw)), side * 33, 40 + i * 48, 49), hoop(5.5, 1.6), gem(hex("#2f6a50"))),
    ]))),
  ];
};

const jadeDragon: Treasure = (place) => {
  const stone = gem(hex("#2fa374"));
  // A point on the dragon's circle. Sine comes first, so angle 0 is the top and the angle grows
  // towards positive x: 0 gives a height of 118 + 76 = 194, a quarter turn gives x = 76 at height
  // 118. A larger r leaves the body's line outwards, as the mane does.
  const ringOf = (a: number, r = 76): Vec => [Math.sin(a) * r, 118 + Math.cos(a) * r, 0];
  // Fifteen points over 5.1 of the 6.28 radians of a circle, from 0.62 to 5.72. The open rest
  // keeps the tail from running into the head.
  const path = Array.from({ length: 15 }, (_, i) => ringOf(0.62 + (i / 14) * 5.1));
  // The head sits at 0.46, just before the first point of the body, so neck and head overlap. Its
  // parts are placed on this frame and so turn and grow with it.
  const head = on(place, ...ringOf(0.46), turn(12, 90), size(1.25));
  // The body thins from 19 at the neck to 12 at the tail, and the cube in the formula keeps it
  // thick for most of the way. The gold feet end at 42, which is the lowest point of the circle,
  // 118 - 76.
  return [
    ...pair((side) => [part(place, tube([[side * 36, 0, 0], [side * 26, 22, 8], [side * 18, 42, 4]], () => 6), metal(gold))]),
    part(place, tube(path, (t) => 19 - 7 * t ** 3, 1, 44, 20), { ...stone, pattern: (_s, t) => mix(hex("#1f8a5e"), hex("#8fe0b4"), t ** 1.6) }),
    part(on(head, 0, 6, 12), ball(17, 16, 26, 0.8), stone), part(on(head, 0, -2, 34), ball(13, 11, 12, 0.7), stone),
    part(on(head, 0, 8, 44), ball(9, 5, 5), gem(hex("#8fe0b4"))), part(on(head, 0, -9, 32), ball(11, 2.4, 12), cinnabar),
    ...pair((side) => [part(on(head, side * 14, 13, 20), ball(5, 4, 7), metal(gold)), part(on(head, side * 17, 13, 21), ball(2.6), ink)]),
    part(place, tube([ringOf(0.4, 92), ringOf(0.8, 106), ringOf(1.3, 100), ringOf(1.7, 116), ringOf(1.95, 130)], (t) => 15 * (1.04 - t), 0.5, 22), gem(hex("#7fdcae"))),
    part(on(place, ...ringOf(5.6, 76)), hoop(9, 2.4), metal(gold)),
  ];
};

/**
 * The beat moves only the smoke. 6.3 is close to a full turn in radians, so the sideways sway
 * comes round once while the beat grows by 1.
 */
const censer: Treasure = (place, beat) => {
  const open: Pattern = (x, y, z) => {
    // Angle around the ball and angle above its equator. 72 has to match the radius of the orb
    // that wears this pattern; the clamp is there because a y slightly beyond it would make asin
    // answer NaN.
    const [a, up] = [angleOf(x, z), Math.asin(Math.max(-1, Math.min(1, y / 72)))];
    // The belt goes first, so the openwork never reaches into the seam between the two halves.
    if (Math.abs(y) < 6) return lines(a * 10, 1.6, 0.3) ? cinnabar : gold;
    // Towards the poles the circles shrink, so the cells around are made twice as wide there. Both
    // factors give close to a whole number of cells per turn, about 20 and 10, which lets the
    // petals meet where the angle starts over.
    const [u, v] = [a * (Math.abs(up) > 0.8 ? 1.6 : 3.2), up * 3.4];
    // 1 in the middle of a cell and 0 on its borders. With u and v at 0.5 it is 1 and shows the
    // embers; with v at 0.25 it falls to 0.5, which is the gold rim; below 0.34 the steel stays.
    const petal = Math.sin(u * Math.PI) ** 2 * Math.sin(v * Math.PI) ** 2;
    return petal > 0.55 ? mix(hex("#ff8a2a"), hex("#5a1c0e"), Math.abs(up)) : petal > 0.34 ? gold : undefined;
  };
  // Three puffs of smoke share one path a third of a beat apart. At beat 0.5 the second has the
  // phase 0.83, so it has risen by 38 and shrunk from 8 to 3.
  return [
    part(on(place, 0, 6, 0), turned([[40, 8], [46, 2], [38, -4], [0, -6]], 10, 12), metal(gold)),
    part(on(place, 0, 86, 0), orb(72), metal(steel, open)),
    part(on(place, 0, 86, 0), turned([[72, 6], [77, 0], [72, -6]], 8), metal(gold)),
    part(on(place, 0, 162, 0), turned([[0, 10], [10, 6], [16, -6]], 8, 8), metal(gold)),
    part(place, tube([[0, 172, 0], [10, 196, 0], [-8, 212, 0], [16, 222, 4], [58, 206, 10], [78, 150, 30]], () => 2.8, 1, 30, 8), metal(gold)),
    part(on(place, 78, 146, 30), hoop(8, 2.4), metal(gold)),
    ...[0, 1, 2].map((i): Solid => part(on(place, Math.sin(beat * 6.3 + i * 2) * 12 - 20, 180 + ((beat + i / 3) % 1) * 46, 0), ball(8 - ((beat + i / 3) % 1) * 6), { ...glowing(bone), alpha: 0.35 })),
  ];
};

const sunWheel: Treasure = (place, beat) => {
  // Works from the middle outwards in rings: a pale heart with a darker rim up to 22, rays from 22
  // to 52, birds from 56 to 88. What lies between and beyond stays gold.
  const cut: Pattern = (x, y) => {
    // x comes before y, so the angle is 0 at the top and negative on the left half.
    const [r, a] = [Math.hypot(x, y), Math.atan2(x, y)];
    // Twelve rays. The term with r bends them, by 0.66 radians between radius 22 and 52, and the
    // width shrinks outwards so that they end thin.
    const ray = lines(a + r * 0.022, (Math.PI * 2) / 12, 0.13 * (1.1 - r / 90));
    if (r > 22 && r < 52) return ray ? hex("#8a1f12") : undefined;
    if (r < 22) return r > 18 ? hex("#a4641a") : hex("#fff0a8");
    // Progress through one of four birds, from 0 to 1 in a quarter turn; the 0.1 only turns the
    // flock a little.
    const bird = share(a / (Math.PI / 2) + 0.1);
    // The body follows a sine around radius 70, and its thickness swells and fades. At 0.25 the
    // middle is 77 and the half thickness 5.8. From 0.8 on the thickness is nothing, which is the
    // gap before the next bird.
    const flight = Math.abs(r - 70 - Math.sin(bird * Math.PI * 2) * 7) < 7 * Math.sin(Math.min(1, bird * 1.25) * Math.PI);
    // Here the ground is painted and the birds are left gold, the reverse of the rays.
    if (r > 56 && r < 88) return flight ? undefined : hex("#8a1f12");
    return undefined;
  };
  return [
    ...pair((side) => [part(place, tube([[side * 52, 0, 0], [side * 34, 14, 10], [side * 26, 30, 4]], (t) => 8 - t * 3), metal(hex("#5a2418")))]),
    part(on(place, 0, 122, 0), disc(100, 6), { ...metal(gold, cut), glow: 0.16 }),
    part(on(place, 0, 122, 0), hoop(100, 5), metal(hex("#ffdf7a"))),
    part(on(place, 0, 122, 8), ball(19, 19, 7), { ...glowing(hex("#ffe680")), glow: 0.6 + 0.2 * Math.sin(beat * 6.3) }),
  ];
};
/**
 * The part after the point, in the range from 0 up to 1. Floor makes negative numbers wrap as
 * well: -0.25 gives 0.75, where `% 1` would give -0.25 and break the pattern on the side with
 * negative angles.
 */
const share = (x: number): number => x - Math.floor(x);

const vase: Treasure = (place) => {
  const blue = hex("#2447b8");
  // The tests run from the borders to the body and the first that matches decides: bands, foot,
  // neck, flowers, then vines. That order lets the flowers cover the vines.
  const paint: Pattern = (x, y, z) => {
    const a = angleOf(x, z);
    if (y > 176 || (y > 152 && y < 156) || (y > 34 && y < 38) || y < 5) return blue;
    // Twelve pointed leaves stand around the foot, with their tips at 34. At height 24 a leaf
    // fills 10 / 34 of its cell to either side of the middle, and from 17 down the neighbours
    // touch. The shading starts over every 12 units.
    if (y < 34) return Math.abs(share((a / Math.PI) * 6) - 0.5) * 34 < 34 - y ? mix(blue, snow, share((34 - y) / 12) * 0.5) : undefined;
    if (y > 156) return lines(a + y * 0.05, 0.5, 0.09) ? blue : undefined;
    // Peonies among vines.
    for (const [fa, fy, size] of [[0, 98, 30], [2.1, 98, 30], [-2.1, 98, 30], [1.05, 128, 13], [-1.05, 70, 13], [-1.05, 128, 12], [1.05, 70, 12]] as const) {
      // Sine and cosine bring the difference of angles into half a turn either way, so a flower
      // stays whole wherever the angle starts over: 3.1 against -2.1 becomes -1.08 instead of 5.2.
      // Times 58 turns it into a length that compares with the height.
      const [dx, dy] = [Math.atan2(Math.sin(a - fa), Math.cos(a - fa)) * 58, y - fy];
      const [r, t] = [Math.hypot(dx, dy), Math.atan2(dx, dy)];
      // Eight lobes: the edge swings between 0.84 and 1 of the flower's reach, for a large one
      // between 25.2 and 30. `size` is the number from the list here and hides the imported
      // function.
      const edge = size * (0.84 + 0.16 * Math.abs(Math.cos(t * 4)));
      if (r < edge) return r > edge - 2.4 || Math.abs(r - edge * 0.62) < 1.6 || r < edge * 0.26 ? blue : mix(hex("#7d9cf0"), snow, r / edge);
    }
    // Two vines in opposite phase that cross at height 98. The angle is multiplied by a whole
    // number, so they close around the vase.
    return Math.abs(y - 98 - Math.sin(a * 3 + 1.2) * 34) < 2.4 || Math.abs(y - 98 + Math.sin(a * 3 + 1.2) * 34) < 1.6 ? blue : undefined;
  };
  // The branch begins at 204, below the mouth at 212, so that it seems to come out of the dark
  // inside. Blossoms get five petals 1.257 radians apart, a fifth of a turn, and a gold heart set
  // a little forward.
  return [
    part(place, turned([[18, 212], [25, 210], [24, 204], [19, 198], [19, 188], [44, 172], [66, 146], [68, 116], [54, 70], [42, 30], [44, 4], [40, 0], [0, 0]], 60), { ...gem(snow), gloss: 0.85, pattern: paint }),
    part(on(place, 0, 211, 0), turned([[0, 0], [17, 0], [19, -3]], 5), ink),
    // A branch of plum blossoms.
    part(place, tube([[0, 204, 0], [-8, 236, 4], [14, 262, 0], [6, 292, 6]], (t) => 4.2 - t * 2.6, 1, 20, 8), hex("#5a3524")),
    part(place, tube([[2, 244, 2], [34, 262, 6], [52, 258, 6]], (t) => 2.8 - t * 1.8), hex("#5a3524")),
    ...([[52, 258, 8], [34, 264, 9], [-8, 238, 8], [16, 266, 6], [8, 292, 8], [0, 276, 10], [22, 254, 8]] as const).flatMap(([x, y, z]) => [
      ...[0, 1, 2, 3, 4].map((i) => part(on(place, x + Math.sin(i * 1.257) * 6, y + Math.cos(i * 1.257) * 6, z), ball(5, 5, 2.6), hex("#ff8fae"))),
      part(on(place, x, y, z + 2.4), ball(2.8), gold),
    ]),
  ];
};

const lotusBowl: Treasure = (place, beat) => {
  const glaze = hex("#9ed6d2");
  // Two sets of wavy cracks, ten upright and others 22 apart in height. The factors 5 and 7 are
  // whole, so the cracks join up around the bowl.
  const crazed: Pattern = (x, y, z) => (lines(angleOf(x, z) * 5 + Math.sin(y * 0.12) * 0.7, Math.PI, 0.05) || lines(y + Math.sin(angleOf(x, z) * 7) * 6, 22, 0.5) ? shade(glaze, 0.78) : undefined);
  // The inner wall is written from the bottom up and then reversed, so that its profile descends
  // as the outer one does. The petals stand in rows of 8, 7 and 6 that lean by 64, 42 and 20
  // degrees, so the inner rows stand steeper; the beat sways them by 2 degrees.
  return [
    part(on(place, 0, 6, 0), turned([[58, 12], [72, 14], [64, 6], [40, -4], [0, -6]], 14, 10, 0.2), gem(glaze)),
    part(place, turned([[96, 128], [99, 124], [92, 86], [66, 44], [34, 24], [30, 12], [0, 12]], 34, 10, 0.22), { ...gem(glaze), pattern: crazed }),
    part(place, turned([[0, 58], [60, 64], [84, 96], [94, 126]].reverse() as [number, number][], 14, 10, 0.22, true), gem(shade(glaze, 0.82))),
    part(on(place, 0, 108, 0), turned([[0, 0], [82, 0], [84, -2]], 6), { ...gem(hex("#3f9aa8")), gloss: 1 }),
    // A lotus blooms in the water.
    ...[0, 1, 2].flatMap((row) => Array.from({ length: 8 - row }, (_, i) => part(on(on(place, 0, 110, 0, turn(0, (i * 360) / (8 - row) + row * 20)), 0, 0, 6, turn(64 - row * 22 + Math.sin(beat * 6.3) * 2)), blade([[0, 0, 44 - row * 3], [-7, 7, 32], [-10, 10, 18], [-4, 4, 0]], 2), { ...glowing(hex("#ff9ec4"), (_x, y) => mix(snow, hex("#ff6fa8"), y / 44)), glow: 0.25 }))),
    part(on(place, 0, 126, 0), ball(9, 7, 9), gold),
  ];
};

const lotusLamp: Treasure = (place, beat) => {
  // The colour runs from low to high with the height on the petal, half mixed at 48; below 0 it
  // stays at low.
  const glass = (low: string, high: string): ReturnType<typeof glowing> => ({ ...glowing(hex(low), (_x, y) => mix(hex(low), hex(high), Math.max(0, y / 96))), glow: 0.45, gloss: 0.9 });
  // A petal is first turned around the stem, then moved out by 16 and leaned in that turned frame,
  // so that it leans away from the middle in its own direction. The other order would tip the
  // whole ring one way.
  const layer = (count: number, turnBy: number, lean: number, high: number, wide: number, look: ReturnType<typeof glass>): Solid[] =>
    Array.from({ length: count }, (_, i) => part(on(on(place, 0, 70, 0, turn(0, (i * 360) / count + turnBy)), 0, 0, 16, turn(lean)), blade([[0, 0, high], [-wide * 0.5, wide * 0.5, high * 0.86], [-wide, wide, high * 0.5], [-wide * 0.7, wide * 0.7, high * 0.16], [-4, 4, 0]], 4), look));
  // The layers go from the flattest to the steepest. The second is turned by 20 degrees, half the
  // step of 40 between nine petals, and so fills the gaps of the first.
  return [
    part(place, turned([[16, 66], [10, 54], [8, 30], [18, 18], [44, 8], [50, 0], [0, 0]], 26, 8, 0.1), metal(gold)),
    ...layer(9, 0, 74, 84, 24, glass("#2e9a6a", "#9af0c0")),
    ...layer(9, 20, 48, 104, 25, glass("#d8468a", "#ffc4e0")),
    ...layer(7, 8, 24, 108, 24, glass("#ff7ab0", "#fff0f6")),
    ...flame(on(place, 0, 150, 0), beat, 30),
  ];
};

const lampTree: Treasure = (place, beat) => {
  const skin = ancient(oldBronze, teal, 0.35);
  // Height, reach, number of arms and first angle in degrees. The second tier starts 60 degrees
  // after the first, half of the 120 between arms, so its arms don't hang right above the lower
  // ones.
  const tiers = [[64, 78, 3, 20], [118, 62, 3, 80], [168, 40, 2, 10]] as const;
  return [
    part(place, turned([[5, 214], [6, 60], [9, 30], [30, 12], [44, 0], [0, 0]], 26), skin),
    ...tiers.flatMap(([high, wide, count, from]) => Array.from({ length: count }, (_, i) => {
      const a = (from + (i * 360) / count) * (Math.PI / 180);
      // The depth is pressed to 0.8, so the arms end on an ellipse. The arm at 140 degrees in the
      // lowest tier ends at x = 50, z = -48.
      const [x, z] = [Math.sin(a) * wide, Math.cos(a) * wide * 0.8];
      // The cup's underside is at high + 26 and the arm ends at high + 28, so the two overlap
      // without a gap.
      const cup = on(place, x, high + 32, z);
      // Flames within a tier get beats 0.3 apart, so they don't flicker in step.
      return [
        part(place, tube([[0, high, 0], [x * 0.5, high - 12, z * 0.5], [x, high + 4, z], [x, high + 28, z]], (t) => 5 - t * 1.6, 1, 16), skin),
        part(place, tube([[x * 0.5, high - 11, z * 0.5], [x * 0.62, high - 26, z * 0.62], [x * 0.4, high - 26, z * 0.4]], (t) => 3 * (1.1 - t)), metal(gold)),
        part(cup, turned([[15, 8], [17, 6], [9, -4], [0, -6]], 12), metal(gold)), ...flame(on(cup, 0, 8, 0), beat + i * 0.3, 17),
      ];
    }).flat()),
    part(on(place, 0, 220, 0), turned([[18, 8], [20, 6], [10, -6], [0, -8]], 12), metal(gold)), ...flame(on(place, 0, 228, 0), beat, 24),
  ];
};

const pearl: Treasure = (place, beat) => {
  const sea: Pattern = (_s, t) => mix(hex("#1d5fa8"), hex("#bfeaff"), t ** 2);
  return [
    ...[0, 1, 2, 3, 4, 5, 6].map((i): Solid => {
      // Seven waves, evenly spread around the pearl.
      const a = (i / 7) * Math.PI * 2;
      // Turns a radius and a height into a point in the wave's own direction. The growing skew
      // bends the wave sideways, while the radius goes out to 86 and back to 62: that makes the
      // crest curl over.
      const at = (r: number, y: number, skew = 0): Vec => [Math.sin(a + skew) * r, y, Math.cos(a + skew) * r];
      return part(place, tube([at(34, 0), at(62, 18, 0.1), at(86, 44, 0.3), at(84, 74, 0.55), at(66, 78, 0.75), at(62, 64, 0.85)], (t) => 26 * (1.05 - t * 0.8), 0.7, 22, 14), { ...gem(hex("#2f7fd0")), pattern: sea });
    }),
    part(on(place, 0, 14, 0), turned([[40, 18], [62, 0], [0, -12]], 8), gem(hex("#1d5fa8"))),
    part(on(place, 0, 128 + Math.sin(beat * 6.3) * 2, 0), orb(56), { ...gem(hex("#bfe2ff")), gloss: 1, glow: 0.12, pattern: (x, y, z) => mix(hex("#7fb8f0"), mix(hex("#fff4e0"), hex("#ffb8dc"), 0.5 + 0.5 * Math.sin(x * 0.06 + z * 0.05 + y * 0.03)), 0.55 + y / 120) }),
    ...[0, 1, 2, 3].map((i) => part(on(place, Math.sin(i * 1.7 + 0.4) * 74, 60 + i * 16, Math.cos(i * 1.7 + 0.4) * 74), ball(5 - i * 0.6), gem(snow))),
  ];
};

const mirror: Treasure = (place) => {
  // Glass up to 66, a dark line up to 69, then the rim with its 48 notches.
  const face: Pattern = (x, y) => {
    const r = Math.hypot(x, y);
    // One slanting streak of light, otherwise a gradient from pale at y = 66 to deep blue at y =
    // -66.
    if (r < 66) return lines(x - y * 0.9 + 18, 96, 11) ? hex("#f2fdff") : mix(hex("#9fdcec"), hex("#2e6f96"), (66 - y) / 132);
    return r < 69 || lines(Math.atan2(x, y) * 12, Math.PI / 2, 0.3) ? hex("#6a4312") : undefined;
  };
  // Disc, hoop and gems share the same centre and tilt; changing it in one place only would pull
  // them apart. The gems are set in the tilted frame, an eighth of a turn from each other on the
  // hoop's radius of 84, with the two stones alternating.
  return [
    ...pair((side) => [
      part(place, tube([[side * 76, 0, 10], [side * 92, 34, 4], [side * 72, 64, 0], [side * 88, 98, 0], [side * 78, 122, 0]], (t) => 8.5 - t * 3, 1, 26), metal(hex("#5a2418"))),
      part(on(place, side * 78, 126, 0), ball(9), metal(gold)),
    ]),
    part(on(place, 0, 124, 0, turn(-8)), disc(84, 7), { ...metal(gold, face), gloss: 0.9, glow: 0.12 }),
    part(on(place, 0, 124, 0, turn(-8)), hoop(84, 5.5), metal(hex("#ffdf7a"))),
    ...[0, 1, 2, 3, 4, 5, 6, 7].map((i) => part(on(on(place, 0, 124, 0, turn(-8)), Math.sin(i * 0.785) * 84, Math.cos(i * 0.785) * 84, 5), ball(5), gem(i % 2 ? jade : cinnabar))),
    part(on(place, 0, 214, 0), horn([[0, 0, 0], [0, 14, 4], [0, 26, 0]], 9), { ...glowing(lantern), glow: 0.4 }),
  ];
};

/**
 * Has to stay below the treasures: they are constants, and this reads them while the module loads.
 */
export const vessels = {
  cauldron: shown(cauldron, { yaw: 28 }),
  mask: shown(mask, { yaw: 16, r: 70 }),
  cong: shown(cong, { yaw: 32, r: 78, shine: jade }),
  jadeDragon: shown(jadeDragon, { yaw: 8, r: 70, shine: jade }),
  censer: shown(censer, { r: 72 }),
  sunWheel: shown(sunWheel, { yaw: 12, r: 78, shine: lantern }),
  vase: shown(vase, { r: 70, shine: hex("#7d9cf0"), grown: 0.98 }),
  lotusBowl: shown(lotusBowl, { r: 88, shine: hex("#9ed6d2") }),
  lotusLamp: shown(lotusLamp, { r: 76, shine: hex("#ff9ec4") }),
  lampTree: shown(lampTree, { r: 84, shine: lantern }),
  pearl: shown(pearl, { r: 90, shine: hex("#9ad8ff") }),
  mirror: shown(mirror, { yaw: 14, r: 90, shine: hex("#9fdcec") }),
};
