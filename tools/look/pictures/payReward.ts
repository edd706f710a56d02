import { arrow } from "../ui/buttons";
import { type Drawings, functionOf, iconOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { at, disc, fade, glow, mix, type Pen, paint, rim, shape, trace } from "../ui/paint";
import { bronze, cinnabar, cinnabarLacquer, gold, ink, lacquer } from "../ui/palette";

const SLICES = 8;

/** Lacquer in two colours between bronze rims; the prizes stand on the slices. */
function wheel(pen: Pen, w: number, h: number): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 6];
  glow(pen, x, y, r + 4, gold.base, 0.35);
  paint(pen, disc(x, y, r), cinnabarLacquer.base);
  const turn = (2 * Math.PI) / SLICES;
  for (let i = 0; i < SLICES; i++) {
    const [from, to] = [(i - 0.5) * turn, (i + 0.5) * turn];
    const edge = (angle: number): string => `${x + r * Math.sin(angle)} ${y - r * Math.cos(angle)}`;
    const slice = shape(`M${x} ${y}L${edge(from)}A${r} ${r} 0 0 1 ${edge(to)}Z`);
    const m = i % 2 ? lacquer : cinnabarLacquer;
    paint(pen, slice, [m.light, m.base, mix(m.dark, m.base, 0.4)]);
    trace(pen, slice, fade(bronze.light, 0.45), 2);
  }
  rim(pen, disc(x, y, r), 14);
  for (let i = 0; i < 2 * SLICES; i++) {
    const angle = (i + 0.5) * (turn / 2);
    const lamp = disc(x + (r - 7) * Math.sin(angle), y - (r - 7) * Math.cos(angle), 5);
    paint(pen, lamp, i % 2 ? gold.light : cinnabar.light);
  }
  paint(pen, disc(x, y, r * 0.46), [cinnabarLacquer.light, cinnabarLacquer.dark]);
  rim(pen, disc(x, y, r * 0.46), 10);
  at(pen, x - 70, y - 130, () => icon(pen, 140, 140, "ingots"));
  paint(pen, disc(x, y + 10, r * 0.4, r * 0.2), fade(ink, 0.25));
}

export default {
  "payReward/bg_caishen_pan": wheel,
  "payReward/img_caishen_gaoguang": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.light, 0.9);
    trace(pen, disc(w / 2, h / 2, w * 0.38), gold.light, 6);
  },
  "payReward/img_caishen_zhizhen": (pen, w, h) => arrow(pen, w, h, -90),
  "payReward/icon_caishen_baoxiang": iconOf("chest"),
  "left_top/btn_caishen": functionOf("ingots"),
  "resources/icon/tab/btn_caishen*": (pen, w, h) => tabIcon(pen, w, h, "ingots"),
} satisfies Drawings;
