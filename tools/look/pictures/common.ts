/*
 * Paints two arrows, the one being the other turned by 180 degrees, and a library as background.
 */
import { arrow } from "../ui/buttons";
import type { Drawings } from "../ui/drawing";
import { scene } from "../ui/scenery";

export default {
  "common/btn_common_zuo": (pen, w, h) => arrow(pen, w, h, 180),
  "common/btn_common_you": (pen, w, h) => arrow(pen, w, h),
  "common/bg_paihang_cangshuge": (pen, w, h) => scene(pen, w, h, "scrollLibrary"),
} satisfies Drawings;
