import { filling, track } from "../ui/bars";
import { type Draw, type Drawings, functionOf, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { banner } from "../ui/lettering";
import { at, box, fade, glow, paint } from "../ui/paint";
import { gold, ink } from "../ui/palette";
import { halo } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

const PLACES: readonly PlaceName[] = ["tomb", "bronzeHall", "skyPalace"];
const WORDS = ["寻龙分金 十连必得利器", "巅峰秘藏 神兵出世", "至尊龙脉 定界之宝"];

const ground: Draw = (pen, w, h, found) => {
  scene(pen, w, h, PLACES[Number(found[1])] ?? "tomb");
  paint(pen, box(0, 0, w, h), [fade(ink, 0.75), fade(ink, 0.35), fade(ink, 0.45), fade(ink, 0.9)]);
  glow(pen, w / 2, h * 0.36, w * 0.6, gold.base, 0.3);
};

export default {
  "longmaixunbao/bg_lmxb_bg*": ground,
  "longmaixunbao/img_lmxb_guanggaoci*": (pen, w, h, found) =>
    at(pen, 0, h * 0.1, () => banner(pen, w, h * 0.8, WORDS[Number(found[1])] ?? "")),
  "treasure/pro_xingyun_bg": track,
  "treasure/pro_xingyun": (pen, w, h) => filling(pen, w, h, gold),
  "treasure/img_xunbao_guang": (pen, w, h) => halo(pen, w, h),
  "treasure/txt_xunbao_gongxi": lettered("喜得珍宝"),
  "left_top/btn_xunbao": functionOf("compass"),
  "resources/icon/tab/btn_xunbao*": (pen, w, h) => tabIcon(pen, w, h, "compass"),
} satisfies Drawings;
