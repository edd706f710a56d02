import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

export class CommonResultDlgUI extends layout(BaseDialog, { width: 720, height: 1280 }, [
  {
    type: "Image",
    var: "imgBg",
    skin: "common/bg_jiesuan_dikuang.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 667,
  },
  { type: "Box", var: "animNode", mouseEnabled: false },
  { type: "VBox", var: "goLayout", width: 720, align: "center" },
  { type: "Box", var: "goRoot", width: 720, height: 1280, mouseThrough: true },
  { type: "Text", var: "txtTitle", font: "font_title", fontSize: 56, centerX: 0 },
]) {}
