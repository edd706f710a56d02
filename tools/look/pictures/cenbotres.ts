/*
 * Gives two buttons and their tabs the same calendar, so that button and tab match, and paints one
 * red badge with a caption for the main prize.
 */
import { type Drawings, functionOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { honour } from "../ui/marks";
import { cinnabar } from "../ui/palette";

export default {
  "left_top/btn_qirixunbao": functionOf("calendar"),
  "left_top/btn_banyuexunbao": functionOf("calendar"),
  "resources/icon/tab/btn_qirixunbao*": (pen, w, h) => tabIcon(pen, w, h, "calendar"),
  "resources/icon/tab/btn_banyuexunbao*": (pen, w, h) => tabIcon(pen, w, h, "calendar"),
  "shangyehua/img_syh_dajiang": (pen, w, h) => honour(pen, w, h, "大奖", cinnabar),
} satisfies Drawings;
