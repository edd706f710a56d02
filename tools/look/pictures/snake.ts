/*
 * Draws the pictures for a contest over a crystal mine: one framed scene used for both large
 * pictures, the parts of a round dial, and icons and tabs. The table at the end ties each picture
 * name to a drawing, and the dial's plate, ring and dot are separate pictures with circles sized
 * from their own width.
 */
import { type Drawings, functionOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { banner } from "../ui/lettering";
import { apart, at, box, disc, fade, glow, type Pen, paint, rim, stepped, trace } from "../ui/paint";
import { bronze, gold, ink, jade, lacquer } from "../ui/palette";
import { scene } from "../ui/scenery";

/** A deep place with a heap of crystals, and what it is called. */
function mine(pen: Pen, w: number, h: number): void {
  const frame = stepped(4, 4, w - 8, h - 8, 16);
  apart(pen, () => {
    pen.clip(frame);
    scene(pen, w, h, "undergroundLake");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.1), fade(ink, 0.6)]);
    // The smaller limit wins: at 400 by 200 the crystal is 112 wide, not 200. It reaches down to
    // 0.70 of the height at most, which keeps it clear of the banner that starts at 0.76.
    const size = Math.min(w * 0.5, h * 0.56);
    glow(pen, w / 2, h * 0.42, size * 0.8, jade.light, 0.5);
    at(pen, (w - size) / 2, h * 0.42 - size / 2, () => icon(pen, size, size, "crystal"));
    at(pen, w * 0.2, h * 0.76, () => banner(pen, w * 0.6, h * 0.2, "龙晶之争"));
  });
  // Drawn after the clipped part, so that the scene can't cover the rim.
  rim(pen, frame, 6);
}

export default {
  "left_top/btn_shekuang": functionOf("crystal"),
  "resources/icon/tab/btn_shekuang*": (pen, w, h) => tabIcon(pen, w, h, "crystal"),
  "resources/icon/tab/btn_skshangdian*": (pen, w, h) => tabIcon(pen, w, h, "shop"),
  "resources/icon/designation/80000": (pen, w, h) => banner(pen, w, h, "龙晶之主"),
  "shekuangzhengduo/img_shekuang_datu": mine,
  "shekuangzhengduo/banner_shekuang": mine,
  "shekuangzhengduo/img_shekuang_longjing": (pen, w, h) => at(pen, (w - h) / 2, 0, () => icon(pen, h, h, "crystal")),
  "shekuangzhengduo/img_shekuang_zhufu": functionOf("crystal"),
  "shekuangzhengduo/btn_sk_wanjia": functionOf("swords"),
  "shekuangzhengduo/btn_sk_shouling": functionOf("snake"),
  "shekuangzhengduo/btn_sk_zidong": functionOf("gear"),
  "shekuangzhengduo/btn_sk_zhufu": functionOf("crystal"),
  "shekuangzhengduo/btn_sk_mubiao": functionOf("gift"),
  "shekuangzhengduo/btn_sk_zhanbao": functionOf("scroll"),
  "shekuangzhengduo/btn_sk_paihang": functionOf("trophy"),
  "shekuangzhengduo/img_shekuang_pan": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w * 0.48), [lacquer.light, lacquer.dark]);
    // Slightly inside the plate's edge, at 0.46 against 0.48 of the width.
    rim(pen, disc(w / 2, h / 2, w * 0.46), 8);
  },
  "shekuangzhengduo/img_shekuang_guang": (pen, w, h) => trace(pen, disc(w / 2, h / 2, w * 0.46), gold.light, 9),
  "shekuangzhengduo/img_shekuang_dian": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.light, 0.9);
    paint(pen, disc(w / 2, h / 2, w * 0.2), [gold.light, bronze.base]);
  },
} satisfies Drawings;
