/*
 * Lays out one equipment slot: framed icon, star count, name and red dot.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * Spread first, so that a text can override it: starTxt replaces the centred alignment with
 * "right".
 */
const text = { type: "Text", align: "center", bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * The name starts at y 106, below the frame that ends at 100.
 */
export class EquipSlotUI extends layout(BaseView, { width: 116, height: 142, mouseEnabled: true }, [
  { type: "Image", var: "frameImg", x: 8, width: 100, height: 100 },
  { type: "Image", var: "iconImg", x: 12, y: 4, width: 92, height: 92 },
  { ...text, var: "starTxt", y: 74, width: 104, fontSize: 20, align: "right", color: "#ffe45c" },
  { ...text, var: "nameTxt", y: 106, width: 116, fontSize: 20, color: "#ffffff" },
  { ...redDot, var: "dotImg", x: 92, y: -8 },
]) {}
