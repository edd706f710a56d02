import { filling, track } from "../ui/bars";
import { arrow, medallion } from "../ui/buttons";
import { type Drawings, functionOf } from "../ui/drawing";
import { icon } from "../ui/icons";
import { checkBox } from "../ui/marks";
import { box, fade, paint } from "../ui/paint";
import { cinnabar, gold, ink } from "../ui/palette";
import { line, plaque } from "../ui/panels";

/** What stands over the world while players fight over bosses. */
export default {
  "zhujiemian/img_zhandou_gouxuan1": (pen, w, h) => checkBox(pen, w, h, false),
  "zhujiemian/img_zhandou_gouxuan2": (pen, w, h) => checkBox(pen, w, h, true),
  "zhujiemian/img_zhandou_jiantou": (pen, w, h) => arrow(pen, w, h, 90),
  "zhujiemian/img_zhandou_you": (pen, w, h) => arrow(pen, w, h, 0),
  "zhujiemian/pro_zhandou_xiaodi": (pen, w, h) => track(pen, w, h),
  "zhujiemian/pro_zhandou_xiao": (pen, w, h) => filling(pen, w, h, cinnabar),
  "zhujiemian/btn_zhandou_shezhi": functionOf("gear"),
  "zhujiemian/btn_zhandou_tingzhi": (pen, w, h) => {
    medallion(pen, w, h, cinnabar);
    for (const x of [0.36, 0.54]) paint(pen, box(w * x, h * 0.32, w * 0.1, h * 0.36, 3), gold.light);
  },
  "zhujiemian/btn_zhandou_zhanlipin": functionOf("chest"),
  "zhujiemian/btn_zhandou_liebiao": functionOf("manual"),
  "zhujiemian/icon_zhandou_zhandouzhong": (pen, w, h) => icon(pen, w, h, "swords"),
  "zhujiemian/icon_zhandou_tili": (pen, w, h) => icon(pen, w, h, "lightning"),
  "zhujiemian/img_zhandou_canyuqizhi": (pen, w, h) => plaque(pen, w, h),
  "common/mask_common_xingxing": (pen, w, h) => paint(pen, box(0, 0, w, h), fade(ink, 0.35)),
  "common/img_fuben_huangdi": (pen, w, h) => {
    paint(pen, box(0, 0, w, h), fade(gold.base, 0.42));
    line(pen, w, 0, gold.light);
    line(pen, w, h - 1.5, gold.light);
  },
} satisfies Drawings;
