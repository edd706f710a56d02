/*
 * Draws the daily page, its tabs and the signs of its modes. Many entries only name an icon, so a
 * sign changes by changing its name here; the others paint at the size they are given.
 */
import { type Drawings, functionOf } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { seal } from "../ui/marks";
import { box, fade, paint } from "../ui/paint";
import { ink, jade } from "../ui/palette";

/**
 * The talisman stands for fumo in both icon folders, so change the two entries together if they
 * are to stay alike.
 */
export default {
  "common/bg_common_richang": (pen, w, h) => {
    altar(pen, w, h, "bronzeHall", "#8fd8ff");
    // Painted after the altar, at 0.45, so the altar stays visible underneath.
    paint(pen, box(0, 0, w, h), fade(ink, 0.45));
  },
  "resources/icon/tab/btn_richang*": (pen, w, h) => tabIcon(pen, w, h, "calendar"),
  "resources/icon/richang/wanfa/icon/saodang": functionOf("wheel"),
  "resources/icon/richang/wanfa/icon/jubao": functionOf("ingots"),
  "resources/icon/richang/wanfa/icon/ningyuan": functionOf("spirit"),
  "resources/icon/richang/wanfa/icon/xuepo": functionOf("ghostFire"),
  "resources/icon/richang/wanfa/icon/ziyuan": functionOf("chest"),
  "resources/icon/richang/wanfa/icon/fumo": functionOf("talisman"),
  "resources/icon/richang/wanfa/icon/xianfu": functionOf("house"),
  /** Modes that are always there, and those that count their tries. */
  "exercise/img_leixing_0": (pen, w, h) => seal(pen, w, h, "常", jade),
  "exercise/img_leixing_1": (pen, w, h) => seal(pen, w, h, "日"),
  "resources/icon/getexp/chuangguan": functionOf("gate"),
  "resources/icon/getexp/yangcheng": functionOf("mount"),
  "resources/icon/getexp/qianghua": functionOf("anvil"),
  "resources/icon/getexp/fumo": functionOf("talisman"),
} satisfies Drawings;
