/*
 * Pairs the pictures of an item's tip with shared painters; two of the names get the same crest.
 */
import type { Drawings } from "../ui/drawing";
import { crest, finestFrame } from "../ui/itemTip";
import { row } from "../ui/panels";
import { slot } from "../ui/slots";

export default {
  "common/dt_tips_01": (pen, w, h) => slot(pen, w, h),
  "tips/img_tips_jinengxiaoguo": (pen, w, h) => row(pen, w, h),
  "tips/img_tips_shenpin1": (pen, w, h) => finestFrame(pen, w, h),
  "tips/img_tips_shenpin2": (pen, w, h) => crest(pen, w, h),
  "tips/img_tips_shenpin3": (pen, w, h) => crest(pen, w, h),
} satisfies Drawings;
