/*
 * Paints a board of pegs, a shining ball, two tab icons and a background taken from luckyGroundOf.
 * The default export maps picture names to functions that get a pen and the size of the picture.
 */
import type { Drawings } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { luckyGroundOf } from "../ui/lotteries";
import { disc, fade, glow, paint, rim, stepped } from "../ui/paint";
import { bronze, gold, ink, lacquer } from "../ui/palette";

export default {
  "baopan/bg_baopan": luckyGroundOf("spiritTomb"),
  // Pegs in rows that grow wider: the balls hop over them.
  "baopan/img_baopan_pan": (pen, w, h) => {
    // The frame is painted first and the pegs go over it.
    const frame = stepped(4, 4, w - 8, h - 8, 24);
    paint(pen, frame, [fade(lacquer.light, 0.85), fade(lacquer.dark, 0.9)]);
    rim(pen, frame, 8);
    for (const row of [0, 1, 2, 3, 4, 5]) {
      // The first row hangs on the height, but rows lie a fixed 61 apart, so the last is 305
      // lower.
      const y = h * 0.14 + row * 61;
      for (let i = 0; i < row + 2; i++) {
        // Centres each row: row 0 has pegs 49 left and right of the middle, row 5 has seven from
        // -294 to 294, so the picture must be over 608 wide.
        const x = w / 2 + (i - (row + 1) / 2) * 98;
        paint(pen, disc(x, y + 3, 10), fade(ink, 0.5));
        paint(pen, disc(x, y, 10), [gold.light, gold.base, bronze.dark]);
      }
    }
  },
  "yvpanzhenxiu/img_yqzx_baozhu": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, "#9fe0ff", 0.9);
    paint(pen, disc(w / 2, h / 2, w / 2 - 5), ["#ffffff", "#9fe0ff", "#3a7fb0"]);
  },
  "resources/icon/tab/btn_qiankun*": (pen, w, h) => tabIcon(pen, w, h, "pearl"),
  "resources/icon/tab/btn_tianyuan*": (pen, w, h) => tabIcon(pen, w, h, "coreRune"),
} satisfies Drawings;
