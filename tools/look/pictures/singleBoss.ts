/*
 * Draws the row and portrait frames of a boss list and two tab icons. Each frame is one stepped
 * path, filled first and outlined last, so that the glow between them doesn't dull the edge.
 */
import type { Drawings } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { fade, glow, paint, rim, stepped, trace } from "../ui/paint";
import { bronze, cinnabar, ink, lacquer } from "../ui/palette";

export default {
  "singleboss/frame_boss_row": (pen, w, h) => {
    const frame = stepped(2, 2, w - 4, h - 4, 10);
    paint(pen, frame, [lacquer.base, lacquer.dark]);
    // The centre is 74 pixels from the left whatever the width, so the light stays at the head of
    // a longer row.
    glow(pen, 74, h * 0.42, 150, cinnabar.base, 0.34);
    trace(pen, frame, fade(bronze.base, 0.8), 2);
  },
  "singleboss/frame_boss_head": (pen, w, h) => {
    const frame = stepped(4, 4, w - 8, h - 8, 10);
    paint(pen, frame, [cinnabar.dark, ink]);
    glow(pen, w / 2, h * 0.46, w * 0.5, cinnabar.base, 0.55);
    rim(pen, frame, 5);
  },
  "resources/icon/tab/btn_yewaishouling*": (pen, w, h) => tabIcon(pen, w, h, "swords"),
  "resources/icon/tab/btn_juqingzongzi*": (pen, w, h) => tabIcon(pen, w, h, "zombie"),
} satisfies Drawings;
