/*
 * Paints soaps, bars, word banners and two animations, and hands them out in a table keyed by
 * picture name. Still pictures take their measures from the width and height. Animated ones also
 * get a time t from framesTo and must draw the whole state for that t, since they keep nothing
 * between frames.
 */
import { track } from "../ui/bars";
import { type Drawings, framesTo, functionOf } from "../ui/drawing";
import { banner } from "../ui/lettering";
import { at, box, disc, fade, glow, type Pen, paint, trace } from "../ui/paint";
import { azure, gold, ink, jade } from "../ui/palette";
import { tapRing } from "../ui/signals";

/** A soap with its foam. */
function soap(pen: Pen, w: number, h: number): void {
  glow(pen, w / 2, h / 2, w * 0.5, azure.light, 0.4);
  paint(pen, box(w * 0.16, h * 0.3, w * 0.68, h * 0.42, h * 0.18), ["#ffe3ef", "#f29ac0", "#b8527f"]);
  trace(pen, box(w * 0.16, h * 0.3, w * 0.68, h * 0.42, h * 0.18), fade(ink, 0.7), 2);
  // Each bubble is given as shares: x and radius of the width, y of the height. At w = 100 the
  // second one has radius 14 and its centre at x = 42. They come after the soap and so lie on it.
  for (const [x, y, r] of [[0.24, 0.28, 0.11], [0.42, 0.2, 0.14], [0.64, 0.26, 0.12], [0.78, 0.36, 0.08]] as const) {
    paint(pen, disc(w * x, h * y, w * r), ["#ffffff", "#cfeeff"]);
  }
}

export default {
  "left_top/btn_paidui": functionOf("drum"),
  "jiazupaidui/icon_jzpd_yuan1": soap,
  "kunlun/icon_klyc_fz": soap,
  "jiazupaidui/pro_jzpd_chi": (pen, w, h) => {
    // The track goes first; the light field leaves 6 units of it visible on each side.
    track(pen, w, h);
    paint(pen, box(6, 6, w - 12, h - 12, 6), [fade(azure.light, 0.6), fade(azure.base, 0.7)]);
  },
  "jiazupaidui/pro_jzpd_huang": (pen, w, h) => {
    paint(pen, box(0, 0, w, h, 5), [gold.light, gold.base]);
    trace(pen, box(1, 1, w - 2, h - 2, 5), "#ffffff", 2);
  },
  "jiazupaidui/txt_jzpd_wanmei": (pen, w, h) => banner(pen, w, h, "完美"),
  "jiazupaidui/txt_jzpd_youxiu": (pen, w, h) => banner(pen, w, h, "优秀", "fire"),
  "jiazupaidui/txt_jzpd_putong": (pen, w, h) => banner(pen, w, h, "普通", "silver"),
  "kunlun/icon_klyc_sb": (pen, w, h) => {
    // functionOf returns a painter with the full five arguments, so it is called here directly
    // with no match. The banner follows and lies over the drum, centred because 0.2 + 0.6 + 0.2
    // makes the whole width.
    functionOf("drum")(pen, w, h, [], "");
    at(pen, w * 0.2, h * 0.56, () => banner(pen, w * 0.6, h * 0.4, "双倍"));
  },
  "kunlun/btn_klyc_zhua": functionOf("finger"),
  "quailityYouxiu/*": framesTo(11, tapRing),
  "normal/*": framesTo(11, (pen, w, h, t) => {
    // The glow widens while it dies away: at t = 0 its radius is 0.2 w and its strength 0.8, at t
    // = 0.5 they are 0.35 w and 0.4, and at t = 1 it reaches the sides with no strength left.
    glow(pen, w / 2, h / 2, w * 0.2 + w * 0.3 * t, jade.light, 0.8 * (1 - t));
  }),
} satisfies Drawings;
