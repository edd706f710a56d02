import { companion } from "../ui/companions";
import { type Drawings, functionOf } from "../ui/drawing";
import { half } from "../ui/figures";
import { at, body, box, disc, fade, glow, paint, trace, washer } from "../ui/paint";
import { gold, ink, lacquer } from "../ui/palette";
import { bubble, halo } from "../ui/panels";
import { scene } from "../ui/scenery";

export default {
  "left_top/btn_zaixian": functionOf("hourglass"),
  // The partner who comes along waits in the light of a monastery.
  "shangyehua/bg_syh_dajibg": (pen, w, h) => {
    scene(pen, w, h, "bambooMonastery");
    at(pen, w / 2 - 330, h * 0.08, () => halo(pen, 660, 660, "#ffe9a8"));
    at(pen, w * 0.04, h * 0.13, () => half(pen, w * 0.92, w * 1.104, companion("healer")));
    paint(pen, box(0, h * 0.5, w, h * 0.5), [fade(ink, 0), fade(lacquer.dark, 0.86), fade(ink, 0.96), ink]);
  },
  "shangyehua/img_syh_liaotian": (pen, w, h) => bubble(pen, w, h),
  "shangyehua/img_syh_jianglikuang": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.base, 0.6);
    paint(pen, disc(w / 2, h / 2, w * 0.44), fade(ink, 0.5));
    body(pen, washer(w / 2, h / 2, w * 0.47, w * 0.43), gold, 3);
    trace(pen, disc(w / 2, h / 2, w * 0.4), fade(gold.light, 0.4), 1.5);
  },
} satisfies Drawings;
