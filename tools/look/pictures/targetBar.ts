/*
 * Maps two picture names to shared drawings, a plain button and the jade filling of a bar.
 */
import { filling } from "../ui/bars";
import { button } from "../ui/buttons";
import type { Drawings } from "../ui/drawing";
import { jade } from "../ui/palette";

export default {
  "common/btn_fuben_qiangduoguishu": (pen, w, h) => button(pen, w, h),
  "jiumenliansai/pro_jmls_txjd1": (pen, w, h) => filling(pen, w, h, jade),
} satisfies Drawings;
