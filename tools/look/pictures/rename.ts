/*
 * Draws the settings pictures: a switch, a rename brush, a progress bar and a few icons. The
 * switch reads its state from the picture's name.
 */
import { filling, track } from "../ui/bars";
import { type Drawings, functionOf, iconOf } from "../ui/drawing";
import { flat, solid } from "../ui/icons/kit";
import { body, box, disc, edgeLight, fade, type Pen, paint, rim, shape, square, turned } from "../ui/paint";
import { dusk, gold, ink, jade, steel, well, wood } from "../ui/palette";

/** A knob that slides to the bright side. */
function toggle(pen: Pen, w: number, h: number, isOn: boolean): void {
  const groove = box(2, 2, w - 4, h - 4, h / 2);
  paint(pen, groove, isOn ? [jade.dark, jade.base] : [ink, well.light]);
  edgeLight(pen, groove, fade(ink, 0.9), 3, 4);
  rim(pen, groove, 3);
  // The knob sits half a height from its end: in a 100 by 40 switch its centre is at 80 when on
  // and 20 when off.
  body(pen, disc(isOn ? w - h / 2 : h / 2, h / 2, h * 0.36), isOn ? gold : dusk, 3);
}

function brush(pen: Pen): void {
  // Handle, collar and tip are all turned by the same 40, or they would come apart.
  solid(pen, wood, turned(box(44, 4, 12, 58, 4), 40), 4);
  solid(pen, steel, turned(box(42, 58, 16, 12, 2), 40), 3);
  flat(pen, "#20282c", turned(shape("M42 70H58Q57 88 50 97Q43 88 42 70Z"), 40));
}

/**
 * A switch counts as on only when the matched part is exactly "1".
 */
export default {
  "rename/btn_kaiguan_*": (pen, w, h, found) => toggle(pen, w, h, found[1] === "1"),
  "rename/btn_gaiming": (pen, w, h) => square(pen, w, h, brush),
  "rename/icon_xieyi": iconOf("scroll"),
  "zhujiemian/pro_common_jindutiaodabg": track,
  "zhujiemian/pro_common_jindutiaodabg$progress": (pen, w, h) => filling(pen, w, h),
  "bottom/btn_shezhi": functionOf("gear"),
} satisfies Drawings;
