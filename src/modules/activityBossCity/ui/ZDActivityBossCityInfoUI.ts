/*
 * Lays out the small bar with the current bonus, the current wave, and the best waves of the day
 * and the week.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const text = { type: "Text", fontSize: 20, color: "#e8e2d2", stroke: 2, strokeColor: "#0a1416" } as const;
const value = { ...text, bold: true, color: "#2be45e" } as const;

/**
 * mouseThrough is there so that the bar doesn't hold back clicks meant for what lies beneath. Each
 * value starts 92 right of its caption.
 */
export class ZDActivityBossCityInfoUI extends layout(BaseView, { width: 440, height: 76, mouseThrough: true }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 440, height: 76 },
  { ...text, text: "伤害加成:", x: 20, y: 12 },
  { ...value, var: "txtRatio", x: 112, y: 12 },
  { ...text, text: "当前波数:", x: 250, y: 12 },
  { ...value, var: "txtCurretWave", x: 342, y: 12 },
  { ...text, text: "今日最高:", x: 20, y: 42 },
  { ...value, var: "txtTodayWave", x: 112, y: 42 },
  { ...text, text: "本周最高:", x: 250, y: 42 },
  { ...value, var: "txtHistoreyLevel", x: 342, y: 42 },
]) {}
