/*
 * Draws the mail pages: a dimmed altar, two letters, and the signs and tabs that lead there. One
 * letter is a shared icon; the other is built by openLetter, whose coordinates run from about 0 to
 * 100 and are fitted to the picture by square.
 */
import { type Drawings, functionOf, iconOf } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { mark, solid } from "../ui/icons/kit";
import { box, fade, type Pen, paint, square } from "../ui/paint";
import { cinnabar, ink, parchment } from "../ui/palette";
import { strip } from "../ui/panels";

/** The sheet looks out of its envelope. */
function openLetter(pen: Pen): void {
  solid(pen, parchment, "M12 44L50 14L88 44V86H12Z", 4);
  solid(pen, parchment, box(22, 22, 56, 50, 2), 3);
  mark(pen, "#8d6136", "M32 34H68M32 44H68M32 54H56", 3);
  solid(pen, cinnabar, box(60, 48, 10, 10, 2), 2);
  // The front of the envelope goes on last because it must hide the lower end of the sheet, which
  // reaches down to y 72.
  solid(pen, parchment, "M12 46L50 70L88 46V88H12Z", 4);
  mark(pen, "#a9854f", "M12 88L40 64M88 88L60 64", 2);
}

export default {
  "email/bg_youjian": (pen, w, h) => {
    altar(pen, w, h, "scrollLibrary", "#ffcf8a");
    paint(pen, box(0, 0, w, h), fade(ink, 0.5));
  },
  "email/icon_youjian_weidu": iconOf("letter"),
  "email/icon_youjian_yidu": (pen, w, h) => square(pen, w, h, openLetter),
  "email/img_youjian_biaoti": (pen, w, h) => strip(pen, w, h),
  "bottom/btn_youjian": functionOf("letter"),
  "zhujiemian/btn_zjm_youjian": functionOf("letter"),
  "resources/icon/tab/btn_youjian*": (pen, w, h) => tabIcon(pen, w, h, "letter"),
  "resources/icon/tab/btn_gonggao*": (pen, w, h) => tabIcon(pen, w, h, "horn"),
  "resources/icon/tab/btn_fankui*": (pen, w, h) => tabIcon(pen, w, h, "chat"),
} satisfies Drawings;
