/*
 * Draws the pictures of a quiz: two answer sides, each in a plain and a chosen state, and a large
 * scene with two people, a book and a title. A side comes from one maker called with letter,
 * colour and state, so its two states differ in nothing but the edge. The large scene is layered
 * from back to front inside one clip, and its rim follows at the end.
 */
import { type Draw, type Drawings, functionOf } from "../ui/drawing";
import { half, someone } from "../ui/figures";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { apart, at, box, disc, fade, glow, paint, rim, stepped, trace } from "../ui/paint";
import { azure, cinnabar, gold, ink, lacquer, type Material } from "../ui/palette";
import { inset } from "../ui/panels";
import { scene } from "../ui/scenery";

/** A side of the hall with its letter; it glows while the player stands there. */
const side =
  (letter: string, m: Material, isChosen: boolean): Draw =>
  (pen, w, h) => {
    const frame = stepped(4, 4, w - 8, h - 8, 12);
    paint(pen, frame, [m.light, m.base, m.dark]);
    if (isChosen) trace(pen, frame, gold.light, 8);
    else rim(pen, frame, 5);
    // Placed and sized by the height, so the disc stays near the left end however wide the side
    // is.
    paint(pen, disc(h * 0.42, h / 2, h * 0.28), fade(ink, 0.5));
    say(pen, "title", letter, h * 0.42, h / 2, { align: "center" });
  };

export default {
  "left_top/btn_dati": functionOf("book"),
  "resources/icon/tab/btn_jzdati*": (pen, w, h) => tabIcon(pen, w, h, "book"),
  "jiazudati/img_jzdt_xuanxianga01": side("A", azure, false),
  "jiazudati/img_jzdt_xuanxianga02": side("A", azure, true),
  "jiazudati/img_jzdt_xuanxiangb01": side("B", cinnabar, false),
  "jiazudati/img_jzdt_xuanxiangb02": side("B", cinnabar, true),
  "jiazudati/bg_jzdt_timu": inset,
  "jiazudati/img_jzdt_datu": (pen, w, h) => {
    const frame = stepped(4, 4, w - 8, h - 8, 18);
    apart(pen, () => {
      pen.clip(frame);
      scene(pen, w, h, "scrollLibrary");
      paint(pen, box(0, 0, w, h), [fade(lacquer.dark, 0.1), fade(ink, 0.7)]);
      at(pen, w * 0.02, h * 0.2, () => half(pen, w * 0.5, w * 0.6, someone("quiz woman 2", { woman: true })));
      // This half starts at 0.48 of the width and the other ends at 0.52, so they overlap a little
      // and this one lies in front.
      at(pen, w * 0.48, h * 0.2, () => half(pen, w * 0.5, w * 0.6, someone("quiz man 5", { woman: false })));
      glow(pen, w / 2, h * 0.2, h * 0.3, gold.light, 0.5);
      at(pen, w / 2 - 70, h * 0.06, () => icon(pen, 140, 140, "book"));
      at(pen, w * 0.2, h * 0.78, () => banner(pen, w * 0.6, h * 0.18, "群贤问答"));
    });
    rim(pen, frame, 6);
  },
} satisfies Drawings;
