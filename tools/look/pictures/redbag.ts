/*
 * Draws red packets closed, open and as name plates, each in a red and a yellow kind, with the
 * banner, ground and heads that go with them. The three helpers take one flag and return the
 * drawing, so both kinds share their shape and differ only in colour.
 */
import { type Draw, type Drawings, functionOf, iconOf, lettered } from "../ui/drawing";
import { head, someone } from "../ui/figures";
import { icon } from "../ui/icons";
import { at, box, fade, glow, paint, rim } from "../ui/paint";
import { cinnabar, gold, ink } from "../ui/palette";
import { scene } from "../ui/scenery";

/** A packet with its flap and seal; yellow ones are gilded. */
const packet =
  (isRed: boolean): Draw =>
  (pen, w, h) => {
    const m = isRed ? cinnabar : gold;
    // The yellow packet has fixed tones of its own; `m` is read for the red one alone.
    paint(pen, box(4, 4, w - 8, h - 8, 14), isRed ? [m.light, m.base, m.dark] : ["#e8a640", "#b8641e", "#7a2a14"]);
    pen.beginPath();
    pen.moveTo(4, h * 0.1);
    // The control point lies at 0.62 of the height, but the curve itself only reaches 0.36 in the
    // middle, well above the coin that starts at 0.58.
    pen.quadraticCurveTo(w / 2, h * 0.62, w - 4, h * 0.1);
    pen.lineTo(w - 4, 4);
    pen.lineTo(4, 4);
    pen.fillStyle = fade(isRed ? "#ff9c78" : "#fff3b4", 0.28);
    pen.fill();
    // The rim comes after the flap, so the flap's outer edge runs beneath it.
    rim(pen, box(4, 4, w - 8, h - 8, 14), 5);
    at(pen, w / 2 - w * 0.16, h * 0.58, () => icon(pen, w * 0.32, w * 0.32, "coin"));
  };

/** The inside of an open packet: plain, for much stands on it. */
const inside =
  (isRed: boolean): Draw =>
  (pen, w, h) => {
    const colours = isRed ? ["#b8352a", "#8c2320", "#5c1418"] : ["#a8622a", "#84401e", "#54200f"];
    paint(pen, box(6, 6, w - 12, h - 12, 22), colours);
    // Both kinds get the same golden light near the top.
    glow(pen, w / 2, h * 0.24, w * 0.5, gold.base, 0.35);
    rim(pen, box(6, 6, w - 12, h - 12, 22), 8);
  };

const plate =
  (isRed: boolean): Draw =>
  (pen, w, h) => {
    paint(pen, box(2, 2, w - 4, h - 4, 8), isRed ? ["#d84a38", "#8c2320"] : ["#c8842c", "#7a3a18"]);
    rim(pen, box(2, 2, w - 4, h - 4, 8), 4);
  };

export default {
  "hongbao/img_lt_hongbaohong": packet(true),
  "hongbao/img_lt_hongbaohuang": packet(false),
  "hongbao/img_lt_kaiqihong": inside(true),
  "hongbao/img_lt_kaiqihuang": inside(false),
  "hongbao/img_lt_mingzihong": plate(true),
  "hongbao/img_lt_mingzihuang": plate(false),
  "hongbao/img_lt_yilingwan": lettered("已领完"),
  "hongbao/img_lt_shouqizj": lettered("手气最佳"),
  "hongbao/img_lt_meiyou": iconOf("redPacket"),
  "shangyehua/img_zhaohui_wan": iconOf("openChest"),
  "hongbao/btn_touzi": functionOf("coin"),
  "hongbao/banner_hongbao": (pen, w, h) => {
    scene(pen, w, h, "nightMarket");
    paint(pen, box(0, 0, w, h), fade(ink, 0.6));
    // At 0.8 of the height and 0.1 from the top, the packet keeps equal space above and below.
    at(pen, w * 0.78, h * 0.1, () => icon(pen, h * 0.8, h * 0.8, "redPacket"));
  },
  "hongbao/bg_hongbaoyu": (pen, w, h) => {
    scene(pen, w, h, "skyPalace");
    // Tinted with two of the reds that `inside` uses.
    paint(pen, box(0, 0, w, h), [fade("#5c1418", 0.6), fade("#8c2320", 0.35), fade(ink, 0.8)]);
  },
  "resources/ui/head/hongbao_nan": (pen, w, h) => head(pen, w, h, someone("red packet man")),
  "resources/ui/head/hongbao_nv": (pen, w, h) => head(pen, w, h, someone("red packet woman")),
} satisfies Drawings;
