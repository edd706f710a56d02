/*
 * Lays out the strip for a trial's result: the boss picture, a frame reaching six pixels beyond it
 * on each side, and the damage with its record label. Keys written after the text spread override
 * it.
 */
import { layout } from "../../../../engine/layout/layout";
import { BaseView } from "../../../core/BaseView";

const text = { type: "Text", x: 290, fontSize: 24, color: "#b8bfc9" } as const;

export class CompMarriageTraitResultUI extends layout(BaseView, { width: 720, height: 150 }, [
  { type: "Image", var: "bossImg", x: 160, y: 22, width: 104, height: 104 },
  { type: "Image", skin: "common/icon_common_headquality.png", x: 154, y: 16, width: 116, height: 116 },
  { ...text, text: "削减首领生命", y: 34 },
  { ...text, var: "damageTxt", y: 68, fontSize: 40, bold: true, color: "#ffd592" },
  { ...text, var: "recordTxt", text: "新纪录", x: 480, y: 74, fontSize: 30, bold: true, color: "#ff9c78" },
]) {}
