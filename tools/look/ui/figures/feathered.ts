import { bothSides, disc, fade, mix, type Pen, shape, trace } from "../paint";
import { bone, cinnabar, gold, type Material, wood } from "../palette";
import { type Beast, type Coat, collar, stare } from "./animal";
import { brush, dye, fill, form, gem, line, pair, strand } from "./kit";

/** Feathers that open from one spot, between two angles; `length` may change from first to last. */
function fan(pen: Pen, m: Material, tip: Material, x: number, y: number, from: number, to: number, count: number, length: readonly [number, number], width = 30): void {
  for (let i = 0; i < count; i++) {
    const [share, a] = [i / (count - 1), from + ((to - from) * i) / (count - 1)];
    const [l, dx, dy] = [length[0] + (length[1] - length[0]) * share, Math.cos(a), Math.sin(a)];
    const spot = (k: number, drop: number, w: number): string => `${(x + dx * l * k).toFixed(1)} ${(y + dy * l * k + drop).toFixed(1)} ${w}`;
    const feather = `${spot(0, 0, width * 0.5)}, ${spot(0.55, -l * 0.06, width)}, ${spot(1, 0, 4)}`;
    form(pen, m, feather, 6);
    form(pen, tip, `${spot(0.72, -l * 0.045, width * 0.82)}, ${spot(0.86, -l * 0.02, width * 0.6)}, ${spot(1, 0, 4)}`, 3);
    line(pen, fade(m.dark, 0.6), strand(feather, 0), 1.6);
  }
}

/** The eye of a bird that looks to the left. */
function sideEye(pen: Pen, { eye, fierce }: Coat, x: number, y: number, r: number): void {
  fill(pen, "#1a1016", disc(x, y, r * 1.35, r * 1.2));
  fill(pen, [mix(eye, "#140810", 0.5), eye, mix(eye, "#fffbe0", 0.6)], disc(x, y, r));
  fill(pen, "#140a10", disc(x - r * 0.1, y, r * 0.5));
  fill(pen, "#ffffff", disc(x - r * 0.4, y - r * 0.42, r * 0.32));
  if (fierce) trace(pen, shape(`M${x - r * 1.7} ${y - r * 0.5}L${x + r * 1.6} ${y - r * 1.5}`), "#1a1016", r * 0.6);
}

const legs = (pen: Pen, m: Material, d: readonly string[]): void => d.forEach((leg) => form(pen, m, brush(leg), 2));

export const feathered = {
  crane(pen, coat) {
    const { fur, accent } = coat;
    const black = dye("#2c2c3a");
    legs(pen, black, ["20 250 12, 14 300 8, 24 350 7", "24 348 6, -6 356 5, -24 354 2", "24 348 6, 50 358 3", "60 250 12, 74 300 8, 60 350 7", "60 348 6, 30 356 5, 12 354 2", "60 348 6, 88 358 3"]);
    fan(pen, fur, black, 40, 130, -1.75, -0.3, 9, [230, 210], 40);
    fan(pen, black, black, 110, 220, -0.1, 0.75, 6, [110, 130], 30);
    const trunk = shape("M-34 170C-40 110 30 90 90 120C140 150 170 200 190 244C130 280 50 282 4 250C-20 234 -30 204 -34 170Z");
    form(pen, fur, trunk.op(brush("30 190 70, -20 150 76, -32 110 52, -16 50 38, -46 -20 34, -70 -50 40"), 2), 14);
    fan(pen, fur, fur, 46, 150, 0.15, 0.95, 6, [150, 110], 40);
    form(pen, black, "-34 122 2, -26 96 32, -16 50 33, -44 -14 30, -62 -38 30", 8);
    form(pen, bone, "M-100 -68L-206 -36L-102 -40Z", 4);
    line(pen, fade(bone.line, 0.6), "M-104 -54L-192 -38", 2);
    form(pen, fur, "M-64 -106C-30 -104 -22 -62 -42 -36C-64 -20 -100 -30 -110 -48C-116 -78 -98 -108 -64 -106Z", 8);
    form(pen, cinnabar, "M-104 -80C-98 -110 -56 -122 -36 -92C-52 -84 -76 -88 -104 -80Z", 5);
    sideEye(pen, coat, -78, -66, 12);
    gem(pen, accent, -30, 128, 9);
  },
  phoenix(pen, coat) {
    const { fur, belly, accent } = coat;
    for (const [d, x, y] of [["0 200 30, -80 250 40, -160 250 30, -206 306 8", -196, 296], ["0 200 30, 80 250 40, 160 250 30, 206 306 8", 196, 296], ["0 210 30, -50 290 40, -110 344 10", -104, 336], ["0 210 30, 50 290 40, 110 344 10", 104, 336], ["0 210 30, 4 290 40, 0 362 10", 0, 344]] as const) {
      form(pen, fur, d, 9);
      for (const share of [-0.5, 0, 0.5]) line(pen, fade(accent.light, 0.75), strand(d, share), 2);
      for (const [r, m] of [[29, accent], [20, gold], [11, dye("#2f8a92")]] as const) form(pen, m, `M${x} ${y - r * 1.3}Q${x + r} ${y - r * 0.3} ${x + r * 0.8} ${y + r * 0.4}Q${x} ${y + r * 1.2} ${x - r * 0.8} ${y + r * 0.4}Q${x - r} ${y - r * 0.3} ${x} ${y - r * 1.3}Z`, r * 0.25);
    }
    bothSides(pen, 0, () => {
      fan(pen, accent, gold, -26, 160, 2.75, 4.3, 10, [120, 300], 46);
      fan(pen, fur, accent, -22, 150, 2.9, 4.42, 8, [80, 200], 40);
    });
    const trunk = shape("M-48 110C-62 160 -46 226 0 256C46 226 62 160 48 110Q0 60 -48 110Z");
    form(pen, fur, trunk.op(brush("0 180 84, 14 120 66, 16 70 46, 4 30 40, -6 0 44"), 2), 13);
    for (let i = 0; i < 4; i++) for (let x = -3 + (i % 2); x <= 3 - (i % 2); x += 2) form(pen, belly, `M${x * 10 - 10} ${128 + i * 22}Q${x * 10} ${120 + i * 22} ${x * 10 + 10} ${128 + i * 22}L${x * 10} ${150 + i * 22}Z`, 3);
    for (const d of ["8 -36 7, 30 -96 17, 84 -128 2", "0 -40 7, 4 -110 18, 34 -164 2", "14 -28 7, 54 -62 15, 104 -66 2"]) {
      form(pen, accent, d, 4);
      line(pen, gold.light, strand(d, 0), 1.8);
    }
    form(pen, gold, "M-46 -18Q-92 -16 -100 16Q-74 8 -42 10Z", 5);
    form(pen, fur, "M-8 -54C28 -54 40 -16 22 14C0 34 -38 28 -50 6C-58 -24 -42 -54 -8 -54Z", 9);
    sideEye(pen, coat, -20, -12, 15);
    gem(pen, gold, -16, -44, 8);
  },
  owl(pen, coat) {
    const { fur, belly, accent } = coat;
    form(pen, wood, "-220 340 20, -60 322 30, 80 330 30, 226 306 18", 9);
    for (const [x, y] of [[-190, 318], [180, 300], [206, 330]] as const) form(pen, dye("#5a8a4a"), `M${x} ${y}Q${x + 6} ${y - 26} ${x + 34} ${y - 24}Q${x + 28} ${y} ${x} ${y}Z`, 4);
    form(pen, fur, "M-96 20C-140 110 -130 250 -70 316H70C130 250 140 110 96 20Z", 14);
    form(pen, belly, "M-70 60C-96 140 -80 240 -44 306H44C80 240 96 140 70 60Z", 10);
    for (let y = 120; y < 290; y += 30) for (let x = -50 + ((y / 30) % 2) * 16; x <= 56; x += 32) form(pen, fur, `M${x - 10} ${y}Q${x} ${y + 6} ${x + 10} ${y}L${x} ${y + 20}Z`, 2);
    bothSides(pen, 0, () => {
      for (const d of ["-84 70 40, -146 170 50, -96 320 4", "-92 60 40, -166 140 46, -140 280 4", "-98 50 34, -174 100 40, -172 226 4"]) form(pen, fur, d, 8);
    });
    for (const x of [-40, -22, 22, 40]) form(pen, gold, `${x} 302 14, ${x} 322 13, ${x} 338 3`, 3);
    for (const d of pair("M-96 -40C-116 -90 -120 -130 -112 -156C-80 -134 -50 -110 -24 -86Z")) form(pen, fur, d, 9);
    form(pen, fur, "M0 -92C60 -96 116 -62 118 -4C120 54 70 92 0 96C-70 92 -120 54 -118 -4C-116 -62 -60 -96 0 -92Z", 14);
    for (const d of pair("M-6 -30C-30 -66 -92 -58 -98 -6C-98 42 -44 62 -8 34Z")) form(pen, belly, d, 7);
    stare(pen, coat, { x: 50, y: -4, size: 31, tilt: 0.05 });
    form(pen, gold, "M-14 12Q0 2 14 12Q12 40 0 52Q-12 40 -14 12Z", 5);
    form(pen, accent, "M0 -84L12 -58L0 -34L-12 -58Z", 4);
    collar(pen, coat, 110, 70);
  },
} satisfies Record<string, Beast>;
