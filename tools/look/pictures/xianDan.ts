/*
 * Maps names of medicine pictures to their drawings: a darkened altar as background, the round
 * dish with its selection ring and badge, and ready-made icons. The round parts take their radius
 * from the width alone, so they expect square pictures.
 */
import { plus } from "../ui/buttons";
import { type Draw, type Drawings, iconOf } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { body, box, disc, fade, glow, paint, trace, washer } from "../ui/paint";
import { bronze, cinnabar, gold, ink, jade, well } from "../ui/palette";

/** A dish of bronze for medicine. */
const dish: Draw = (pen, w, h) => {
  const [x, y, r] = [w / 2, h / 2, w / 2 - 4];
  // The hole of the bronze ring is 0.88 r and the well below fills that same radius, so the two
  // shares must change together. At w = 100, r is 46 and the hole about 40.5.
  body(pen, washer(x, y, r, r * 0.88), bronze, 4);
  paint(pen, disc(x, y, r * 0.88), [well.light, well.dark]);
  glow(pen, x, y, r * 0.8, jade.base, 0.35);
};

export default {
  "medicine/bg_danyao": (pen, w, h) => {
    altar(pen, w, h, "scrollLibrary", "#7fe3b0");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.4), fade(ink, 0.65), fade(ink, 0.85)]);
  },
  "medicine/img_danyao_di": dish,
  "medicine/img_danyao_xuanzhong": (pen, w, h) => {
    const ring = disc(w / 2, h / 2, w / 2 - 7);
    // A wide faint stroke first, then a narrow bright one on the same path, gives a line with a
    // soft edge.
    trace(pen, ring, fade(gold.base, 0.5), 12);
    trace(pen, ring, gold.light, 4);
  },
  "medicine/img_danyao_pin": (pen, w, h) => body(pen, disc(w / 2, h / 2, w / 2 - 2), cinnabar, 4),
  "medicine/icon_danyao_1": iconOf("pill"),
  "medicine/icon_danyao_2": iconOf("bloodstone"),
  "medicine/icon_danyao_3": iconOf("pearl"),
  "common/btn_common_jia": (pen, w, h) => plus(pen, w, h),
  "resources/icon/tab/btn_danyao*": (pen, w, h) => tabIcon(pen, w, h, "gourd"),
} satisfies Drawings;
