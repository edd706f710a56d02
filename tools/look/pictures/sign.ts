/*
 * Draws the banner, buttons and tab icons for daily sign-in and rebates. Only the banner is
 * composed here, from a scene, a dark gradient and an icon; the rest comes from shared helpers.
 */
import { type Drawings, functionOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { fade, mix } from "../ui/paint";
import { ink, lacquer } from "../ui/palette";
import { scene } from "../ui/scenery";

export default {
  "resources/icon/tab/btn_qiandao*": (pen, w, h) => tabIcon(pen, w, h, "calendar"),
  "resources/icon/tab/btn_fanli*": (pen, w, h) => tabIcon(pen, w, h, "ingots"),
  "left_top/btn_appqiandao": functionOf("calendar"),
  "left_top/btn_appzhoumo": functionOf("gift"),
  /** Words stand on its left. */
  "sign/banner_qiandao": (pen, w, h) => {
    scene(pen, w, h, "skyPalace");
    const dark = pen.createLinearGradient(0, 0, w, 0);
    dark.addColorStop(0, fade(mix(ink, lacquer.dark, 0.4), 0.85));
    dark.addColorStop(1, fade(mix(ink, lacquer.dark, 0.4), 0.1));
    pen.fillStyle = dark;
    pen.fillRect(0, 0, w, h);
    pen.save();
    // The icon is 0.96 of the height wide and starts 1.2 heights from the right. At 600 by 200 it
    // runs from 360 to 552, clear of the darker left side.
    pen.translate(w - h * 1.2, h * 0.02);
    icon(pen, h * 0.96, h * 0.96, "calendar");
    pen.restore();
  },
} satisfies Drawings;
