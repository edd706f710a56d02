import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { TurningLight } from "../../widgets/TurningLight";

/** The band of a success, as high as what stands in it. */
export class GrowthResultUI extends layout(BaseDialog, { width: 720, height: 470 }, [
  { type: TurningLight, x: 360, y: 150 },
  {
    type: "Image",
    var: "groundImg",
    skin: "common/img_common_huode01.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 470,
    mouseEnabled: true,
  },
  { type: "Image", var: "headImg", x: 200, y: 105, width: 320, height: 80 },
  { type: "Box", var: "riseBox", y: 212, width: 720, height: 110 },
  { type: "Text", var: "gainTxt", width: 720, align: "center", fontSize: 26, bold: true, color: "#ffd592" },
  {
    type: "Box",
    var: "skillBox",
    x: 90,
    width: 540,
    height: 140,
    child: [
      {
        type: "Image",
        skin: "common/img_common_tongyonghd.png",
        sizeGrid: "24,24,24,24",
        width: 540,
        height: 140,
      },
      {
        type: "Image",
        skin: "common/frame_common_skill.png",
        x: 16,
        y: 16,
        width: 108,
        height: 108,
        child: [{ type: "Image", var: "skillImg", x: 6, y: 6, width: 96, height: 96 }],
      },
      { type: "Text", var: "skillTxt", x: 144, y: 18, fontSize: 28, bold: true, color: "#ffffff" },
      { type: "HTMLDivElement", var: "skillDesc", x: 144, y: 60, width: 376, height: 70, mouseEnabled: false },
    ],
  },
  { type: "Box", var: "awardBox", width: 720, height: 134 },
  { ...dialogHint, x: 160, width: 400, fontSize: 22 },
]) {}
