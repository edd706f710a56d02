/*
 * Draws the turning wheel of the draw, with its pointer, ground, button and tabs, mostly by
 * handing the size to shared helpers. The wheel is asked for with 12 here.
 */
import type { Drawings } from "../ui/drawing";
import { functionOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { fortuneWheel, luckyGroundOf } from "../ui/lotteries";
import { body, shape } from "../ui/paint";
import { gold } from "../ui/palette";

/**
 * The pointer's tip is at y 6 and its foot at 0.24h, while its head keeps the fixed heights 40 and
 * 44.
 */
export default {
  "draw_turn/bg_zhuanpan": luckyGroundOf("bronzeHall"),
  "draw_turn/img_zhuanpan_pan": (pen, w, h) => fortuneWheel(pen, w, h, 12),
  // It turns around its middle, so only its upper half is there.
  "draw_turn/img_zhuanpan_zhizhen": (pen, w, h) =>
    body(pen, shape(`M${w / 2} 6L${w * 0.82} 44L${w * 0.6} 40L${w * 0.6} ${h * 0.24}H${w * 0.4}L${w * 0.4} 40L${w * 0.18} 44Z`), gold, 4),
  "left_top/btn_duobao": functionOf("wheel"),
  "resources/icon/tab/btn_duobao*": (pen, w, h) => tabIcon(pen, w, h, "wheel"),
  "resources/icon/tab/btn_lingchongzhuanpan*": (pen, w, h) => tabIcon(pen, w, h, "claw"),
} satisfies Drawings;
