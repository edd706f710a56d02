/*
 * Draws the pictures of treasure hunts: backgrounds and slogans by type, a luck bar, an orb in its
 * hollow, and tabs. The type comes from the star in the picture name and leads to a pair in the
 * hunts table, of which backgrounds use the place and slogans the words. A type without an entry,
 * such as 6, gets the tomb and no words.
 */
import { filling, track } from "../ui/bars";
import { type Drawings, functionOf, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { banner } from "../ui/lettering";
import { luckyGround } from "../ui/lotteries";
import { at, disc, glow, paint, rim } from "../ui/paint";
import { gold, jade, well } from "../ui/palette";
import { halo } from "../ui/panels";
import type { PlaceName } from "../ui/scenery";

/** By the types of the hunts. */
const hunts: Readonly<Record<string, readonly [place: PlaceName, words: string]>> = {
  0: ["tomb", "寻龙分金 十连必得利器"],
  1: ["bronzeHall", "巅峰秘藏 神兵出世"],
  2: ["skyPalace", "至尊龙脉 定界之宝"],
  3: ["spiritTomb", "符纹通灵 一符镇万邪"],
  4: ["bronzeHall", "法宝护身 百鬼避退"],
  5: ["skyPalace", "仙玉祈福 心诚则灵"],
  7: ["skyPalace", "四灵聚首 唤醒血脉"],
};

export default {
  "longmaixunbao/bg_lmxb_bg*": (pen, w, h, found) => luckyGround(pen, w, h, hunts[found[1] ?? ""]?.[0] ?? "tomb"),
  "longmaixunbao/img_lmxb_guanggaoci*": (pen, w, h, found) =>
    at(pen, 0, h * 0.1, () => banner(pen, w, h * 0.8, hunts[found[1] ?? ""]?.[1] ?? "")),
  "treasure/pro_xingyun_bg": track,
  "treasure/pro_xingyun": (pen, w, h) => filling(pen, w, h, gold),
  "treasure/img_xunbao_guang": (pen, w, h) => halo(pen, w, h),
  "treasure/txt_xunbao_gongxi": lettered("喜得珍宝"),
  "treasure/img_xunbao_qiu_di": (pen, w, h) => {
    const r = w / 2 - 4;
    // Colours run from dark to light, opposite to the orb below.
    paint(pen, disc(w / 2, h / 2, r), [well.dark, well.light]);
    rim(pen, disc(w / 2, h / 2, r), 6);
  },
  "treasure/img_xunbao_qiu": (pen, w, h) => {
    // The radius is 6 less than the hollow's for the same width, 40 against 46 at 100, so the orb
    // fits inside.
    const orb = disc(w / 2, h / 2, w / 2 - 10);
    paint(pen, orb, [jade.light, jade.base, jade.dark]);
    // Off the centre, up and to the left, so that the highlight makes the disc look round.
    glow(pen, w * 0.38, h * 0.32, w * 0.3, "#ffffff", 0.5);
  },
  "resources/icon/richang/wanfa/icon/xunbao": functionOf("compass"),
  "resources/icon/tab/btn_fabao*": (pen, w, h) => tabIcon(pen, w, h, "talisman"),
  "resources/icon/tab/btn_siling*": (pen, w, h) => tabIcon(pen, w, h, "phoenixFeather"),
  "resources/icon/tab/btn_liudao*": (pen, w, h) => tabIcon(pen, w, h, "soulArmour"),
  "resources/icon/tab/btn_duihuan*": (pen, w, h) => tabIcon(pen, w, h, "coin"),
  "resources/icon/tab/btn_mubiao*": (pen, w, h) => tabIcon(pen, w, h, "trophy"),
  "left_top/btn_xunbao": functionOf("compass"),
  "resources/icon/tab/btn_xunbao*": (pen, w, h) => tabIcon(pen, w, h, "compass"),
} satisfies Drawings;
