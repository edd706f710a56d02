/*
 * Draws both sides of a result card, differing in quality number and in the glowing eye.
 */
import type { Drawings } from "../ui/drawing";
import { icon } from "../ui/icons";
import { at, glow } from "../ui/paint";
import { card } from "../ui/slots";

const QUALITY = 5;

export default {
  /** The back of a card, and its front. */
  "jiesuan/img_jiesuan_kapai1": (pen, w, h) => {
    card(pen, w, h, QUALITY);
    glow(pen, w / 2, h / 2, w * 0.5, "#ffb347", 0.5);
    // Half the icon's size is taken from the middle, so it stays centred.
    at(pen, w * 0.2, h / 2 - w * 0.3, () => icon(pen, w * 0.6, w * 0.6, "eye"));
  },
  "jiesuan/img_jiesuan_kapai2": (pen, w, h) => card(pen, w, h, 6),
} satisfies Drawings;
