/*
 * Lays out the small button with icon, tip and clock that ActivityPrePanel fills.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Wider than the view, yet centred on it: -3 + 90 / 2 = 42, half of 84.
 */
const text = {
  type: "Text",
  x: -3,
  width: 90,
  align: "center",
  fontSize: 17,
  bold: true,
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

export class ActivityPreViewUI extends layout(BaseView, { width: 84, height: 104, mouseEnabled: true }, [
  { type: "Image", var: "iconImg", x: 8, width: 68, height: 68 },
  { ...text, var: "tipTxt", y: 62 },
  { ...text, var: "timeTxt", y: 83, color: "#ffffff" },
]) {}
