/*
 * Builds one ranking entry: a pedestal with a box for a model, a title image, a name and a status
 * line.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * As wide as the view, so centred text stays in the middle. activityText and overText share y 200
 * and should take turns.
 */
const line = {
  type: "Text",
  width: 182,
  align: "center",
  fontSize: 18,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

export class RankEntryUI extends layout(BaseView, { width: 182, height: 222, mouseEnabled: true }, [
  { type: "Image", var: "modeBaselImg", skin: "right_top/img_zjm_cb_dizuo.png", x: 16, y: 34, width: 150, height: 130 },
  { type: "Box", var: "modelBox" },
  { type: "Image", var: "rankName", x: 21, y: 144, width: 140, height: 34 },
  { ...line, var: "oneName", y: 178, color: "#ffd592" },
  { ...line, var: "activityText", y: 200, color: "#2be45c" },
  { ...line, var: "overText", text: "已结束", y: 200, color: "#b8bfc9", visible: false },
]) {}
