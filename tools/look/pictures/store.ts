/*
 * Draws the pictures of several shops: the counter, the shop signs, price marks and tabs. Each
 * shop sign comes from one function that is given a name, a scene and three things; it shows the
 * things before the darkened scene and puts the name on a banner at the left. The remaining
 * entries are drawn straight in the table.
 */
import { type Drawings, functionOf, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { banner } from "../ui/lettering";
import { stamp } from "../ui/marks";
import { apart, at, box, edgeLight, fade, glow, type Pen, paint, rim, shape, stepped } from "../ui/paint";
import { bronze, cinnabar, gold, ink, lacquer, well } from "../ui/palette";
import { belt } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

/** The name of a shop over its street, and what it is known for. */
const sign = (name: string, place: PlaceName, things: readonly Parameters<typeof icon>[3][]) => (pen: Pen, w: number, h: number) => {
  const frame = stepped(2, 2, w - 4, h - 4, 14);
  apart(pen, () => {
    pen.clip(frame);
    scene(pen, w, h, place);
    paint(pen, frame, fade(ink, 0.35));
    glow(pen, w * 0.72, h * 0.5, h * 0.9, gold.base, 0.35);
    for (const [i, thing] of things.entries()) {
      // The first thing is the largest and is drawn first, so the others may overlap it.
      const size = h * (i === 0 ? 0.78 : 0.52);
      // Three places exist, so a list may hold three things at most. They count as centres, moved
      // right by 0.04 of the width: 0.70, 0.58 and 0.88. All things stand on one line at 0.9 of
      // the height.
      at(pen, w * [0.66, 0.54, 0.84][i]! - size / 2 + w * 0.04, h * 0.9 - size, () => icon(pen, size, size, thing));
    }
  });
  rim(pen, frame, 4);
  at(pen, w * 0.05, h * 0.14, () => banner(pen, w * 0.42, h * 0.42, name));
};

export default {
  "draw/floor_xunfang_guitai": (pen, w, h) => {
    // Starts at 14, under the top board that is 30 high, so no gap opens between them.
    paint(pen, box(0, 14, w, h - 14), [lacquer.light, lacquer.dark]);
    for (const side of [0, 1, 2, 3]) {
      // Fixed pixels: the panels start at 29, 188, 347 and 506, each 147 wide with 12 between
      // them, whatever the picture's width.
      const panel = stepped(23 + side * 159 + 6, 40, 147, h - 50, 8);
      paint(pen, panel, [well.light, well.dark]);
      rim(pen, panel, 2);
    }
    paint(pen, box(0, 0, w, 30), [bronze.light, bronze.base, bronze.dark]);
    edgeLight(pen, box(0, 0, w, 30), fade("#fff6d8", 0.5), 2, 4);
    belt(pen, 0, 16, w);
  },
  "store/banner_shangcheng_banner1": sign("摸金商行", "nightMarket", ["chest", "amethyst", "vase"]),
  "store/banner_shangcheng_xianfu": sign("仙府药铺", "bambooMonastery", ["gourd", "herb", "pill"]),
  "store/banner_shangcheng_xunbao": sign("寻宝兑换", "tomb", ["compass", "chest", "rune"]),
  "store/banner_shangcheng_xunfang": sign("寻访商店", "nightMarket", ["coin", "scroll", "chest"]),
  "store/banner_shangcheng_rongyu": sign("荣誉商店", "bronzeHall", ["trophy", "swords", "chest"]),
  "store/banner_shangcheng_gucheng": sign("古城商店", "undergroundLake", ["chest", "ding", "crystal"]),
  "resources/icon/tab/btn_rongyushangdian*": (pen, w, h) => tabIcon(pen, w, h, "trophy"),
  "resources/icon/tab/btn_guchengshangdian*": (pen, w, h) => tabIcon(pen, w, h, "shop"),
  "store/img_xunfang_shangchengbg": (pen, w, h) => {
    paint(pen, stepped(2, 2, w - 4, h - 4, 14), [well.light, well.dark]);
    rim(pen, stepped(2, 2, w - 4, h - 4, 14), 4);
  },
  "store/txt_shangcheng_yuanjia": lettered("原价", "silver"),
  "store/line_shangcheng_yuanjia": (pen, w, h) => paint(pen, box(0, 0, w, h), cinnabar.base),
  "store/icon_shangcheng_zhekou": (pen, w, h) => paint(pen, shape(`M0 0H${w}L0 ${h}Z`), [cinnabar.light, cinnabar.base]),
  "common/txt_common_ygm": (pen, w, h) => stamp(pen, w, h, "已售罄", cinnabar),
  "bottom/btn_shangcheng": functionOf("shop"),
  "resources/icon/tab/btn_shangcheng*": (pen, w, h) => tabIcon(pen, w, h, "shop"),
  "resources/icon/tab/btn_xianfushangdian*": (pen, w, h) => tabIcon(pen, w, h, "herb"),
} satisfies Drawings;
