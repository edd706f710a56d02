/*
 * Paints a page about tokens: evening backgrounds, columns in two colours, progress bars, level
 * discs, plus and minus buttons and a veil. Factories fix the place, the colour or the kind of
 * button and return painters. Two larger pictures call such a painter themselves and add figures
 * or light around it. The columns and the veil share one box, so they fit when laid over each
 * other.
 */
import { filling, track } from "../ui/bars";
import { medallion } from "../ui/buttons";
import type { Draw, Drawings } from "../ui/drawing";
import { half } from "../ui/figures";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { luckyChild } from "../ui/luckyChildren";
import { stamp } from "../ui/marks";
import { at, body, box, disc, fade, glow, paint, trace } from "../ui/paint";
import { bronze, gold, ink, jade, type Material, tintedQuality } from "../ui/palette";
import { row, strip } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

/**
 * A material of its own for this page, used for the lit columns, the level disc and the filling of
 * the bar.
 */
const love: Material = { light: "#ffc4d4", base: "#c8406a", dark: "#5a1230", line: "#24060f" };
const purple = tintedQuality(3);

/** A place under the rosy light of two people's month. */
const evening =
  (place: PlaceName): Draw =>
  (pen, w, h) => {
    // The order matters: the violet shades tint the scene, and the rosy glow then lies on top of
    // them undimmed.
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h), [fade("#2a0a24", 0.6), fade("#5a1a44", 0.24), fade("#2a0a24", 0.5), fade(ink, 0.92)]);
    glow(pen, w / 2, h * 0.3, w * 0.62, "#ffb0cc", 0.4);
  };

/** A column like a banner; what is reached is lit. */
const column =
  (m: Material, alpha: number): Draw =>
  (pen, w, h) => {
    // One path serves both the fill and the outer line, so the two can't drift apart.
    const field = box(2, 2, w - 4, h - 4, 10);
    paint(pen, field, [fade(m.base, alpha), fade(m.dark, alpha)]);
    trace(pen, field, fade(m.light, 0.6), 2);
    trace(pen, box(7, 7, w - 14, h - 14, 6), fade(m.light, 0.22), 1);
  };

const sign =
  (isMore: boolean): Draw =>
  (pen, w, h) => {
    medallion(pen, w, h, jade);
    // The level bar stands in both signs; the upright one is added only for more. Both are
    // centred, as 0.27 + 0.46 + 0.27 fills the side.
    paint(pen, box(w * 0.27, h * 0.45, w * 0.46, h * 0.1, 3), "#ffffff", false);
    if (isMore) paint(pen, box(w * 0.45, h * 0.27, w * 0.1, h * 0.46, 3), "#ffffff", false);
  };

export default {
  "resources/icon/tab/btn_jinling*": (pen, w, h) => tabIcon(pen, w, h, "token"),
  "marriageToken/bg_jinling": evening("skyPalace"),
  "marriageToken/img_jihuo": (pen, w, h, found, name) => {
    // evening returns a painter, and a painter takes all five arguments, so the match and the name
    // are passed on too.
    evening("skyPalace")(pen, w, h, found, name);
    // The two at the sides come first and the dragon last, so it stands in front. They cover 0.02
    // to 0.34 and 0.66 to 0.98 of the width, the dragon 0.28 to 0.72, which overlaps each by 0.06.
    // All three end at the lower edge.
    for (const [look, x] of [["flame", 0.02], ["moon", 0.66]] as const)
      at(pen, w * x, h * 0.26, () => half(pen, w * 0.32, h * 0.74, luckyChild(look)));
    at(pen, w * 0.28, h * 0.02, () => half(pen, w * 0.44, h * 0.98, luckyChild("dragon")));
    // The frame comes after the figures and covers them where they reach the border.
    trace(pen, box(2, 2, w - 4, h - 4, 6), gold.dark, 5);
    trace(pen, box(2, 2, w - 4, h - 4, 6), gold.base, 2.4);
  },
  "marriageToken/img_lie": column(purple, 0.72),
  "marriageToken/img_lie_liang": column(love, 0.8),
  "marriageToken/img_lie_dajiang": (pen, w, h, found, name) => {
    // The glow has to come first: the column is not quite opaque at 0.86, so some of the light
    // shows through it.
    glow(pen, w / 2, h / 2, w * 0.8, gold.base, 0.4);
    column(love, 0.86)(pen, w, h, found, name);
    trace(pen, box(2, 2, w - 4, h - 4, 10), gold.base, 3);
  },
  "marriageToken/img_dengji": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w * 0.5, love.light, 0.6);
    // The gold disc is larger than the one painted on it by 0.08 w, and this margin remains as a
    // ring.
    body(pen, disc(w / 2, h / 2, w * 0.45), gold, 5);
    body(pen, disc(w / 2, h / 2, w * 0.37), love, 6);
  },
  "marriageToken/img_jindu_di": (pen, w, h) => track(pen, w, h),
  "marriageToken/img_jindu": (pen, w, h) => filling(pen, w, h, love),
  "marriageToken/img_fenge": (pen, w, h) => {
    paint(pen, box(w / 2 - 1.5, 0, 3, h), [fade(gold.base, 0), gold.base, fade(gold.base, 0)]);
  },
  "marriageToken/img_shuoming": (pen, w, h) => strip(pen, w, h),
  "marriageToken/btn_jia": sign(true),
  "marriageToken/btn_jian": sign(false),
  "marriageToken/img_yijihuo": (pen, w, h) => stamp(pen, w, h, "已激活", jade),
  "marriageToken/img_renwu": (pen, w, h) => row(pen, w, h),
  "marriageToken/img_zhezhao": (pen, w, h) => {
    // The same box and corner radius as the columns, so the veil darkens a column without spilling
    // over its edge.
    paint(pen, box(2, 2, w - 4, h - 4, 10), fade(ink, 0.78), false);
    trace(pen, box(2, 2, w - 4, h - 4, 10), bronze.dark, 2);
  },
  "marriageToken/img_suo": (pen, w, h) => icon(pen, w, h, "lock"),
} satisfies Drawings;
