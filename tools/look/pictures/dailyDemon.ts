/*
 * Draws the demon pages from shared scenes, at the width and height each picture is given.
 */
import type { Drawings } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { box, fade, paint } from "../ui/paint";
import { ink } from "../ui/palette";
import { scene } from "../ui/scenery";

export default {
  "daily_demon/bg_fumo": (pen, w, h) => {
    altar(pen, w, h, "emberTomb", "#ff8a4a");
    // The veil of ink must follow the altar, or the altar would cover it.
    paint(pen, box(0, 0, w, h), fade(ink, 0.4));
  },
  "daily_demon/banner_fumo_xiaoyao": (pen, w, h) => scene(pen, w, h, "nightMarket"),
  "daily_demon/banner_fumo_yaowang": (pen, w, h) => scene(pen, w, h, "emberTomb"),
  "resources/icon/tab/btn_fumo*": (pen, w, h) => tabIcon(pen, w, h, "talisman"),
} satisfies Drawings;
