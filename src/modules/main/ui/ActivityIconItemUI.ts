import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const small = { fontSize: 18, bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

export class ActivityIconItemUI extends layout(BaseView, { width: 84, height: 78 }, [
  { type: "Image", var: "icon", x: 6, width: 72, height: 72 },
  { type: "Text", var: "nameTxt", x: -10, y: 54, width: 104, align: "center", color: "#ffffff", ...small },
  { type: "Image", var: "dotImg", skin: "common/icon_common_hongdian.png", x: 58, y: -4, visible: false },
  { type: "Text", var: "txtTime", x: -3, y: 74, width: 90, align: "center", color: "#00ff00", ...small },
]) {}
