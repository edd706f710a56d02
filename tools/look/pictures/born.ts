/*
 * Paints the pictures of a change of calling: two figures before and after the altar page,
 * buttons, small step marks and several animations. Still pictures are functions of pen and size,
 * while framesTo turns a function that also takes t into a row of pictures. turningRays is such a
 * function and leaves the pen as it found it.
 */
import { type Drawings, framesTo, functionOf, worded } from "../ui/drawing";
import { half, someone } from "../ui/figures";
import { altar, awakening, tabIcon } from "../ui/growthLine";
import { body, disc, glow, type Pen } from "../ui/paint";
import { bronze, cinnabar, gold, jade, steel } from "../ui/palette";
import { halo } from "../ui/panels";
import { fireRing, sheen } from "../ui/signals";

/** Rays that turn by one of them from the first picture to the last. */
function turningRays(pen: Pen, w: number, h: number, t: number): void {
  // Saved and restored so that the turn does not carry over to later drawing.
  pen.save();
  // Moves the origin to the middle, turns, and moves it back. halo can then draw from the corner
  // as usual and still turn about the centre; without the second move it would be shifted by half
  // the picture.
  pen.translate(w / 2, h / 2);
  // A sixth of pi is 30 degrees, so t = 0.5 turns by 15. The end matches the start for rays that
  // are 30 degrees apart.
  pen.rotate((t * Math.PI) / 6);
  pen.translate(-w / 2, -h / 2);
  halo(pen, w, h);
  pen.restore();
}

export default {
  "job_transition/bg_zhuanzhi": (pen, w, h) => altar(pen, w, h, "spiritTomb", "#ffd27a"),
  "job_transition/img_juese_juese01": (pen, w, h) =>
    half(pen, w, h, someone("reborn-man", { calling: "swordsman", age: "young", woman: false })),
  "job_transition/img_juese_juese02": (pen, w, h) =>
    half(pen, w, h, someone("reborn-woman", { calling: "explorer", age: "young", woman: true })),
  "job_transition/btn_zhuanzhi_yulan": functionOf("eye"),
  "job_transition/btn_zhuanzhi_jieti": functionOf("ladder"),
  "job_transition/btn_zhuanzhi_zhuanzhi": (pen, w, h) => worded(pen, w, h, "转生"),
  "job_transition/btn_zhuanzhi_jinsheng": (pen, w, h) => worded(pen, w, h, "晋升", cinnabar),
  "job_transition/img_zhuanzhi_jie0": (pen, w, h) => body(pen, disc(w / 2, h / 2, w / 2 - 4), steel, 2),
  "job_transition/img_zhuanzhi_jie1": (pen, w, h) => {
    // The glow goes below a disc of 0.32 of the width, which leaves a bright border around it.
    glow(pen, w / 2, h / 2, w / 2, gold.light, 0.9);
    body(pen, disc(w / 2, h / 2, w * 0.32), gold, 3);
  },
  "job_transition/img_zhuanzhi_jie2": (pen, w, h) => body(pen, disc(w / 2, h / 2, w / 2 - 6), jade, 2),
  "job_transition/img_zhuanzhi_lian": (pen, w, h) => {
    // The bar fills the middle half of the height and touches both sides, leaving no gap at its
    // ends.
    pen.fillStyle = bronze.light;
    pen.fillRect(0, h * 0.25, w, h * 0.5);
  },
  "qlzzBackground/*": framesTo(12, turningRays),
  "qlzzShengjie/*": framesTo(11, (pen, w, h, t) => sheen(pen, w, h, t, true)),
  "qlzzStar/*": framesTo(11, fireRing),
  "changejob/*": framesTo(11, awakening),
  "resources/icon/tab/btn_zhuansheng*": (pen, w, h) => tabIcon(pen, w, h, "spirit"),
} satisfies Drawings;
