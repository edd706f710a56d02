import type { Drawings } from "../ui/drawing";
import { scene } from "../ui/scenery";

export default {
  "common/bg_paihang_cangshuge": (pen, w, h) => scene(pen, w, h, "scrollLibrary"),
} satisfies Drawings;
