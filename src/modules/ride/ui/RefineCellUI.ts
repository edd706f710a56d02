import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/** One way to refine a skin: its material, how far it has come, and what can be added now. */
export class RefineCellUI extends layout(BaseView, { width: 104, height: 140 }, [
  { type: "Image", var: "btnRefine", skin: "ride/img_cuilian_di.png", x: 6, width: 92, height: 92, mouseEnabled: true },
  { type: "Image", var: "iconRefine", x: 18, y: 12, width: 68, height: 68 },
  { type: "Image", var: "iconRefineUnActive", skin: "ride/img_cuilian_suo.png", x: 6, width: 92, height: 92 },
  { type: "Image", var: "iconRefineSelect", skin: "ride/img_cuilian_jia.png", x: 64, y: 58, width: 34, height: 34 },
  { ...redDot, var: "redDotImg", x: 78, y: -4 },
  {
    type: "Text",
    var: "txtRefine",
    y: 92,
    width: 104,
    align: "center",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#14100c",
  },
  {
    type: "Text",
    var: "txtRefineAdd",
    y: 116,
    width: 104,
    align: "center",
    fontSize: 20,
    bold: true,
    color: "#2be45c",
    stroke: 3,
    strokeColor: "#14100c",
  },
]) {}
