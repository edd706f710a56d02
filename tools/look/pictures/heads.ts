/*
 * Paints heads, the frames around them and speech bubbles. The star in a name supplies either a
 * word for the figure's path or a number for a frame or bubble, so one entry covers a whole
 * series.
 */
import { type Drawings, lettered } from "../ui/drawing";
import { figure } from "../ui/figures/named";
import { tabIcon } from "../ui/growthLine";
import { edgeLight, fade, glow, type Pen, paint, shape, trace } from "../ui/paint";
import { azure, cinnabar, gold, jade } from "../ui/palette";
import { headFrame } from "../ui/slots";

/** What somebody says, in a frame of his own. */
function speech(pen: Pen, w: number, h: number, grade: number): void {
  // Grades 1 to 3 pick jade, azure and cinnabar. Any other number, and also NaN from a name
  // without one, finds nothing and gives gold.
  const m = [jade, azure, cinnabar][grade - 1] ?? gold;
  // The bubble ends 32 above the foot, and its tail reaches down to 12 above it. For h = 100 the
  // body stops at 68 and the tip lies at 88.
  const path = shape(`M14 28Q14 16 26 16H${w - 26}Q${w - 14} 16 ${w - 14} 28V${h - 44}Q${w - 14} ${h - 32} ${w - 26} ${h - 32}H48L28 ${h - 12}V${h - 32}H26Q14 ${h - 32} 14 ${h - 44}Z`);
  glow(pen, w / 2, h / 2, w * 0.5, m.base, 0.4);
  paint(pen, path, [m.base, m.dark]);
  edgeLight(pen, path, fade(m.light, 0.8), 2, 4);
  trace(pen, path, [gold.light, gold.dark], 4);
  // Two strokes stand for writing, the second 18 shorter like a last line. Their heights are
  // fixed, so a picture much lower than 100 would push them out of the bubble.
  for (const y of [40, 58]) trace(pen, shape(`M32 ${y}H${w - (y === 40 ? 32 : 50)}`), fade("#ffffff", 0.6), 5);
}

export default {
  "resources/icon/head/1": (pen, w, h) => figure(pen, w, h, "head/man-explorer-young"),
  "resources/icon/head/2": (pen, w, h) => figure(pen, w, h, "head/woman-explorer-young"),
  "resources/icon/showinfo/head_*_1": (pen, w, h, found) => figure(pen, w, h, `head/man-${found[1]}-grown`),
  "resources/icon/showinfo/head_*_2": (pen, w, h, found) => figure(pen, w, h, `head/woman-${found[1]}-grown`),
  "resources/icon/showinfo/head_frame_*": (pen, w, h, found) => headFrame(pen, w, h, Number(found[1]) + 2),
  // Around who fights on the player's side.
  "resources/icon/showinfo/60001": (pen, w, h) => headFrame(pen, w, h),
  "resources/icon/showinfo/head_talk_*": (pen, w, h, found) => speech(pen, w, h, Number(found[1])),
  "common/img_common_touxiang": lettered("获得头像"),
  "common/img_common_touxiangkuang": lettered("获得框饰"),
  "resources/icon/tab/btn_touxiang*": (pen, w, h) => tabIcon(pen, w, h, "mask"),
} satisfies Drawings;
