/*
 * Maps a handful of picture names to painters: a background with a companion figure, a speech
 * bubble, a reward frame and a function icon.
 */
import { companion } from "../ui/companions";
import { type Drawings, functionOf } from "../ui/drawing";
import { half } from "../ui/figures";
import { at, box, fade, glow, paint, trace } from "../ui/paint";
import { gold, ink, lacquer } from "../ui/palette";
import { bubble, halo } from "../ui/panels";
import { scene } from "../ui/scenery";

export default {
  "left_top/btn_zaixian": functionOf("hourglass"),
  // The partner who comes along waits in the light of a monastery.
  "shangyehua/bg_syh_dajibg": (pen, w, h) => {
    scene(pen, w, h, "bambooMonastery");
    at(pen, w / 2 - 330, h * 0.08, () => halo(pen, 660, 660, "#ffe9a8"));
    // The height follows from the width, 0.92 × 1.2 = 1.104, so the figure keeps its proportions
    // whatever the height of the picture.
    at(pen, w * 0.04, h * 0.13, () => half(pen, w * 0.92, w * 1.104, companion("healer")));
    paint(pen, box(0, 0, w, h * 0.14), [fade(ink, 0.8), fade(ink, 0)]);
    // Laid over the figure, this shade starts clear at half height and ends in solid ink, so the
    // body sinks into the dark.
    paint(pen, box(0, h * 0.5, w, h * 0.5), [fade(ink, 0), fade(lacquer.dark, 0.86), fade(ink, 0.96), ink]);
  },
  "shangyehua/img_syh_liaotian": (pen, w, h) => bubble(pen, w, h),
  "shangyehua/img_syh_jianglikuang": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.base, 0.8);
    paint(pen, box(w * 0.1, h * 0.1, w * 0.8, h * 0.8, 14), fade(ink, 0.6));
    trace(pen, box(w * 0.1, h * 0.1, w * 0.8, h * 0.8, 14), [gold.light, gold.base, gold.dark], 4);
  },
} satisfies Drawings;
