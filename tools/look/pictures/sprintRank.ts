/*
 * Draws the pictures of ranking contests: lettered entry signs, banners with slogans, backgrounds
 * and tabs. The star in a banner's name yields the number of a ranked line, which supplies the
 * word for its text or chooses the sign and the scene behind it. Wide backgrounds start with the
 * scene and lay the shade over it, so that words stay readable; icons come on top.
 */
import { rankedLines } from "../../../src/modules/sprint_rank/types";
import { type Drawings, functionOf, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { banner } from "../ui/lettering";
import { stamp } from "../ui/marks";
import { box, fade, glow, mix, type Pen, paint } from "../ui/paint";
import { dusk, gold, ink, lacquer } from "../ui/palette";
import { scene } from "../ui/scenery";

const tab =
  (name: IconName): Drawings[string] =>
  (pen, w, h) =>
    tabIcon(pen, w, h, name);

const SIGNS: readonly IconName[] = [
  "friends", "mount", "sword", "wing", "eye", "tattoo", "spirit", "beast", "robe",
];
const GROUNDS = ["skyPalace", "gorge", "snowPass", "desertRuins", "undergroundLake"] as const;

/** Darkens a picture from left to right, so that words can be read on it. */
function shade(pen: Pen, w: number, h: number, alphas: readonly number[]): void {
  const dark = pen.createLinearGradient(0, 0, w, 0);
  for (const [i, alpha] of alphas.entries()) {
    // Spreads the stops evenly: three alphas land at 0, 0.5 and 1, four at 0, 1/3, 2/3 and 1. At
    // least two are needed, since a single one would divide 0 by 0 and addColorStop rejects NaN.
    dark.addColorStop(i / (alphas.length - 1), fade(mix(ink, lacquer.dark, 0.4), alpha));
  }
  pen.fillStyle = dark;
  pen.fillRect(0, 0, w, h);
}

export default {
  "right_top/icon_zjm_hbcb": lettered("伙伴榜"),
  "right_top/icon_zjm_zjcb": lettered("座驾榜"),
  "right_top/icon_zjm_swcb": lettered("神武榜"),
  "right_top/icon_zjm_bscb": lettered("背饰榜"),
  "right_top/icon_zjm_tycb": lettered("天眼榜"),
  "right_top/icon_zjm_wscb": lettered("纹身榜"),
  "right_top/icon_zjm_tlcb": lettered("通灵榜"),
  "right_top/icon_zjm_cwcb": lettered("宠物榜"),
  "right_top/icon_zjm_szcb": lettered("时装榜"),
  "kaifuchongbang/img_shangyehua_guanggaoci0*": (pen, w, h, found) =>
    banner(pen, w, h, `${rankedLines[Number(found[1])]?.part ?? ""}争锋`),
  "resources/icon/getexp/shangcheng": functionOf("shop"),
  "resources/icon/getexp/libao": functionOf("gift"),
  "resources/icon/getexp/chongzhi": functionOf("ingots"),
  "hexuanpaihang/img_hxph_banner0*": (pen, w, h, found) =>
    banner(pen, w, h, `${rankedLines[Number(found[1])]?.part ?? ""}冲榜`),
  "hexuanpaihang/img_hxth_guanggaoci0*": (pen, w, h, found) =>
    banner(pen, w, h, `${rankedLines[Number(found[1])]?.part ?? ""}特惠`),
  /** Words stand on its left. */
  "hexuanpaihang/banner_hxph_banner0*": (pen, w, h, found) => {
    // Five scenes go round: 1 gives gorge, 5 skyPalace and 7 snowPass.
    scene(pen, w, h, GROUNDS[Number(found[1]) % GROUNDS.length] ?? "skyPalace");
    shade(pen, w, h, [0.85, 0.45, 0.1]);
    pen.save();
    // The sign is 1.08 heights wide, which leaves 0.12 of the height free at the right edge; it
    // sticks out by 0.04 above and below.
    pen.translate(w - h * 1.2, -h * 0.04);
    // Unlike the scene, the sign is taken with 1 subtracted: 1 is friends, 9 robe, and 10 falls
    // back to the trophy.
    icon(pen, h * 1.08, h * 1.08, SIGNS[Number(found[1]) - 1] ?? "trophy");
    pen.restore();
  },
  "hexuanpaihang/bg_qianggou": (pen, w, h) => {
    scene(pen, w, h, "nightMarket");
    shade(pen, w, h, [0.7, 0.35, 0.35]);
    pen.save();
    pen.translate(w * 0.56, h * 0.2);
    icon(pen, h * 0.76, h * 0.76, "openChest");
    pen.restore();
  },
  "common/img_shelf_mask": (pen, w, h) => paint(pen, box(0, 0, w, h, 8), fade(ink, 0.62)),
  "resources/icon/tab/btn_chongjie*": tab("ladder"),
  "resources/icon/tab/btn_chongjielibao*": tab("openChest"),
  "resources/icon/tab/btn_kaifutouzi*": tab("ingots"),
  "resources/icon/tab/btn_qianggou*": tab("gift"),
  "resources/icon/tab/btn_jifenbang*": tab("trophy"),
  "left_top/btn_kaifu": functionOf("trophy"),
  "resources/icon/tab/btn_kaifubang*": tab("trophy"),
  "resources/icon/tab/btn_huobanbang*": tab("friends"),
  "resources/icon/tab/btn_zuojiabang*": tab("mount"),
  "resources/icon/tab/btn_shenwubang*": tab("sword"),
  "resources/icon/tab/btn_beishibang*": tab("wing"),
  "resources/icon/tab/btn_tianyanbang*": tab("eye"),
  "resources/icon/tab/btn_wenshenbang*": tab("tattoo"),
  "resources/icon/tab/btn_tonglingbang*": tab("spirit"),
  "common/img_common_yijieshu": (pen, w, h) => stamp(pen, w, h, "已结束", dusk),
  /** The prize stands on its left, what the places bring on its right. */
  "sprint_rank/bg_chongbang": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    // Drawn before the shade, which is thin on this side, 0.15 to 0.3, so the light still shows.
    glow(pen, w * 0.26, h * 0.62, h * 0.62, gold.base, 0.45);
    shade(pen, w, h, [0.15, 0.3, 0.86, 0.9]);
  },
} satisfies Drawings;
