/*
 * Draws two hints: a dark scroll with a compass and words, and a pale sign that ends in a point.
 */
import { type Drawings, functionIcon } from "../ui/drawing";
import { cast } from "../ui/lettering";
import { box, glow, paint, shape, trace } from "../ui/paint";
import { bronze } from "../ui/palette";

export default {
  /** A compass has found something. */
  "assets/others/adventure/tips_mainui_cfqy": (pen, w, h) => {
    // It starts at 0.45 of the height, inside the compass square, so the compass painted later
    // overlaps its left end.
    const scroll = box(h * 0.45, h * 0.18, w - h * 0.5, h * 0.64, h * 0.3);
    paint(pen, scroll, ["#2c5658f0", "#0d2126f0"]);
    trace(pen, scroll, [bronze.light, bronze.base, bronze.dark], 2.5);
    glow(pen, h / 2, h / 2, h / 2, "#ffd48a", 0.9);
    functionIcon(pen, h, h, "compass");
    cast(pen, "触发奇遇", w * 0.63, h / 2, h * 0.42);
  },
  /** Points to the right, at what is new. */
  "common/txtbg_mainui_jt_1": (pen, w, h) => {
    // The point lies 3 from the right edge at half the height, and the slopes to it begin 19
    // before.
    const sign = shape(`M6 3H${w - 22}L${w - 3} ${h / 2}L${w - 22} ${h - 3}H6Q3 ${h - 3} 3 ${h - 6}V6Q3 3 6 3Z`);
    paint(pen, sign, ["#fff3b4", "#f5bf47"]);
    trace(pen, sign, [bronze.base, bronze.dark], 2.5);
  },
} satisfies Drawings;
