import type { Drawings } from "../ui/drawing";
import { figure } from "../ui/figures/named";

export default {
  "resources/icon/head/1": (pen, w, h) => figure(pen, w, h, "head/man-explorer-young"),
  "resources/icon/head/2": (pen, w, h) => figure(pen, w, h, "head/woman-explorer-young"),
} satisfies Drawings;
