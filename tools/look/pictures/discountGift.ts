/*
 * Draws the gift and discount pages: seals, banners, tabs and a ground. tab and banner take their
 * choices once and return a Draw, so many entries of the table only name a place and a thing, and
 * the painting waits until pen and size arrive. Later strokes cover earlier ones, which is why a
 * banner goes from scene to shade to light to thing.
 */
import { type Draw, type Drawings, functionOf, iconOf, lettered, named } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { say } from "../ui/lettering";
import { at, box, fade, glow, paint, rim } from "../ui/paint";
import { cinnabar, gold, ink } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";

const tab =
  (name: IconName): Draw =>
  (pen, w, h) =>
    tabIcon(pen, w, h, name);

const banner =
  (place: PlaceName, thing: IconName, across = 0.82): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h), fade(ink, 0.5));
    // across is the middle of the thing, as a part of the width. With w 600, h 200 and 0.82 the
    // light is at 492, and the icon, 160 wide, runs from 412 to 572.
    glow(pen, w * across, h / 2, h * 0.7, gold.base, 0.6);
    at(pen, w * across - h * 0.4, h * 0.1, () => icon(pen, h * 0.8, h * 0.8, thing));
  };

/** A seal with the tenths of the price that are left. */
const tenths: Draw = (pen, w, h, found) => {
  paint(pen, box(3, 3, w - 6, h - 6, 14), [cinnabar.light, cinnabar.base, cinnabar.dark]);
  rim(pen, box(3, 3, w - 6, h - 6, 14), 4);
  // The text found is written as it stands: a 3 in the file name gives 3折, three tenths of the
  // price.
  say(pen, "strong", `${found[1]}折`, w / 2, h / 2, { align: "center" });
};

export default {
  "assets/icon/ui/mall/*": tenths,
  "discountGift/bg_zhekoulibao": (pen, w, h) => {
    scene(pen, w, h, "nightMarket");
    const dark = pen.createLinearGradient(0, 0, 0, h);
    // The ink is thinnest at a quarter of the height, 0.1, so the market shows there, and it
    // thickens to 0.95 at the bottom.
    dark.addColorStop(0, fade(ink, 0.5));
    dark.addColorStop(0.25, fade(ink, 0.1));
    dark.addColorStop(0.5, fade(ink, 0.8));
    dark.addColorStop(1, fade(ink, 0.95));
    pen.fillStyle = dark;
    pen.fillRect(0, 0, w, h);
  },
  "discountGift/selected_thlb_xzk": (pen, w, h) => rim(pen, box(2, 2, w - 4, h - 4, 14), 6),
  /** The prize stands at the right. */
  "discountGift/banner_jinjiehaoli": banner("skyPalace", "feather", 0.2),
  "discountGift/img_dajiang": lettered("终极大奖"),
  "discountGift/img_quanbugoumai": iconOf("openChest"),
  "resources/icon/ad/ad_jinjiehaoli": named("gift", "进阶好礼"),
  "libao/banner_lb_meirlibao": banner("nightMarket", "gift"),
  "libao/img_lb_meirilibao": lettered("每日礼包"),
  "libao/img_lb_meizhoulibao": lettered("每周礼包"),
  "shangyehua/banner_daygift_5": banner("emberTomb", "calendar"),
  "shangyehua/banner_daygift_180": banner("skyPalace", "gift"),
  "left_top/btn_qiridenglu": functionOf("calendar"),
  "resources/icon/tab/btn_banyuehaoli*": tab("calendar"),
  "resources/icon/tab/btn_meizhouzhigou*": tab("shop"),
  "resources/icon/tab/btn_touzijihua*": tab("ingots"),
  "resources/icon/tab/btn_zhoumokuanghuan*": tab("lantern"),
  "resources/icon/tab/btn_guanyingyouli*": tab("eye"),
  "left_top/btn_chaozhilibao": functionOf("gift"),
  "resources/icon/tab/btn_richanglibao*": tab("gift"),
  "resources/icon/tab/btn_zhekoulibao*": tab("coin"),
  "resources/icon/tab/btn_jinjiehaoli*": tab("feather"),
} satisfies Drawings;
