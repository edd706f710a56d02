/*
 * Ties three picture names to shared painters: one halo, and two honours that differ in their
 * words.
 */
import type { Drawings } from "../ui/drawing";
import { honours } from "../ui/growthDialogs";
import { halo } from "../ui/panels";

export default {
  "immortal/img_common_huode02": (pen, w, h) => halo(pen, w, h),
  "immortal/tittle_hd_huode": (pen, w, h) => honours(pen, w, h, "获得新外观"),
  "jiesuan/font_bt_huodexinjuance": (pen, w, h) => honours(pen, w, h, "获得新卷册"),
} satisfies Drawings;
