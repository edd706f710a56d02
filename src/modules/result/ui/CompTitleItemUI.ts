import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CompTitleItemUI extends layout(BaseView, { width: 720, height: 52 }, [
  { type: "Image", skin: "common/img_common_zhuangshi.png", x: 60, y: 14, width: 600, height: 24 },
  {
    type: "Text",
    var: "lineTxt",
    width: 720,
    height: 52,
    align: "center",
    valign: "middle",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
]) {}
