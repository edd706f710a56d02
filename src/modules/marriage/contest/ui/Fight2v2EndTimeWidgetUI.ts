/*
 * Lays out a small square with the time left above and the player's own damage below. It takes no
 * mouse input, so it does not catch clicks during a fight. Both numbers share one style; the time
 * overrides its colour.
 */
import { layout } from "../../../../engine/layout/layout";
import { BaseView } from "../../../core/BaseView";

const text = { type: "Text", width: 130, align: "center", fontSize: 20, color: "#b8bfc9" } as const;
const value = { ...text, fontSize: 26, bold: true, color: "#ffffff", stroke: 3, strokeColor: "#1c1310" } as const;

export class Fight2v2EndTimeWidgetUI extends layout(BaseView, { width: 130, height: 130, mouseEnabled: false }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 130, height: 130 },
  { ...text, text: "剩余时间", y: 10 },
  { ...value, var: "endTime_TXT", y: 34, color: "#ffd592" },
  { ...text, text: "我的伤害", y: 68 },
  { ...value, var: "HURT_TXT", y: 92 },
]) {}
