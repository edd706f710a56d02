/*
 * Lays out the small guild box shown in the city scenes: rank, points and a link. The link is a
 * plain Text, which is why it is underlined and has its mouse input switched on.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const text = { type: "Text", fontSize: 20, color: "#ffffff", stroke: 2, strokeColor: "#0a1416" } as const;

export class ZDBossCityRankWidgetUI extends layout(BaseView, { width: 190, height: 104 }, [
  { type: "Image", skin: "common/img_common_heidi.png", sizeGrid: "10,10,10,10", width: 190, height: 104 },
  { ...text, text: "家族排名:", x: 10, y: 8 },
  { ...text, var: "txtRank", x: 104, y: 8, width: 80, color: "#ffd592" },
  { ...text, text: "家族积分:", x: 10, y: 38 },
  { ...text, var: "txtScore", x: 104, y: 38, width: 80, color: "#ffd592" },
  { ...text, var: "btnRank", text: "点击查看", x: 10, y: 70, underline: true, mouseEnabled: true, color: "#2be45c" },
]) {}
