/*
 * Draws a bronze tree that gains height, boughs, fruit and birds as one number, `grown`, rises,
 * along with the few pictures around it. The table at the end ties picture names to drawing
 * functions, and `tree` calls `bough` and `crow` for its parts. Everything is laid down from back
 * to front, so the order of the calls decides what covers what.
 */
import { type Drawings, functionOf, lettered, stepBy } from "../ui/drawing";
import { altar } from "../ui/growthLine";
import { at, body, disc, edgeLight, fade, glow, type Pen, paint, shape, trace } from "../ui/paint";
import { bronze, cinnabar, gold, jade, patina } from "../ui/palette";

/** One of the suns in the shape of a bird. */
function crow(pen: Pen, x: number, y: number, size: number, side: number): void {
  at(pen, x, y, () => {
    // A side of -1 mirrors the bird, which is drawn around its own origin.
    pen.scale(side * size, size);
    glow(pen, 0, -10, 34, gold.base, 0.6);
    body(pen, shape("M-20 2Q-34 -4 -40 -18Q-26 -12 -16 -14Q-6 -26 8 -22Q12 -34 22 -32L34 -26L22 -22Q20 -4 2 2Z"), gold, 4);
    trace(pen, shape("M-14 -12Q-4 -2 8 -10"), gold.dark, 2);
    paint(pen, disc(20, -27, 2.4), gold.line);
  });
}

/** A bough that bends under its fruit. */
function bough(pen: Pen, x: number, y: number, reach: number, bears: boolean): void {
  // The leaves lean by this sign, so one set of curve numbers serves both sides of the trunk.
  const side = Math.sign(reach);
  const path = shape(`M${x} ${y}C${x + reach * 0.35} ${y - 62} ${x + reach} ${y - 64} ${x + reach} ${y + 4}`);
  trace(pen, path, patina.line, 17);
  // Twelve wide over seventeen leaves 2.5 of the dark line showing as an outline on either edge.
  trace(pen, path, [patina.light, patina.base, patina.dark], 12);
  for (const t of [0.42, 0.72]) {
    const leaf = shape(`M${x + reach * t} ${y - 48}q${side * 20} -30 ${side * 6} -52q${-side * 22} 22 ${-side * 6} 52z`);
    body(pen, leaf, jade, 3);
  }
  const fruit = disc(x + reach, y + 20, 17, 20);
  if (bears) glow(pen, x + reach, y + 20, 44, cinnabar.light, 0.7);
  body(pen, fruit, bears ? cinnabar : patina, 4);
}

const tree = (pen: Pen, w: number, h: number, grown: number): void => {
  const [x, foot] = [w / 2, h - 46];
  // The trunk's top climbs from 0.6 of the height at 0 to 0.2 at 4.
  const top = h * (0.6 - 0.1 * grown);
  glow(pen, x, top + 60, w * 0.5, gold.base, 0.16 + 0.06 * grown);
  body(pen, shape(`M${x - 120} ${foot + 30}Q${x - 96} ${foot - 62} ${x - 30} ${foot - 80}H${x + 30}Q${x + 96} ${foot - 62} ${x + 120} ${foot + 30}Q${x} ${foot + 56} ${x - 120} ${foot + 30}Z`), bronze, 6);
  for (const dx of [-52, 0, 52]) {
    const arch = shape(`M${x + dx - 20} ${foot + 32}Q${x + dx} ${foot - 56} ${x + dx + 20} ${foot + 32}`);
    trace(pen, arch, fade(bronze.line, 0.8), 6);
    trace(pen, arch, bronze.light, 2);
  }
  const trunk = shape(`M${x - 17} ${foot - 70}L${x - 8} ${top}H${x + 8}L${x + 17} ${foot - 70}Z`);
  body(pen, trunk, patina, 5);
  edgeLight(pen, trunk, fade("#ffffff", 0.4), 3, 4);
  // Stages 0 and 1 give one tier, 2 and 3 give two, and from 4 on there are three.
  const tiers = Math.min(3, 1 + Math.floor(grown / 2));
  // The highest tier comes first, so lower boughs lie over upper ones.
  for (let tier = tiers - 1; tier >= 0; tier--) {
    const y = foot - 140 - tier * Math.min(130, (foot - 160 - top) / tiers);
    const reach = 200 - tier * 46;
    for (const side of [-1, 1]) {
      // The lowest tier bears fruit from stage 2 and birds from 3; each tier above is one stage
      // later.
      bough(pen, x, y, side * reach, grown > 1 + tier);
      if (grown > 2 + tier) crow(pen, x + side * reach * 0.62, y - 52, 0.86, side);
    }
    body(pen, disc(x, y + 4, 26, 11), gold, 3);
  }
  if (grown < 4) body(pen, shape(`M${x} ${top - 34}Q${x + 26} ${top - 4} ${x} ${top + 12}Q${x - 26} ${top - 4} ${x} ${top - 34}Z`), jade, 4);
  else {
    glow(pen, x, top - 20, 110, gold.light, 0.8);
    body(pen, disc(x, top - 22, 34), gold, 5);
    crow(pen, x - 2, top - 12, 1, 1);
  }
};

const rising = (pen: Pen, w: number, h: number): void =>
  body(pen, shape(`M${w / 2} 4L${w - 4} ${h * 0.42}H${w * 0.68}V${h - 4}H${w * 0.32}V${h * 0.42}H4Z`), jade, 4);

export default {
  "qingtongtree/bg_tree": (pen, w, h) => altar(pen, w, h * 1.2, "grottoTomb", "#ffd86a"),
  "qingtongtree/img_tree_*": stepBy(tree),
  "qingtongtree/img_tree_jiantou": rising,
  "qingtongtree/img_tree_jingyan": lettered("神树生长"),
  "left_top/btn_qingtongshu": functionOf("herb"),
} satisfies Drawings;
