import { type Figure, figure } from "../motion.js";
import { wave } from "../paint.js";
import { bronze, cinnabar, gold, hex, ink, mix, type Rgb, shade, snow, verdigris } from "../palette.js";
import { glowing, metal, on, type Pattern, part, weathered } from "../parts.js";
import { along, ball, join, type Mesh, move, type Place, surface, turn, type Vec } from "../shapes.js";
import type { Material, Solid } from "../solid.js";

/** A treasure on its stand: so many solids around a point, for a moment from 0 to 1. */
export type Treasure = (place: Place, beat: number) => Solid[];

/** Turns a curve through all points of [radius, height], from top to bottom, around the y axis; `flutes` waves around it. */
export const turned = (profile: readonly (readonly [radius: number, height: number])[], rows = 26, flutes = 0, deep = 0.12, thin = false): Mesh => {
  const path = profile.map(([r, y]): Vec => [r, y, 0]);
  return surface(64, rows, (u, v) => {
    const [r, y] = along(path, v);
    const a = u * Math.PI * 2;
    const wide = Math.max(0, r) * (1 + deep * (flutes > 0 ? Math.abs(Math.cos((a * flutes) / 2)) - 0.6 : 0));
    return [-wide * Math.cos(a), y, wide * Math.sin(a)];
  }, { closed: true, thin });
};

export const orb = (r: number): Mesh => surface(48, 24, (u, v) => {
  const wide = r * Math.sin(v * Math.PI);
  return [-wide * Math.cos(u * Math.PI * 2), r * Math.cos(v * Math.PI), wide * Math.sin(u * Math.PI * 2)];
}, { closed: true });

/** A round plate that faces the viewer. */
export const disc = (r: number, thick: number): Mesh => surface(64, 6, (u, v) => {
  const [x, z] = ([[0, 1], [0.9, 1], [1, 0.5], [1, -0.5], [0.9, -1], [0, -1], [0, -1]] as const)[Math.round(v * 6)]!;
  return [-r * x * Math.cos(u * Math.PI * 2), r * x * Math.sin(u * Math.PI * 2), z * thick];
}, { closed: true });

/** A ring that faces the viewer. */
export const hoop = (r: number, thick: number): Mesh => surface(48, 10, (u, v) => {
  const [a, b] = [u * Math.PI * 2, v * Math.PI * 2];
  const wide = r + Math.cos(b) * thick;
  return [-wide * Math.cos(a), wide * Math.sin(a), Math.sin(b) * thick];
}, { closed: true });

export const boxy = (x: number, y: number, z: number, soft = 0.14): Mesh => ball(x, y, z, soft);

const share = (x: number): number => x - Math.floor(x);

/** The thunder pattern of old bronzes: squares within squares; `u` and `v` count them. */
export const thunder = (u: number, v: number): boolean => {
  const out = Math.max(Math.abs(share(u) - 0.5), Math.abs(share(v) - 0.5)) * 2;
  return out > 0.86 || (out > 0.34 && out < 0.58);
};

export const angleOf = (x: number, z: number): number => Math.atan2(x, z);

/** Metal that has lain in the ground, with grooves where the pattern says so. */
export const ancient = (color: Rgb, rust: Rgb = verdigris, amount = 0.45, groove: (x: number, y: number, z: number) => boolean = () => false): Material => {
  const worn = weathered(color, rust, amount, 16);
  return metal(color, (x, y, z) => (groove(x, y, z) ? shade(worn(x, y, z), 0.55) : worn(x, y, z)));
};
export const oldBronze = hex("#a8873f");

const wood = hex("#5a2418");
const step: Pattern = (_x, y) => (y > -9 && y < -5 ? gold : y < -36 ? shade(wood, 0.75) : undefined);

/** Carved and lacquered, with a gilded line; the treasure stands on its top. */
const base = (place: Place, r: number): Solid[] => [
  part(place, turned([[0, 0], [r - 6, 0], [r, -2], [r, -12], [r - 12, -18], [r - 14, -26], [r + 2, -34], [r + 4, -44], [0, -45]], 32), { ...metal(wood, step), gloss: 0.5 }),
  part(on(place, 0, -22, 0), turned([[r - 12, 3], [r - 8, 0], [r - 12, -3]], 4), metal(gold)),
];

const HIGH = 46;
const GLINTS = 5;
/** Windows show figures larger than the world does. */
const LARGE = 0.42;

/** What shines now and then rises around it. */
const glints = (place: Place, beat: number, r: number, color: Rgb): Solid[] => Array.from({ length: GLINTS }, (_, i): Solid => {
  const t = share(beat + i / GLINTS);
  const a = i * 2.4;
  const large = Math.sin(t * Math.PI) * 4.6;
  return part(on(place, Math.sin(a) * r, 30 + t * 150 + (i % 2) * 20, Math.cos(a) * r * 0.7), ball(large * 0.5 + 0.3, large + 0.4, large * 0.5 + 0.3), glowing(mix(color, snow, 0.6)));
});

/** A treasure as windows show it. `yaw` shows more of one side, `r` is the radius of its stand. */
export const shown = (build: Treasure, { yaw = 0, r = 92, shine = gold, grown = 1 } = {}): (() => Figure) => () =>
  figure({ stand: { frames: 8, perSecond: 6, loop: true, pose: (t) => ({ t }) } }, ({ t }) => {
    // Windows look from the side: this turns the front to the viewer.
    const place = join(move(0, HIGH, 0), turn(0, -45));
    return [...base(place, r), ...build(join(place, turn(0, yaw)), t), ...glints(place, t, r + 6, shine)];
  }, LARGE * grown);

/** A flame over a lamp. */
export const flame = (place: Place, beat: number, large: number): Solid[] => [
  part(on(place, wave(beat) * large * 0.08, large * 0.5, 0), ball(large * 0.42, large * (0.8 + wave(beat * 2) * 0.08), large * 0.42), glowing(hex("#ff9a2e"))),
  part(on(place, 0, large * 0.3, large * 0.28), ball(large * 0.24, large * 0.45, large * 0.24), glowing(hex("#fff2b0"))),
];

/** A tassel of red silk. */
export const tassel = (place: Place, long: number): Solid[] => [
  part(place, ball(4.5), metal(gold)),
  part(on(place, 0, -long / 2, 0), turned([[2, long / 2], [5, long / 4], [6.5, -long / 2], [0, -long / 2]], 8, 14), cinnabar),
];

export { bronze, cinnabar, gold, hex, ink, mix, shade, snow, verdigris };
