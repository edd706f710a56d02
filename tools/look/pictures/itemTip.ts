import type { Drawings } from "../ui/drawing";
import { row } from "../ui/panels";

export default {
  "tips/img_tips_jinengxiaoguo": (pen, w, h) => row(pen, w, h),
} satisfies Drawings;
