/*
 * Draws the pages of several prize draws: three lucky grounds, the bubbles that prizes float in, a
 * frame and some icons. A bubble takes its colour from the grade in its picture name.
 */
import { type Drawings, functionOf, iconOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { luckyGroundOf } from "../ui/lotteries";
import { disc, fade, glow, paint, rim, stepped, trace } from "../ui/paint";

/** By the grades of what floats in them. */
const bubbles: Readonly<Record<string, string>> = {
  r: "#3fa8ff",
  sr: "#c46bff",
  ssr: "#ff9b37",
  sssr: "#f5424f",
  ur: "#ffd592",
  sp: "#2be45c",
};

export default {
  "rotary/bg_duobao": luckyGroundOf("nightMarket"),
  "rotary/bg_liaoyangyuan": luckyGroundOf("undergroundLake"),
  "rotary/bg_jiuzhou": luckyGroundOf("bronzeHall"),
  "rotary/img_jiuzhou_jiangchi": iconOf("ingots"),
  "liaoyangyuan/img_qipao_*": (pen, w, h, found) => {
    // A missing or unknown grade falls back to the blue of "r".
    const colour = bubbles[found[1] ?? ""] ?? "#3fa8ff";
    // Leaves room for the glow, which reaches 4 further: at width 100 the bubble ends at 44 and
    // the glow at 48.
    const r = w / 2 - 6;
    glow(pen, w / 2, h / 2, r + 4, colour, 0.6);
    // Both tones are see-through, so what lies behind still shows.
    paint(pen, disc(w / 2, h / 2, r), [fade("#ffffff", 0.35), fade(colour, 0.45)]);
    trace(pen, disc(w / 2, h / 2, r), fade("#ffffff", 0.8), 3);
    paint(pen, disc(w * 0.32, h * 0.26, w * 0.1, h * 0.06), fade("#ffffff", 0.7));
  },
  "left_top/btn_duobaozhuanpan": functionOf("crystal"),
  "pay_plate/frame_jzdb_zsk": (pen, w, h) => rim(pen, stepped(5, 5, w - 10, h - 10, 16), 7),
  "resources/icon/tab/btn_duobaozhuanpan*": (pen, w, h) => tabIcon(pen, w, h, "crystal"),
  "resources/icon/tab/btn_jiuzhou*": (pen, w, h) => tabIcon(pen, w, h, "ingots"),
} satisfies Drawings;
