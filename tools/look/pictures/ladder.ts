/*
 * Paints grade emblems, a page background, labelled buttons, and small marks such as dots and
 * empty portraits. Most entries only choose a helper and its sign, text or colour. The emblems go
 * through stepBy, which supplies the grade that emblem turns into a colour.
 */
import { medallion } from "../ui/buttons";
import { type Drawings, functionOf, iconOf, named, stepBy, worded } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { starMark } from "../ui/marks";
import { at, box, disc, fade, type Pen, paint, stepped, trace } from "../ui/paint";
import { dusk, gold, ink, jade, tintedQuality } from "../ui/palette";

/** The emblem of a grade, nobler from step to step. */
function emblem(pen: Pen, w: number, h: number, grade: number): void {
  // The grade changes only the tint of the medallion; the star above it is the same for every
  // grade. A new look per grade therefore has to start here.
  medallion(pen, w, h, tintedQuality(grade));
  at(pen, w * 0.2, h * 0.18, () => starMark(pen, w * 0.6, h * 0.6));
}

export default {
  "ladder/icon_QL_icon_*": stepBy(emblem),
  "ladder/QL_icon_*": stepBy(emblem),
  "ladder/bg_ladder": (pen, w, h) => {
    altar(pen, w, h, "skyPalace", "#ffe9a8");
    // The shade covers the lower 55 per cent and starts fully clear, so no hard edge shows where
    // it begins at 0.45 h.
    paint(pen, box(0, h * 0.45, w, h * 0.55), [fade(ink, 0), fade(ink, 0.75)]);
  },
  "ladder/btn_ladder_paihang": named("trophy", "排行榜"),
  "ladder/btn_ladder_jiangli": named("gift", "段位奖励"),
  "ladder/btn_ladder_shangdian": named("coin", "荣誉商店"),
  "ladder/btn_ladder_zhanbao": named("scroll", "战报"),
  "ladder/btn_ladder_dasai": named("crown", "霁川大赛"),
  "ladder/btn_qlds_changguisai": (pen, w, h) => worded(pen, w, h, "常规赛", jade),
  "ladder/btn_qlds_juesai": (pen, w, h) => worded(pen, w, h, "总决赛"),
  "ladder/img_ladder_dian1": (pen, w, h) => paint(pen, box(2, 8, w - 4, h - 16, 8), [gold.light, gold.base]),
  "ladder/img_ladder_dian2": (pen, w, h) => {
    // The same box as in the golden dot above, so that one can replace the other without a jump.
    paint(pen, box(2, 8, w - 4, h - 16, 8), fade(ink, 0.6));
    trace(pen, box(2, 8, w - 4, h - 16, 8), dusk.base, 1.5);
  },
  "ladder/icon_ladder_baoxiang": iconOf("chest"),
  "ladder/img_ladder_xuanzhong": (pen, w, h) => trace(pen, stepped(4, 4, w - 8, h - 8, 12), gold.light, 5),
  "ladder/img_ladder_kongtouxiang": (pen, w, h) => {
    // A dark disc with a head and shoulders on it. Nothing clips the figure, so the numbers must
    // keep it inside: the shoulders are a flattened disc that ends at 0.76 + 0.17 = 0.93 of the
    // height, while the backing reaches 0.96 in a square picture.
    paint(pen, disc(w / 2, h / 2, w * 0.46), fade(ink, 0.7));
    paint(pen, disc(w / 2, h * 0.38, w * 0.16), dusk.dark);
    paint(pen, disc(w / 2, h * 0.76, w * 0.27, h * 0.17), dusk.dark);
  },
  "ladder/img_ladder_jianying": (pen, w, h) => {
    // A head over a rounded body, both in one flat ink without an outline, so only the shape
    // shows. The body ends at 0.96 h.
    paint(pen, disc(w / 2, h * 0.2, w * 0.2), fade(ink, 0.6));
    paint(pen, box(w * 0.22, h * 0.36, w * 0.56, h * 0.6, w * 0.2), fade(ink, 0.6));
  },
  "left_top/btn_tianti": functionOf("ladder"),
  "resources/icon/tab/btn_tianti*": (pen, w, h) => tabIcon(pen, w, h, "ladder"),
} satisfies Drawings;
