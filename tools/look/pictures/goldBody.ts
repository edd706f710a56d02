/*
 * Maps picture names to painters, functions that draw within the width and height they are given.
 * Two makers, golden and bar, turn an icon name or a colour with its strength into such a painter,
 * so that related pictures differ in a single argument. Later strokes cover earlier ones, so glows
 * and backgrounds come before the discs, signs and lines that lie on them.
 */
import { type Draw, type Drawings, framesTo } from "../ui/drawing";
import { altar, awakening, tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { at, body, disc, fade, glow, type Pen, paint, trace } from "../ui/paint";
import { gold, ink, steel, well } from "../ui/palette";
import { inset, strip } from "../ui/panels";

/** The sign of an art, in gold light. */
const golden = (name: IconName): Draw => (pen, w, h) => {
  // At w = 100 the gold disc has radius 40 and the dark one 33, which leaves a gold ring 7 wide.
  // The sign fills the middle 60 by 60.
  glow(pen, w / 2, h / 2, w / 2, gold.base, 0.8);
  body(pen, disc(w / 2, h / 2, w * 0.4), gold, 3);
  paint(pen, disc(w / 2, h / 2, w * 0.33), [well.light, well.dark]);
  at(pen, w * 0.2, h * 0.2, () => icon(pen, w * 0.6, h * 0.6, name));
};

const bar = (colour: string, alpha: number): Draw => (pen, w, h) => {
  pen.fillStyle = fade(colour, alpha);
  pen.fillRect(0, h * 0.3, w, h * 0.4);
};

/** A night sky with small stars. */
function sky(pen: Pen, w: number, h: number): void {
  inset(pen, w, h);
  glow(pen, w / 2, h / 2, w * 0.45, "#3b6fb0", 0.5);
  for (let i = 0; i < 90; i++) {
    // Multiplying by a large number and taking the remainder scatters the stars yet puts them in
    // the same places on each run. For w = 640, star 1 lands at 30 + 7919 % 580 = 409. Both sides
    // must be longer than 60, or the remainder has no usable range.
    const [x, y] = [30 + ((i * 7919) % (w - 60)), 30 + ((i * 104729) % (h - 60))];
    glow(pen, x, y, 2 + (i % 4), i % 5 ? "#cfe4ff" : gold.light, 0.7);
  }
  trace(pen, disc(w / 2, h / 2, w * 0.42), fade(gold.light, 0.16), 2);
}

export default {
  "gold_body/bg_jinshen": (pen, w, h) => {
    altar(pen, w, h, "bronzeHall", "#ffd25a");
    paint(pen, disc(w / 2, h / 2, h), fade(ink, 0.45));
  },
  "gold_body/bg_jinshen_xingtu": sky,
  "gold_body/icon_jinshen_0": golden("shield"),
  "gold_body/icon_jinshen_1": golden("beast"),
  "gold_body/icon_jinshen_2": golden("flame"),
  "gold_body/icon_jinshen_3": golden("crystal"),
  "gold_body/icon_jinshen_4": golden("lock"),
  "gold_body/icon_jinshen_5": golden("lightning"),
  "gold_body/icon_jinshen_6": golden("spirit"),
  "gold_body/icon_jinshen_7": golden("crown"),
  "gold_body/img_jinshen_xing0": (pen, w, h) => body(pen, disc(w / 2, h / 2, w * 0.3), steel, 2),
  "gold_body/img_jinshen_xing1": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.light, 1);
    body(pen, disc(w / 2, h / 2, w * 0.27), gold, 2);
  },
  "gold_body/img_jinshen_xing2": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, "#8fd8ff", 0.8);
    trace(pen, disc(w / 2, h / 2, w * 0.36), "#cfeeff", 4);
  },
  "gold_body/img_jinshen_mingzi": (pen, w, h) => strip(pen, w, h),
  "gold_body/img_jinshen_xian0": bar("#9fb4c4", 0.3),
  "gold_body/img_jinshen_xian1": bar(gold.light, 0.95),
  "QlsxTips/*": framesTo(14, awakening),
  "resources/icon/tab/btn_jinshen*": (pen, w, h) => tabIcon(pen, w, h, "armour"),
} satisfies Drawings;
