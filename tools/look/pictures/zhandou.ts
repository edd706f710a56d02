/*
 * Draws the small controls and signs shown during fights over bosses: check boxes, arrows, bars,
 * buttons and two coffins. The exported table maps each picture name to a drawing, and both
 * coffins share one function that differs only by material. Sizes are mostly shares of w and h,
 * while edges and corners use fixed pixels.
 */
import { arrow, medallion } from "../ui/buttons";
import { type Drawings, functionOf } from "../ui/drawing";
import { icon } from "../ui/icons";
import { checkBox } from "../ui/marks";
import { body, box, disc, fade, glow, type Pen, paint, shape, trace } from "../ui/paint";
import { bronze, cinnabar, gold, ink, jade, type Material } from "../ui/palette";
import { flourish, line, plaque, strip } from "../ui/panels";

/** A coffin seen from the side, with its lid, its bands and a light that comes out of it. */
function coffin(pen: Pen, w: number, h: number, m: Material): void {
  // Painted from back to front: light, chest, lid, bands, then the disc. The chest begins at 0.52
  // h and the lid ends at 0.5 h, and the lid is wider, so it juts out on both sides.
  glow(pen, w / 2, h * 0.52, w * 0.5, m.light, 0.55);
  const chest = shape(`M${w * 0.14} ${h * 0.52}H${w * 0.86}L${w * 0.8} ${h * 0.86}H${w * 0.2}Z`);
  const lid = shape(`M${w * 0.08} ${h * 0.5}Q${w * 0.16} ${h * 0.26} ${w * 0.34} ${h * 0.24}H${w * 0.66}Q${w * 0.84} ${h * 0.26} ${w * 0.92} ${h * 0.5}Z`);
  body(pen, chest, m, 4);
  body(pen, lid, m, 4);
  // The second band starts at 0.66 because 1 - 0.28 - 0.06 = 0.66, which mirrors the first. They
  // run from 0.25 h to 0.85 h and so cross both lid and chest.
  for (const x of [0.28, 0.66]) body(pen, box(w * x, h * 0.25, w * 0.06, h * 0.6, 2), bronze, 2);
  // The disc is centred on the seam and hides the gap between lid and chest in the middle. At h =
  // 100 it covers 42 to 62.
  body(pen, disc(w / 2, h * 0.52, h * 0.1), jade, 2);
}

/** What stands over the world while players fight over bosses. */
export default {
  "zhujiemian/img_zhandou_gouxuan1": (pen, w, h) => checkBox(pen, w, h, false),
  "zhujiemian/img_zhandou_gouxuan2": (pen, w, h) => checkBox(pen, w, h, true),
  "zhujiemian/img_zhandou_jiantou": (pen, w, h) => arrow(pen, w, h, 90),
  "zhujiemian/img_zhandou_you": (pen, w, h) => arrow(pen, w, h, 0),
  "zhujiemian/pro_zhandou_xiaodi": (pen, w, h) => {
    // The inset of half a pixel keeps almost the whole 1.2 wide outline within the picture. On the
    // very edge, half of it would be cut off.
    const path = box(0.5, 0.5, w - 1, h - 1, 4);
    paint(pen, path, fade(ink, 0.85));
    trace(pen, path, bronze.base, 1.2);
  },
  "zhujiemian/pro_zhandou_xiao": (pen, w, h) =>
    paint(pen, box(1, 1, w - 2, h - 2, 3), [cinnabar.light, cinnabar.base, cinnabar.dark]),
  "zhujiemian/img_zhandou_beijibai": (pen, w, h) => {
    strip(pen, w, h, cinnabar.dark, 0.9);
    flourish(pen, w / 2, 0, w * 0.3);
    flourish(pen, w / 2, h, w * 0.3);
  },
  "zhujiemian/btn_zhandou_shezhi": functionOf("gear"),
  "zhujiemian/btn_zhandou_tingzhi": (pen, w, h) => {
    medallion(pen, w, h, cinnabar);
    // Two upright bars, 0.36 to 0.46 and 0.54 to 0.64, lie evenly around the middle. If one start
    // changes, the other must be 0.9 minus it.
    for (const x of [0.36, 0.54]) paint(pen, box(w * x, h * 0.32, w * 0.1, h * 0.36, 3), gold.light);
  },
  "zhujiemian/btn_zhandou_zhanlipin": functionOf("chest"),
  "zhujiemian/btn_zhandou_liebiao": functionOf("manual"),
  "zhujiemian/icon_zhandou_zhandouzhong": (pen, w, h) => icon(pen, w, h, "swords"),
  "zhujiemian/img_tianjiang_jinguan": (pen, w, h) => coffin(pen, w, h, gold),
  "zhujiemian/img_tianjiang_yuguan": (pen, w, h) => coffin(pen, w, h, jade),
  "left_top/btn_tianjiangbaozang": functionOf("chest"),
  "left_top/btn_yunmeng": functionOf("pearl"),
  "resources/icon/richang/wanfa/icon/baozang": functionOf("chest"),
  "zhujiemian/icon_zhandou_tili": (pen, w, h) => icon(pen, w, h, "lightning"),
  "zhujiemian/img_zhandou_canyuqizhi": (pen, w, h) => plaque(pen, w, h),
  "common/mask_common_xingxing": (pen, w, h) => paint(pen, box(0, 0, w, h), fade(ink, 0.35)),
  "common/img_fuben_huangdi": (pen, w, h) => {
    paint(pen, box(0, 0, w, h), fade(gold.base, 0.42));
    line(pen, w, 0, gold.light);
    // Drawn 1.5 above the bottom edge, since a line set at h would fall outside the picture.
    line(pen, w, h - 1.5, gold.light);
  },
} satisfies Drawings;
