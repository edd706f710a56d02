/*
 * Paints a warning banner against swindlers, a cross, and a few function signs. The banner is
 * built from back to front inside a clipped frame: place, veil, glow, figure, shield and words.
 */
import { type Drawings, functionOf } from "../ui/drawing";
import { half, someone } from "../ui/figures";
import { icon } from "../ui/icons";
import { banner } from "../ui/lettering";
import { apart, at, body, box, fade, glow, paint, rim, shape, stepped } from "../ui/paint";
import { bone, cinnabar, ink } from "../ui/palette";
import { scene } from "../ui/scenery";

export default {
  "prevent_fool/img_fangpian_banner": (pen, w, h) => {
    const frame = stepped(3, 3, w - 6, h - 6, 14);
    apart(pen, () => {
      // Keeps the figure and the scene within the stepped corners; the rim follows outside this
      // block so that the clip does not trim it.
      pen.clip(frame);
      scene(pen, w, h, "nightMarket");
      paint(pen, box(0, 0, w, h), [fade(ink, 0.35), fade(ink, 0.7)]);
      glow(pen, w * 0.74, h * 0.4, h * 0.6, "#ff8a5c", 0.35);
      at(pen, w * 0.46, 0, () => half(pen, w * 0.54, h, someone("swindler", { calling: "thief", age: "grown", grade: 4 })));
      at(pen, w * 0.06, h * 0.08, () => icon(pen, h * 0.48, h * 0.48, "shield"));
      at(pen, w * 0.03, h * 0.6, () => banner(pen, w * 0.5, h * 0.3, "谨防受骗"));
    });
    rim(pen, frame, 5);
  },
  "prevent_fool/icon_fangpian_cuo": (pen, w, h) => {
    // The cross is written on a grid of 48, so this stretches it to the picture. Its line grows
    // too: at 96 pixels a width of 3 becomes 6.
    pen.scale(w / 48, h / 48);
    body(pen, shape("M12 5L24 17L36 5L43 12L31 24L43 36L36 43L24 31L12 43L5 36L17 24L5 12Z"), { ...cinnabar, line: bone.line }, 3);
  },
  "left_top/btn_fangpian": functionOf("shield"),
  "left_top/btn_gongzhonghao": functionOf("chat"),
  "left_top/btn_wenjuan": functionOf("scroll"),
} satisfies Drawings;
