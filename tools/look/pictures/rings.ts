/*
 * Draws ring items, their tabs and the ring page's ground. Item pictures carry digits in their
 * names, which `lookOf` turns into the look of a ring from the content list.
 */
import { rings, ringToken } from "../../../content/rings";
import { medallion } from "../ui/buttons";
import type { Draw, Drawings } from "../ui/drawing";
import { half } from "../ui/figures";
import { apart, at, box, fade, glow, paint } from "../ui/paint";
import { ink } from "../ui/palette";
import { halo } from "../ui/panels";
import { ring } from "../ui/rings";
import { scene } from "../ui/scenery";

/** By the digits that follow the kind of its item. */
const lookOf = (digits = ""): string => rings.find((each) => `${ringToken(each)}` === `181${digits}`)?.look ?? "";

/** The ring fills the picture; below it is nothing that it needs. */
const shown =
  (zoom: number): Draw =>
  (pen, w, h, found) => {
    halo(pen, w, h);
    apart(pen, () => {
      // Zooms about a point 0.61 down the figure and brings it to the middle. With height 100 and
      // zoom 1.2, y 61 lands on 50 and y 100 on 96.8. The three steps only work in this order.
      pen.translate(w / 2, h * 0.5);
      pen.scale(zoom, zoom);
      pen.translate(-w / 2, -h * 0.61);
      half(pen, w, h, ring(lookOf(found[1])));
    });
    glow(pen, w / 2, h * 0.3, w * 0.2, "#ffffff", 0.2);
  };

const tab =
  (look: string): Draw =>
  (pen, w, h) => {
    medallion(pen, w, h);
    // Margins of 0.17 beside 0.66 centre the ring on its medallion.
    at(pen, w * 0.17, h * 0.06, () => half(pen, w * 0.66, h * 0.8, ring(look)));
  };

export default {
  "resources/icon/item/181*": shown(1.2),
  "resources/icon/item/181*_s": shown(1.2),
  "assets/icon/skin/181*": shown(1.15),
  "resources/icon/tab/btn_yuanjie*": tab("stage_3"),
  "resources/icon/tab/btn_huanjie*": tab("stars"),
  "ride/bg_ring": (pen, w, h) => {
    scene(pen, w, h, "skyPalace");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.62), fade("#3a1436", 0.34), fade("#3a1436", 0.3), fade(ink, 0.66), fade(ink, 0.92)]);
    glow(pen, w / 2, h * 0.34, w * 0.56, "#ffc4d8", 0.4);
  },
} satisfies Drawings;
