/*
 * Paints children, their items and tabs, two pools with the figures that belong to them, and the
 * items petals and knot. The digits matched in a picture's name are looked up among the children
 * to get a look, which luckyChild turns into the figure that head or half draws. Items and
 * portraits use the token digits, the marriage pictures the plain id. Petals and knot are drawn on
 * the fixed grid that square provides, not in shares of the picture.
 */
import { children, childToken } from "../../../content/children";
import { medallion } from "../ui/buttons";
import { type Draw, type Drawings, functionOf } from "../ui/drawing";
import { half, head } from "../ui/figures";
import { dye, form, line } from "../ui/figures/kit";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { luckyChild } from "../ui/luckyChildren";
import { apart, at, body, box, disc, fade, glow, paint, square, trace, washer } from "../ui/paint";
import { gold, ink, jade } from "../ui/palette";
import { inset } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

/**
 * Compares as text, since the id comes from a picture's name. A missing or unknown id yields an
 * empty look, which still goes on to luckyChild.
 */
const lookOf = (id = ""): string => children.find((child) => `${child.id}` === id)?.look ?? "";
/** By the digits that follow the kind of its item. */
const lookOfItem = (digits = ""): string =>
  children.find((child) => `${childToken(child)}` === `179${digits}`)?.look ?? "";

/** A child's item shows its head in a ring. */
const token: Draw = (pen, w, h, found) => {
  // Taken from the shorter side, so the ring stays round and inside in an oblong picture too: 100
  // by 140 gives a radius of 42.
  const r = Math.min(w, h) * 0.42;
  apart(pen, () => {
    // The head is cut to the disc. The ring painted afterwards runs from r - 3 to r + 2 and so
    // covers the cut edge.
    pen.clip(disc(w / 2, h / 2, r));
    at(pen, w / 2 - r, h / 2 - r, () => head(pen, r * 2, r * 2, luckyChild(lookOfItem(found[1]))));
  });
  body(pen, washer(w / 2, h / 2, r + 2, r - 3), gold, 1.5);
};

const tab: Draw = (pen, w, h) =>
  at(pen, w * 0.1, h * 0.08, () => {
    // Inside the shifted pen the medallion is 0.8 w by 0.8 h, so its middle lies at size / 2 and
    // 0.4 h. The clip and the head are both placed around that point.
    const [size, r] = [w * 0.8, w * 0.35];
    medallion(pen, size, h * 0.8);
    apart(pen, () => {
      pen.clip(disc(size / 2, h * 0.4, r));
      at(pen, size / 2 - r, h * 0.4 - r, () => head(pen, r * 2, r * 2, luckyChild("lotus")));
    });
  });

/** A warm place, darker where texts stand. */
const home =
  (place: PlaceName, light: string): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    // Ink is thinnest in the middle stops and thickest, 0.92, at the last. The glow comes after
    // it, so the ink doesn't dull the light.
    paint(pen, box(0, 0, w, h), [fade(ink, 0.62), fade(ink, 0.24), fade(ink, 0.2), fade(ink, 0.66), fade(ink, 0.92)]);
    glow(pen, w / 2, h * 0.36, w * 0.6, light, 0.34);
  };

/** Who can be drawn from a pool stands there. */
const wish =
  (place: PlaceName, look: string, light: string): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h), [fade(ink, 0.66), fade(ink, 0.1), fade(ink, 0.5)]);
    glow(pen, w / 2, h * 0.56, w * 0.7, light, 0.6);
    // The figure is centred with 0.03 w on either side and stands on the lower edge, as 0.2 + 0.8
    // is the full height. It comes after the glow, which stays behind it.
    at(pen, w * 0.03, h * 0.2, () => half(pen, w * 0.94, h * 0.8, luckyChild(look)));
    // Two strokes on one path: the broad dark one shows 1.3 units on each side of the narrower
    // light one, which makes the frame look raised.
    trace(pen, box(2, 2, w - 4, h - 4, 6), gold.dark, 5);
    trace(pen, box(2, 2, w - 4, h - 4, 6), gold.base, 2.4);
  };

/** Two petals of a lotus with a drop of dew. */
const petals: Draw = (pen, w, h) =>
  square(pen, w, h, (p) => {
    glow(p, 50, 54, 44, "#ffc4d6", 0.5);
    // Each petal has its foot at y = 84 and leans by its own angle in degrees, the first to the
    // right, the second to the left. The second is painted later and lies in front.
    for (const [x, turn, colour] of [
      [60, 26, "#f08fb0"],
      [42, -18, "#ffb9cf"],
    ] as const)
      at(p, x, 84, () => {
        // The pen's origin is already at the foot of the petal, so the petal turns around its
        // foot. The pen wants radians: 26° is about 0.454.
        p.rotate((turn * Math.PI) / 180);
        form(p, dye(colour), "M0 0C-30 -16 -28 -52 0 -74C28 -52 30 -16 0 0Z", 6);
        line(p, fade("#a83c62", 0.5), "M0 -8V-60M-9 -14Q-15 -34 -6 -54M9 -14Q15 -34 6 -54", 1.6);
      });
    form(p, dye("#bfe6ff"), disc(48, 62, 6, 7), 2);
  });

/** A red knot of one cord, with a tassel. */
const knot: Draw = (pen, w, h) =>
  square(pen, w, h, (p) => {
    const cord = dye("#d8302f");
    // Draws one cord as three strokes on the same path: a dark one of 9, the colour of 6, which
    // leaves 1.5 of dark on each side, and a thin light along the middle.
    const loop = (d: string): void => {
      line(p, cord.line, d, 9);
      line(p, cord.base, d, 6);
      line(p, fade(cord.light, 0.8), d, 1.6);
    };
    loop("M50 6V18M50 66V74");
    // Each entry is finished with all three strokes before the next begins, so the dark edge of a
    // later cord crosses the earlier one and makes it look as if it passes over.
    for (const d of [
      "M50 20C34 4 18 22 34 36L66 64C82 78 66 86 50 66",
      "M50 20C66 4 82 22 66 36L34 64C18 78 34 86 50 66",
      "M34 50C12 40 12 62 34 52M66 50C88 40 88 62 66 52",
    ])
      loop(d);
    form(p, gold, disc(50, 43, 7), 3);
    for (const x of [43, 47.5, 52.5, 57]) line(p, x % 2 ? cord.base : cord.dark, `M50 74Q${x} 82 ${x} 96`, 3);
    // Painted after the threads, which begin at y = 74, so that this cap from 72 to 79 hides their
    // upper ends.
    form(p, gold, "M43 72H57L55 79H45Z", 2);
  });

export default {
  "resources/icon/item/17840103": petals,
  "resources/icon/item/17840103_s": petals,
  "resources/icon/item/17830004": knot,
  "resources/icon/item/17830004_s": knot,
  "resources/icon/item/179*": token,
  "resources/icon/item/179*_s": token,
  "assets/icon/skin/179*": (pen, w, h, found) => half(pen, w, h, luckyChild(lookOfItem(found[1]))),
  "resources/icon/marriage/child_*": (pen, w, h, found) => half(pen, w, h, luckyChild(lookOf(found[1]))),
  "resources/icon/tab/btn_fuwa0": tab,
  "resources/icon/tab/btn_fuwa1": tab,
  "resources/icon/tab/btn_fuwa_shengxing*": (pen, w, h) => tabIcon(pen, w, h, "medal"),
  "marriageChild/bg_fuwa": home("bambooMonastery", "#ffd9a0"),
  "marriageChild/bg_shangzhen": home("skyPalace", "#ffe9b8"),
  "marriageChild/img_lianchi": wish("undergroundLake", "lotus", "#ffb0c8"),
  "marriageChild/img_qilin": wish("skyPalace", "flame", "#ffd27a"),
  "marriageChild/img_kongwei": (pen, w, h) => inset(pen, w, h),
  "marriageChild/img_suo": (pen, w, h) => icon(pen, w, h, "lock"),
  "marriageChild/btn_tianjia": (pen, w, h) => {
    // The shorter side sets the radius, which keeps the button round.
    const r = Math.min(w, h) * 0.42;
    glow(pen, w / 2, h / 2, r * 1.15, jade.light, 0.5);
    body(pen, disc(w / 2, h / 2, r), jade, 7);
    // The two bars of a plus, as shares of the picture. Both are centred: 0.28 + 0.44 / 2 and 0.46
    // + 0.08 / 2 each give 0.5.
    for (const [x, y, width, height] of [
      [0.28, 0.46, 0.44, 0.08],
      [0.46, 0.28, 0.08, 0.44],
    ] as const)
      paint(pen, box(w * x, h * y, w * width, h * height, 3), "#ffffff", false);
  },
  "marriageChild/btn_shuxing": functionOf("scroll"),
  "marriageChild/btn_songzi": functionOf("heart"),
} satisfies Drawings;
