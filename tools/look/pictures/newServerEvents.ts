/*
 * Paints banners, dice, path gems and tab signs for a group of events. Small builders (tab,
 * banner, gem) fix the subject first and return a painter, while die gets its number from the key
 * that was asked for. Banners lay a scene first, then a dark veil, then the sign, and that order
 * keeps the sign bright.
 */
import { type Drawings, functionOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { box, disc, fade, mix, type Pen, paint, rim } from "../ui/paint";
import { bronze, cinnabar, dusk, gold, ink, lacquer, type Material } from "../ui/palette";
import { poster } from "../ui/poster";
import { type PlaceName, scene } from "../ui/scenery";

const tab =
  (name: IconName): Drawings[string] =>
  (pen, w, h) =>
    tabIcon(pen, w, h, name);

/** A place with its sign on the right; words stand on its left. */
const banner =
  (place: PlaceName, sign: IconName): Drawings[string] =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    // The veil runs from 0.85 opaque on the left to 0.1 on the right, which gives words a dark
    // ground and leaves the scene clear around the sign.
    const dark = pen.createLinearGradient(0, 0, w, 0);
    dark.addColorStop(0, fade(mix(ink, lacquer.dark, 0.4), 0.85));
    dark.addColorStop(1, fade(mix(ink, lacquer.dark, 0.4), 0.1));
    pen.fillStyle = dark;
    pen.fillRect(0, 0, w, h);
    // Height sets the sign's size until h passes 0.625w; from there the cap of 0.6w holds, so a
    // tall banner keeps room on the left.
    const side = Math.min(h * 0.96, w * 0.6);
    pen.save();
    // Leaves 0.15 of the side free at the right edge and centres the sign vertically. With w 400
    // and h 100 the side is 96 and the sign starts at x 289.6.
    pen.translate(w - side * 1.15, (h - side) / 2);
    icon(pen, side, side, sign);
    pen.restore();
  };

/** Where the eyes of a die lie, in thirds of its side. */
const EYES: Readonly<Record<number, readonly (readonly [x: number, y: number])[]>> = {
  1: [[0, 0]],
  2: [
    [-1, -1],
    [1, 1],
  ],
  3: [
    [-1, -1],
    [0, 0],
    [1, 1],
  ],
  4: [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ],
  5: [
    [-1, -1],
    [1, -1],
    [0, 0],
    [-1, 1],
    [1, 1],
  ],
  6: [
    [-1, -1],
    [1, -1],
    [-1, 0],
    [1, 0],
    [-1, 1],
    [1, 1],
  ],
};

/**
 * Offsets from EYES are multiplied by 0.22 of the width and height, so on a face 100 wide the
 * columns lie at 28, 50 and 72.
 */
function die(pen: Pen, w: number, h: number, eyes: number): void {
  const face = box(w * 0.08, h * 0.08, w * 0.84, h * 0.84, w * 0.16);
  paint(pen, face, ["#fff8e6", "#ead9b4"]);
  rim(pen, face, 5, bronze);
  // A number without an entry in EYES gives an empty list, which leaves a blank face instead of an
  // error.
  for (const [x, y] of EYES[eyes] ?? []) {
    // A single eye is drawn larger, 0.13w against 0.08w, since it stands alone in the middle.
    const at = disc(w / 2 + x * w * 0.22, h / 2 + y * h * 0.22, eyes === 1 ? w * 0.13 : w * 0.08);
    paint(pen, at, eyes === 1 || eyes === 4 ? cinnabar.base : ink);
  }
}

/** Marks a step of a way. */
const gem =
  (stuff: Material): Drawings[string] =>
  (pen, w, h) => {
    const stone = disc(w / 2, h / 2, w * 0.42);
    paint(pen, stone, [stuff.light, stuff.base, stuff.dark]);
    rim(pen, stone, w * 0.14, bronze);
  };

/**
 * For the dice, found[1] carries the number as text, so it is converted before it is used to look
 * up the eyes.
 */
export default {
  "kuanghuan/dice_*": (pen, w, h, found) => die(pen, w, h, Number(found[1])),
  "kuanghuan/bg_kuanghuan": banner("nightMarket", "drum"),
  "the_carnival/banner_kuanghai": banner("nightMarket", "lantern"),
  "merge_server/bg_tiaozhan": banner("desertRuins", "banner"),
  "merge_server/banner_tiaozhan": banner("desertRuins", "banner"),
  "store/banner_hefuhuodong_1": poster("bronzeHall", "ingots"),
  "store/banner_hefuhuodong_3": poster("grottoTomb", "gift"),
  "store/banner_hefuhuodong_4": poster("nightMarket", "coin"),
  "longmaixunbao/icon_lmxb_jindu": gem(dusk),
  "longmaixunbao/icon_lmxb_jindu2": gem(gold),
  "merge_server/banner_zhuanpan": banner("nightMarket", "wheel"),
  "merge_server/bg_hefuxunbao": (pen, w, h) => {
    scene(pen, w, h, "undergroundLake");
    // An even veil, unlike the sloping one of banner, because no side is kept clear for a sign
    // here.
    paint(pen, box(0, 0, w, h), fade(mix(ink, lacquer.dark, 0.4), 0.5));
  },
  "merge_server/img_jiahao": (pen, w, h) => {
    paint(pen, box(2, 2, w - 4, h - 4, 10), fade(ink, 0.6));
    rim(pen, box(2, 2, w - 4, h - 4, 10), 4, bronze);
    // The two bars swap their proportions and share one centre: 0.44 + 0.06 and 0.24 + 0.26 both
    // give 0.5, so the plus stays in the middle at any size.
    paint(pen, box(w * 0.44, h * 0.24, w * 0.12, h * 0.52, 4), bronze.light);
    paint(pen, box(w * 0.24, h * 0.44, w * 0.52, h * 0.12, 4), bronze.light);
  },
  "left_top/btn_yaoqing": functionOf("invitation"),
  "resources/icon/tab/btn_qingyuanlibao*": tab("heart"),
  "left_top/btn_hefu": functionOf("guildFlag"),
  "resources/icon/tab/btn_hefutiaozhan*": tab("guildFlag"),
  "resources/icon/tab/btn_hefuxunbao*": tab("key"),
  "resources/icon/tab/btn_hefuzhuanpan*": tab("wheel"),
  "resources/icon/tab/btn_hefulibao*": tab("gift"),
  "resources/icon/tab/btn_hefutouzi*": tab("ingots"),
  "left_top/btn_kuanghuan": functionOf("drum"),
  "left_top/btn_jianianhua": functionOf("lantern"),
  "resources/icon/tab/btn_kaifutehui*": tab("redPacket"),
  "resources/icon/tab/btn_jianianlibao*": tab("gift"),
  "resources/icon/tab/btn_jianianrenwu*": tab("scroll"),
  "resources/icon/tab/btn_jianianwuxia*": tab("chest"),
  "resources/icon/tab/btn_jiananfanli*": tab("ingots"),
  "resources/icon/tab/btn_jianianbang*": tab("trophy"),
  "resources/icon/tab/btn_kuanghai*": tab("lantern"),
} satisfies Drawings;
