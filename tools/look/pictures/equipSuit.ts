/*
 * Draws the ground, row, name strip and tabs of the suit page by handing pen and size to shared
 * helpers. The mask is ink at 0.55 without a scene, so what lies beneath shows through.
 */
import type { Drawings } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { box, fade, paint } from "../ui/paint";
import { ink } from "../ui/palette";
import { row, strip } from "../ui/panels";

export default {
  "equip_suit/bg_syc_taozhuang": (pen, w, h) => altar(pen, w, h, "bronzeHall", "#ffb44a"),
  "equip_suit/dt_syc_taozhuang": (pen, w, h) => row(pen, w, h),
  "equip_suit/img_syc_mingzi": (pen, w, h) => strip(pen, w, h),
  "common/mask_shenzhuang_bg": (pen, w, h) => paint(pen, box(0, 0, w, h, 6), fade(ink, 0.55)),
  "resources/icon/tab/btn_taozhuang*": (pen, w, h) => tabIcon(pen, w, h, "armour"),
} satisfies Drawings;
