import type { Model } from "../world/models";
import { join, size } from "../world/shapes";
import { render, roleCamera } from "../world/solid";
import { functionIcon } from "./drawing";
import { type IconName, icon } from "./icons";
import { apart, at, body, box, disc, edgeLight, fade, glow, mix, ovalGlow, type Pen, paint, trace, washer } from "./paint";
import { azure, cinnabar, gold, ink, jade, type Material, violet } from "./palette";
import { halo } from "./panels";
import { type PlaceName, scene } from "./scenery";

/** Drawn larger than it is shown: the lines of the world are made for small figures. */
const DETAIL = 3;
const SIDEWAYS = 45;

/** A look by itself; of people only the upper half. */
export function lookIcon(pen: Pen, w: number, h: number, model: Model | undefined): void {
  const { picture } = standing(model, SIDEWAYS);
  const high = model?.layer === "body" ? Math.min(picture.height, picture.width * 1.15) : picture.height;
  const k = Math.min((w * 0.94) / picture.width, (h * 0.94) / high);
  const [width, height] = [picture.width * k, high * k];
  glow(pen, w / 2, h / 2, w * 0.5, "#fff0c8", 0.3);
  pen.drawImage(picture, 0, 0, picture.width, high, (w - width) / 2, (h - height) / 2, width, height);
}

/** A look as it stands, seen from an angle. */
export function standing(model: Model | undefined, degrees: number): ReturnType<typeof render> {
  const clip = model?.figure?.("").stand;
  if (!clip) throw new Error("there is no such look");
  const solids = clip.solids(0).map((solid) => ({ ...solid, place: join(size(DETAIL), solid.place) }));
  return render(solids, degrees, roleCamera);
}

/** A place with an altar in its middle, over which the thing of a growth line floats; below it the room gets dark. */
export function altar(pen: Pen, w: number, h: number, place: PlaceName, light: string): void {
  const [x, y] = [w / 2, h * 0.425];
  scene(pen, w, h, place);
  paint(pen, box(0, 0, w, h), [fade(ink, 0.5), fade(ink, 0.16), fade(ink, 0.3), fade(ink, 0.86), fade(ink, 0.94)]);
  at(pen, x - 300, y - 490, () => halo(pen, 600, 600, light));
  for (const [i, [rx, ry]] of ([[270, 52], [216, 40], [160, 28]] as const).entries()) {
    const top = y - i * 17;
    const stone = disc(x, top, rx, ry);
    paint(pen, disc(x, top + 15, rx, ry), "#0b1c20");
    paint(pen, stone, ["#3d6b6a", "#1c3f43"]);
    trace(pen, stone, [gold.light, gold.dark], 3);
    edgeLight(pen, stone, fade("#d8fff4", 0.4), 3, 6);
  }
  ovalGlow(pen, x, y - 36, 170, 40, light, 0.75);
}

const ELEMENTS: readonly (readonly [sign: IconName, glass: Material])[] = [
  ["flame", cinnabar],
  ["tear", azure],
  ["shield", jade],
  ["lightning", violet],
];

/** One of the four souls, kept in glass; its setting tells whose soul it is. */
export function soulGlass(pen: Pen, w: number, h: number, kind: number, setting: Material): void {
  const [sign, glass] = ELEMENTS[kind - 1] ?? ["flame", cinnabar];
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 6];
  const ball = disc(x, y, r * 0.8);
  glow(pen, x, y, r * 1.1, glass.base, 0.7);
  body(pen, washer(x, y, r * 0.94, r * 0.78), setting, r * 0.07);
  paint(pen, ball, [mix(glass.base, ink, 0.3), mix(glass.dark, ink, 0.55)]);
  apart(pen, () => {
    pen.clip(ball);
    glow(pen, x, y + r * 0.3, r * 0.9, glass.light, 0.6);
    at(pen, x - r * 0.5, y - r * 0.5, () => icon(pen, r, r, sign));
    paint(pen, disc(x - r * 0.2, y - r * 0.52, r * 0.46, r * 0.2), [fade("#ffffff", 0.6), fade("#ffffff", 0.05)]);
  });
  for (const side of [-1, 1]) body(pen, disc(x + side * r * 0.86, y, r * 0.11), glass, 2);
}

/** A soul has risen: light bursts out of its glass. */
export function awakening(pen: Pen, w: number, h: number, t: number): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 4];
  const rest = 1 - t;
  glow(pen, x, y, r * (0.4 + 0.6 * t), gold.light, 0.9 * rest);
  trace(pen, disc(x, y, r * (0.3 + 0.66 * t)), fade(gold.light, rest), 8 * rest + 1);
  for (let i = 0; i < 12; i++) {
    const angle = (i * Math.PI) / 6 + t * 0.5;
    const away = r * (0.25 + 0.7 * Math.sqrt(t));
    glow(pen, x + Math.cos(angle) * away, y + Math.sin(angle) * away, 14 * rest + 2, i % 2 ? "#ffffff" : gold.base, rest);
  }
}

/** The tab of a line in the bar below its screens. */
export const tabIcon = (pen: Pen, w: number, h: number, name: IconName): void =>
  at(pen, w * 0.1, h * 0.08, () => functionIcon(pen, w * 0.8, h * 0.8, name));
