/*
 * Draws the pages of the draw: grounds, the card back, privilege badges, signs and tabs. Small
 * makers such as badgeOf and tab take a material or an icon and return the function that paints,
 * so a new entry can be a single line. Those functions get pen, width and height each time and
 * keep nothing between calls. Within a picture the order of strokes matters, as later paint covers
 * earlier paint.
 */
import { type Drawings, functionOf, iconOf, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import type { IconName } from "../ui/icons";
import { luckyGround, luckyGroundOf } from "../ui/lotteries";
import { at, box, disc, fade, glow, type Pen, paint, rim, star, stepped, trace } from "../ui/paint";
import { bronze, cinnabar, gold, ink, lacquer, type Material, violet } from "../ui/palette";

const tab = (name: IconName) => (pen: Pen, w: number, h: number) => tabIcon(pen, w, h, name);

/** A privilege: a star on an enamel of its own colour. */
const badgeOf = (m: Material) => (pen: Pen, w: number, h: number) => {
  // r leaves 4 at the edge. With w 64 the gold disc has radius 28 and the enamel 22, so a gold
  // ring of 6 stays around it.
  const [x, y, r] = [w / 2, h / 2, w / 2 - 4];
  paint(pen, disc(x, y, r), [gold.light, gold.base, gold.dark]);
  paint(pen, disc(x, y, r - 6), [m.light, m.base, m.dark]);
  trace(pen, disc(x, y, r - 6), m.line, 2);
  // At w 64 the points reach 16.8 from the middle, well inside the enamel.
  paint(pen, star(x, y, r * 0.6, r * 0.28, 5), [gold.light, gold.base]);
};

export default {
  "draw/bg_xunfang_xunfang": luckyGroundOf("nightMarket"),
  "draw/bg_xunfang_shikong02": luckyGroundOf("spiritTomb"),
  "draw/bg_xunfang_xianding": luckyGroundOf("skyPalace"),
  "draw/bg_xunfang_mibao": luckyGroundOf("undergroundLake"),
  "draw/bg_xunfang_bg": (pen, w, h) => {
    luckyGround(pen, w, h, "nightMarket");
    paint(pen, box(0, 0, w, h), fade(ink, 0.5));
    // y is the upper edge of a band 6 high: 0 is the top, and h - 6 ends exactly at the bottom.
    // The bands follow the ink, so it does not dim them.
    for (const y of [0, h - 6]) paint(pen, box(0, y, w, 6), [bronze.light, bronze.dark]);
  },
  "draw/txt_xunfang_jieguo": lettered("寻访所得"),
  // Stars around a moon, in a frame: the back of every card.
  "draw/img_xunfang_kabei": (pen, w, h) => {
    const card = stepped(2, 2, w - 4, h - 4, 10);
    paint(pen, card, [lacquer.light, lacquer.base, lacquer.dark]);
    rim(pen, card, 5);
    trace(pen, stepped(14, 14, w - 28, h - 28, 8), fade(gold.base, 0.6), 1.5);
    glow(pen, w / 2, h / 2, w * 0.42, gold.base, 0.5);
    trace(pen, disc(w / 2, h / 2, w * 0.26), gold.light, 3);
    paint(pen, star(w / 2, h / 2, w * 0.2, w * 0.08, 8), [gold.light, gold.base]);
    // at moves the origin, so the small star is drawn around 0, 0; both stand 0.32h from the
    // middle of the card.
    for (const y of [0.18, 0.82]) at(pen, w / 2, h * y, () => paint(pen, star(0, 0, 9, 3, 4), gold.light));
  },
  "draw/img_xunfang_baoxiang": iconOf("chest"),
  "draw/btn_xunfang_gailv": functionOf("scroll"),
  "draw/btn_xunfang_paihang": functionOf("trophy"),
  "draw/btn_xunfang_shangdian": functionOf("coin"),
  "draw/btn_xunfang_haoli": functionOf("gift"),
  "draw/btn_xunfang_zengli": functionOf("gift"),
  "draw/btn_xunfang_xianding": functionOf("crystal"),
  "draw/btn_xunfang_tequan": functionOf("medal"),
  "draw/icon_xunfang_zixiao": badgeOf(violet),
  "draw/icon_xunfang_chixia": badgeOf(cinnabar),
  "draw/icon_xunfang_liujin": badgeOf(bronze),
  "left_top/btn_xunfang": functionOf("fan"),
  "resources/icon/tab/btn_xunfang*": tab("scroll"),
  "resources/icon/tab/btn_xunfangshangdian*": tab("coin"),
  "resources/icon/tab/btn_shikong*": tab("spirit"),
  "resources/icon/tab/btn_xianding*": tab("crystal"),
  "resources/icon/tab/btn_mibao*": tab("chest"),
  "resources/icon/tab/btn_jifen*": tab("medal"),
  "resources/icon/tab/btn_feiqiu*": tab("skull"),
  "resources/icon/tab/btn_ouqi*": tab("crystal"),
  "resources/icon/tab/btn_baozang*": tab("chest"),
  "resources/icon/tab/btn_tonglinglibao*": tab("gift"),
  "resources/icon/tab/btn_kuizeng*": tab("redPacket"),
  "resources/icon/tab/btn_tonglingleichong*": tab("ingots"),
} satisfies Drawings;
