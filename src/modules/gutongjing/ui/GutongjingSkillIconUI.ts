import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { middle } from "./parts";

export class GutongjingSkillIconUI extends layout(BaseView, { width: 117, height: 117 }, [
  { type: "Image", skin: "common/frame_common_jineng.png", x: 4, y: 0, width: 108, height: 108 },
  { type: "Image", var: "iconImg", x: 10, y: 6, width: 96, height: 96 },
  {
    type: "Image",
    var: "maskImg",
    skin: "common/img_common_zhezhao.png",
    x: 10,
    y: 6,
    width: 96,
    height: 96,
    alpha: 0.6,
  },
  {
    ...middle,
    var: "txtName",
    x: -12,
    y: 88,
    width: 140,
    fontSize: 20,
    stroke: 3,
    strokeColor: "#1c1310",
    color: "#ffffff",
  },
  { ...middle, var: "skillSec", y: 36, width: 117, fontSize: 30, bold: true, color: "#ffffff", visible: false },
  { ...redDot, var: "dotImg" },
]) {}
