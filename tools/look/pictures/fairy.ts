/*
 * Draws signs and tabs from shared icons, and one desert scene as a ground.
 */
import { type Drawings, functionOf, iconOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { box, fade, paint } from "../ui/paint";
import { ink } from "../ui/palette";
import { scene } from "../ui/scenery";

export default {
  "bottom/btn_yabiao": functionOf("mount"),
  "resources/icon/tab/btn_yabiao*": (pen, w, h) => tabIcon(pen, w, h, "mount"),
  "resources/icon/tab/btn_xiezhu*": (pen, w, h) => tabIcon(pen, w, h, "friends"),
  "fairy/icon_yabiao_kong": iconOf("mount"),
  "fairy/bg_yabiao": (pen, w, h) => {
    scene(pen, w, h, "desertRuins");
    // The shade starts clear at 0.45h, so it has no hard edge, and it follows the scene, which
    // would otherwise cover it.
    paint(pen, box(0, h * 0.45, w, h * 0.55), [fade(ink, 0), fade(ink, 0.6), fade(ink, 0.8)]);
  },
} satisfies Drawings;
