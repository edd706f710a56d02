import { medallion } from "../ui/buttons";
import { type Drawings, stepBy } from "../ui/drawing";
import { starMark } from "../ui/marks";
import { at } from "../ui/paint";
import { tintedQuality } from "../ui/palette";

export default {
  // The emblems of the grades, nobler from step to step.
  "ladder/icon_QL_icon_*": stepBy((pen, w, h, grade) => {
    medallion(pen, w, h, tintedQuality(grade));
    at(pen, w * 0.2, h * 0.18, () => starMark(pen, w * 0.6, h * 0.6));
  }),
} satisfies Drawings;
