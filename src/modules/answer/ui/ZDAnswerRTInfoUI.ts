/*
 * Lays out the small information box: three captions, their values and a rules button.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The height of 26 is also the step between the rows at 4, 30 and 56. Values run from 94 to 174,
 * exactly where the button begins, so a wider value would run under it.
 */
const text = { type: "Text", height: 26, valign: "middle", fontSize: 18, color: "#ffffff" } as const;

export class ZDAnswerRTInfoUI extends layout(BaseView, { width: 217, height: 86 }, [
  { type: "Image", skin: "common/mask_common_xingxing.png", width: 217, height: 86, sizeGrid: "8,8,8,8" },
  { ...text, text: "活动时间:", x: 8, y: 4, width: 84 },
  { ...text, var: "txtEndTime", x: 94, y: 4, width: 80 },
  { ...text, text: "挂机时间:", x: 8, y: 30, width: 84 },
  { ...text, var: "txtPartyTime", x: 94, y: 30, width: 80, color: "#ffd592" },
  { ...text, text: "答题数量:", x: 8, y: 56, width: 84 },
  { ...text, var: "txtAnswerNum", x: 94, y: 56, width: 80 },
  {
    type: "Image",
    var: "btnRule",
    skin: "common/btn_common_wenhao.png",
    x: 174,
    y: 24,
    width: 38,
    height: 38,
    mouseEnabled: true,
  },
]) {}
