/*
 * Maps picture keys to functions that paint them into an area of w by h. The signs in zombie_game
 * are made by token, which takes a material, a sign and a repeat count and returns the painter, so
 * a new sign needs one more entry. The other entries call the shared paint helpers directly.
 */
import { medallion } from "../ui/buttons";
import type { Draw, Drawings } from "../ui/drawing";
import { type IconName, icon } from "../ui/icons";
import { at, body, box, disc, fade, glow, paint, rim, trace } from "../ui/paint";
import { azure, bone, bronze, cinnabar, gold, ink, jade, lacquer, type Material, violet } from "../ui/palette";

/** A sign on its coloured stone. */
const token = (m: Material, sign: IconName, times = 1): Draw => (pen, w, h) => {
  const ground = box(w * 0.05, h * 0.05, w * 0.9, h * 0.9, w * 0.2);
  body(pen, ground, m);
  glow(pen, w / 2, h / 2, w * 0.5, m.light, 0.5);
  for (let i = 0; i < times; i++) {
    // Copies spread evenly around the middle, a fifth of the width apart: three give shifts of
    // -0.2w, 0 and 0.2w, two give -0.1w and 0.1w, and one stays centred.
    const shift = (i - (times - 1) / 2) * w * 0.2;
    at(pen, w * 0.14 + shift, h * 0.14, () => icon(pen, w * 0.72, h * 0.72, sign));
  }
  // Drawn last so that shifted signs cannot cover the edge. Below a width of 60 the floor of 3
  // keeps it visible.
  rim(pen, ground, Math.max(3, w * 0.05));
};

export default {
  "zombie/img_jineng_di": (pen, w, h) => medallion(pen, w, h),
  "zombie/img_jineng_lengque": (pen, w, h) => paint(pen, disc(w / 2, h / 2, w / 2), fade(ink, 0.66)),
  "zombie/pro_shengming": (pen, w, h) => paint(pen, box(0, 0, w, h, h / 2), [cinnabar.light, cinnabar.base, cinnabar.dark]),
  "zombie/img_qianghua_di": (pen, w, h) => {
    const ground = box(2, 2, w - 4, h - 4, 18);
    body(pen, ground, lacquer);
    glow(pen, 70, h / 2, 120, gold.base, 0.35);
    rim(pen, ground, 5, bronze);
    trace(pen, box(12, 12, w - 24, h - 24, 12), fade(gold.light, 0.25), 2);
  },
  "resources/icon/zombie_game/power": token(cinnabar, "fist"),
  "resources/icon/zombie_game/haste": token(azure, "feather"),
  "resources/icon/zombie_game/fan": token(gold, "letter", 3),
  "resources/icon/zombie_game/fireFan": token(cinnabar, "flame", 2),
  "resources/icon/zombie_game/arrowFan": token(azure, "lightning", 2),
  "resources/icon/zombie_game/ownPower": token(violet, "rune"),
  "resources/icon/zombie_game/life": token(jade, "heart"),
  "resources/icon/zombie_game/paper": token(gold, "letter"),
  "resources/icon/zombie_game/flame": token(bone, "flame"),
  "resources/icon/zombie_game/arrow": token(azure, "lightning"),
} satisfies Drawings;
