/*
 * Paints the pictures of several offers: one composed scene with ingots and a bell, a title, a row
 * in two states, and tab signs built by tab. The scene is stacked from back to front, so the order
 * of its calls decides what covers what.
 */
import { type Draw, type Drawings, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { at, box, fade, glow, paint } from "../ui/paint";
import { gold, ink } from "../ui/palette";
import { halo, plinth, row } from "../ui/panels";
import { scene } from "../ui/scenery";
import { chosen } from "../ui/slots";

const tab =
  (name: IconName): Draw =>
  (pen, w, h) =>
    tabIcon(pen, w, h, name);

export default {
  /** A heap of ingots that a bell calls to. */
  "guixi/img_cat_zhaocai": (pen, w, h) => {
    scene(pen, w, h, "emberTomb");
    paint(pen, box(0, 0, w, h, 0), fade(ink, 0.35));
    glow(pen, w / 2, h / 2, h * 0.7, gold.base, 0.7);
    at(pen, w / 2 - h * 0.5, 0, () => halo(pen, h, h));
    at(pen, w * 0.3, h * 0.68, () => plinth(pen, w * 0.4, h * 0.2));
    // The ingots' centre lies 0.19h left of the middle and the bell's 0.27h right of it. The bell
    // comes second and overlaps the heap.
    at(pen, w / 2 - h * 0.5, h * 0.2, () => icon(pen, h * 0.62, h * 0.62, "ingots"));
    at(pen, w / 2 - h * 0.08, h * 0.08, () => icon(pen, h * 0.7, h * 0.7, "bell"));
  },
  "guixi/font_cat_zhaocai": lettered("招财进宝", "gold"),
  "shangyehua/btn_shangyehua_xfkh": (pen, w, h) => row(pen, w, h),
  "shangyehua/btn_shangyehua_xfkhxz": (pen, w, h) => {
    // The same row as the plain state, with the mark laid over it, so switching between the two
    // does not move anything.
    row(pen, w, h);
    chosen(pen, w, h);
  },
  "resources/icon/tab/btn_miaosha*": tab("hourglass"),
  "resources/icon/tab/btn_touzi*": tab("coin"),
  "resources/icon/tab/btn_lingyuan*": tab("copper"),
  "resources/icon/tab/btn_qiri*": tab("calendar"),
  "resources/icon/tab/btn_sviplibao*": tab("crown"),
} satisfies Drawings;
