/*
 * Paints a game of turning cards: the table at a night market, the back and the front of a card,
 * and a card with a caption. card frames whatever its callback paints, so back and front have the
 * same bronze border.
 */
import type { Drawings } from "../ui/drawing";
import { icon } from "../ui/icons";
import { say } from "../ui/lettering";
import { at, body, box, fade, glow, type Pen, paint, rhomb, rim, trace } from "../ui/paint";
import { bronze, gold, ink, lacquer, parchment, violet } from "../ui/palette";
import { scene } from "../ui/scenery";

const card = (pen: Pen, w: number, h: number, inner: () => void): void => {
  // The content comes first, so that the rim covers its outer edge.
  inner();
  rim(pen, box(3, 3, w - 6, h - 6, 12), 5, bronze);
};

export default {
  "cizhouFlip/bg_fanpai": (pen, w, h) => {
    scene(pen, w, h, "nightMarket");
    // Thinnest in the middle, at 0.5, and darkest at the bottom.
    paint(pen, box(0, 0, w, h), [fade(ink, 0.6), fade(ink, 0.5), fade(ink, 0.86)]);
  },
  "cizhouFlip/img_fanpai_beimian": (pen, w, h) =>
    card(pen, w, h, () => {
      body(pen, box(2, 2, w - 4, h - 4, 12), violet);
      // Lies on the violet ground but under the rhombs, whose gold stays clear.
      glow(pen, w / 2, h / 2, w * 0.5, violet.light, 0.5);
      // Two outlines, one inside the other, around the small filled rhomb painted next.
      for (const size of [0.36, 0.26]) trace(pen, rhomb(w / 2, h / 2, w * size), fade(gold.light, 0.85), 3);
      paint(pen, rhomb(w / 2, h / 2, w * 0.12), [gold.light, gold.base]);
    }),
  "cizhouFlip/img_fanpai_zhengmian": (pen, w, h) =>
    card(pen, w, h, () => {
      body(pen, box(2, 2, w - 4, h - 4, 12), lacquer);
      glow(pen, w / 2, h / 2, w * 0.5, parchment.light, 0.25);
    }),
  "cizhouFlip/img_fanpai_xuanze": (pen, w, h) => {
    // Painted without card, since this one has a narrower rim of gold.
    body(pen, box(2, 2, w - 4, h - 4, 12), lacquer);
    rim(pen, box(3, 3, w - 6, h - 6, 10), 4, gold);
    // Both lines take their size from the width: a card 200 wide has letters of 48.
    say(pen, "heading", "选择", w / 2, h * 0.36, { size: w * 0.24, align: "center" });
    say(pen, "heading", "大奖", w / 2, h * 0.66, { size: w * 0.24, align: "center" });
  },
  "cizhouFlip/btn_fanpai_yulan": (pen, w, h) => at(pen, 0, 0, () => icon(pen, w, h, "eye")),
} satisfies Drawings;
