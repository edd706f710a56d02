/*
 * Pairs the names of VIP pictures with functions that draw them on a canvas pen at a given width
 * and height. Plain entries hand over to shared helpers, while the stage and the gems are composed
 * here from shares of w and h, so they scale with the picture.
 */
import { type Drawings, iconOf, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { honour } from "../ui/marks";
import { at, fade, glow } from "../ui/paint";
import { gold, ink, steel } from "../ui/palette";
import { halo, plinth } from "../ui/panels";
import { scene } from "../ui/scenery";

export default {
  "vip/bg_vip_stage": (pen, w, h) => {
    scene(pen, w, h, "emberTomb");
    const dark = pen.createLinearGradient(0, 0, 0, h);
    dark.addColorStop(0, fade(ink, 0.55));
    dark.addColorStop(0.5, fade(ink, 0.15));
    dark.addColorStop(1, fade(ink, 0.7));
    pen.fillStyle = dark;
    pen.fillRect(0, 0, w, h);
    glow(pen, w / 2, h * 0.52, h * 0.5, gold.base, 0.5);
    // The halo reaches down to 0.8 h and the plinth begins at 0.74 h, so the plinth comes second
    // to stand in front of it.
    at(pen, w * 0.2, h * 0.1, () => halo(pen, w * 0.6, h * 0.7));
    at(pen, w * 0.24, h * 0.74, () => plinth(pen, w * 0.52, h * 0.18));
  },
  "vip/icon_vip_meiri": iconOf("gift"),
  "common/icon_vip_tequan": iconOf("crown"),
  "resources/icon/vip/chest": iconOf("openChest"),
  "resources/icon/vip/gems": (pen, w, h) => {
    // Each pair is a top left corner as a share of the picture. A gem is 0.58 wide, so the emerald
    // at 0.42 ends exactly at the right edge, and the ruby, coming last, overlaps the other two.
    for (const [name, x, y] of [
      ["sapphire", 0, 0.1],
      ["emerald", 0.42, 0.1],
      ["ruby", 0.21, 0.34],
    ] as const)
      at(pen, x * w, y * h, () => icon(pen, w * 0.58, h * 0.58, name));
  },
  "resources/icon/vip/ingots": iconOf("ingots"),
  "assets/icon/ui/privilege/title_svip": lettered("SVIP专属豪礼", "gold"),
  "assets/icon/ui/privilege/title_vip": lettered("VIP专属豪礼", "silver"),
  "left_top/img_svip": (pen, w, h) => honour(pen, w, h, "SVIP", gold, 0.4),
  "left_top/img_vip": (pen, w, h) => honour(pen, w, h, "VIP", steel, 0.4),
  "resources/icon/tab/btn_vip*": (pen, w, h) => tabIcon(pen, w, h, "medal"),
  "resources/icon/tab/btn_svip*": (pen, w, h) => tabIcon(pen, w, h, "crown"),
} satisfies Drawings;
