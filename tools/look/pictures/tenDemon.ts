/*
 * Draws the stage pictures of a demon tower, a stamp and a tab. Both stages share one function and
 * differ in darkness and rim.
 */
import type { Draw, Drawings } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { stamp } from "../ui/marks";
import { apart, fade, paint, rim, stepped } from "../ui/paint";
import { bronze, gold, ink, jade, type Material } from "../ui/palette";
import { scene } from "../ui/scenery";

/** The hall of the demons, dark enough to read before it. */
const stage =
  (dark: number, edge: Material): Draw =>
  (pen, w, h) => {
    // One outline serves clip, veil and rim, so they always fit; the rim comes last, outside the
    // clipped part.
    const frame = stepped(3, 3, w - 6, h - 6, 12);
    apart(pen, () => {
      pen.clip(frame);
      scene(pen, w, h, "emberTomb");
      paint(pen, frame, fade(ink, dark));
    });
    rim(pen, frame, 4, edge);
  };

export default {
  "big_tower/img_stage_next": stage(0.45, gold),
  "big_tower/img_stage_other": stage(0.72, bronze),
  "lilian/img_demon_claimed": (pen, w, h) => stamp(pen, w, h, "已领取", jade),
  "resources/icon/tab/btn_shimo*": (pen, w, h) => tabIcon(pen, w, h, "mask"),
} satisfies Drawings;
