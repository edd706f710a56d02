/*
 * Draws the relic pages: a library ground, arrows, relic icons, sheets with their frame, and an
 * animated whirl. Most entries hand the pen straight to a shared helper, while the relic icons go
 * through one maker that differs by icon and light. The whirl takes a time t besides the size, and
 * framesTo turns it into a picture for each of its frames.
 */
import { arrow } from "../ui/buttons";
import { type Draw, type Drawings, framesTo } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { stamp } from "../ui/marks";
import { at, box, disc, fade, glow, type Pen, paint, shape, stepped, trace, turned } from "../ui/paint";
import { gold, ink, jade } from "../ui/palette";
import { paper, plaque } from "../ui/panels";
import { scene } from "../ui/scenery";

/** An old thing that floats in front of an open scroll. */
const relic =
  (name: IconName, light: string): Draw =>
  (pen, w, h) => {
    // From back to front: a coloured light, the sheet, a pale glow, the icon. The pale glow has to
    // come after the sheet, or the paper would cover it.
    glow(pen, w / 2, h / 2, w / 2, light, 0.75);
    at(pen, w * 0.1, h * 0.24, () => paper(pen, w * 0.8, h * 0.56));
    glow(pen, w / 2, h * 0.5, w * 0.34, "#fff6d0", 0.9);
    at(pen, w * 0.19, h * 0.17, () => icon(pen, w * 0.62, h * 0.62, name));
  };

function whirl(pen: Pen, w: number, h: number, t: number): void {
  const [x, y] = [w / 2, h / 2];
  glow(pen, x, y, w * 0.5, gold.light, 0.35);
  // The arms stand 60 degrees apart and turn by 60 * t, so at t = 1 each lies where its neighbour
  // lay at t = 0. A sixth of a turn is therefore enough for a loop without a jump.
  for (let i = 0; i < 6; i++) {
    const arm = shape(`M${x} ${y}Q${x + w * 0.2} ${y - w * 0.3} ${x + w * 0.46} ${y - w * 0.12}`);
    trace(pen, turned(arm, 60 * i + 60 * t, x, y), fade(gold.light, 0.55), 5);
  }
  paint(pen, disc(x, y, w * 0.1), fade("#ffffff", 0.7));
}

export default {
  "shenqi/bg_shenqi": (pen, w, h) => {
    scene(pen, w, h, "scrollLibrary");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.55), fade(ink, 0.25), fade(ink, 0.55), fade(ink, 0.9)]);
  },
  "shenqi/img_shenqi_mingzi": (pen, w, h) => plaque(pen, w, h),
  "shenqi/img_shenqi_guang": (pen, w, h) => glow(pen, w / 2, h / 2, w / 2, "#ffe9b8", 0.7),
  "shenqi/img_shenqi_yifangru": (pen, w, h) => stamp(pen, w, h, "已放入", jade),
  "shenqi/btn_shenqi_zuo": (pen, w, h) => arrow(pen, w, h, 180),
  "shenqi/btn_shenqi_you": (pen, w, h) => arrow(pen, w, h),
  "resources/icon/shenqi/1": relic("scroll", "#8affc0"),
  "resources/icon/shenqi/2": relic("turtleShell", "#7fd0ff"),
  "resources/icon/shenqi/3": relic("map", "#ffc75a"),
  "resources/icon/shenqi/4": relic("manual", "#d8a8ff"),
  "resources/icon/shenqi/5": relic("medal", "#7fe3b0"),
  "resources/icon/shenqi/7": relic("lantern", "#ff9a5a"),
  "resources/icon/shenqi/8": relic("compass", "#6ab8ff"),
  "resources/icon/tab/btn_shenqi*": (pen, w, h) => tabIcon(pen, w, h, "scroll"),
  // A new record lies on a sheet, under a frame.
  "lanyuan/img_vq_juance1": (pen, w, h) => paper(pen, w, h),
  "lanyuan/img_vq_juance3": (pen, w, h) => {
    const frame = stepped(10, 10, w - 20, h - 20, 12);
    // Both strokes follow one path: 14 wide, then 8 on top, which leaves 3 of the line colour on
    // either side. The inset of 10 keeps the wider stroke, 7 to each side, within the picture.
    trace(pen, frame, gold.line, 14);
    trace(pen, frame, [gold.light, gold.base, gold.dark], 8);
  },
  "whirlpool/*": framesTo(12, whirl),
} satisfies Drawings;
