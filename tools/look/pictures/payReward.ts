/*
 * Paints a fortune wheel, its highlight and its pointer as separate pictures, along with the chest
 * and the signs that lead to it.
 */
import { arrow } from "../ui/buttons";
import { type Drawings, functionOf, iconOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { fortuneWheel } from "../ui/lotteries";
import { at, disc, glow, trace } from "../ui/paint";
import { gold, } from "../ui/palette";

export default {
  "payReward/bg_caishen_pan": (pen, w, h) => {
    fortuneWheel(pen, w, h, 8);
    // Centred across the wheel but raised: the icon spans from 130 above the middle to 10 below
    // it, at a fixed size of 140.
    at(pen, w / 2 - 70, h / 2 - 130, () => icon(pen, 140, 140, "ingots"));
  },
  "payReward/img_caishen_gaoguang": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.light, 0.9);
    trace(pen, disc(w / 2, h / 2, w * 0.38), gold.light, 6);
  },
  "payReward/img_caishen_zhizhen": (pen, w, h) => arrow(pen, w, h, -90),
  "payReward/icon_caishen_baoxiang": iconOf("chest"),
  "left_top/btn_caishen": functionOf("ingots"),
  "resources/icon/tab/btn_caishen*": (pen, w, h) => tabIcon(pen, w, h, "ingots"),
} satisfies Drawings;
