import { wave } from "../paint.js";
import { bone, cinnabar, gold, hex, ink, jade, mix, type Rgb, snow, teal } from "../palette.js";
import { gem, glowing, on, pair, part } from "../parts.js";
import type { Worn } from "../role.js";
import { ball, blade, size, turn } from "../shapes.js";
import { feathers } from "./backs.js";

/** Splinters of ice that hold together by nothing. */
const iceWings: Worn = (chest, p) => {
  const [deep, clear] = [hex("#4f9be8"), hex("#e2fbff")];
  const open = wave(p.beat) * (3 + p.flow * 8);
  return pair((side) => [0, 1, 2, 3, 4, 5, 6].flatMap((i) => {
    const long = [1.15, 1.3, 1.12, 0.92, 0.76, 0.6, 0.44][i] ?? 1;
    const place = on(chest, side * 5, 17 - i * 2, -12 - i * 0.4, turn(-14, side * 22), turn(0, 0, -side * (30 + i * 17 + open)), size(long, long, 1));
    return [
      part(place, blade([[0, 0, 50], [-4.4, 4.4, 38], [-2.6, 2.6, 9], [0, 0, 2]], 2.4), { ...glowing(deep, (x, y) => mix(deep, clear, Math.min(1, Math.abs(x) / 4 + y / 90))), gloss: 0.9 }),
      part(on(place, 0, 56 + wave(p.beat + i * 0.2) * 2, 0), ball(1.8), glowing(clear)),
    ];
  }));
};

/** Feathers in two rows with a jewel between them. */
const doubled = (colours: readonly [upper: Rgb, lower: Rgb, tip: Rgb], inner: readonly [upper: Rgb, lower: Rgb, tip: Rgb], jewel: Rgb, span: number): Worn => (chest, p) => [
  ...feathers(...colours, span, 0.45)(chest, p),
  ...feathers(...inner, span * 0.62, 0.5)(on(chest, 0, 2, 3), p),
  part(on(chest, 0, 14, -9), ball(5), { ...gem(jewel), glow: 0.5 }),
];

/** The looks of the wings. */
export const lineWings = {
  luan: feathers(hex("#7fd8c4"), teal, snow, 1.02),
  raven: feathers(hex("#4a4560"), ink, hex("#8f7cff"), 1.05, 0.12),
  ice: iceWings,
  sunbird: doubled([hex("#ffd75a"), hex("#e07a1e"), hex("#fff6cc")], [hex("#fff0a8"), gold, bone], cinnabar, 1.14),
  vermilion: doubled([hex("#ff8a3a"), hex("#c41e1e"), hex("#ffe08a")], [hex("#ffd24a"), hex("#ff5a2a"), hex("#fff3b8")], gold, 1.26),
  roc: doubled([hex("#6aa8ff"), hex("#2a3f9e"), hex("#e4f2ff")], [hex("#bfe6ff"), hex("#5a7fe0"), snow], jade, 1.34),
} satisfies Readonly<Record<string, Worn>>;
