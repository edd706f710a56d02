import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const name = { type: "Text", x: 186, fontSize: 28, color: "#b8bfc9" } as const;
const value = { type: "HTMLDivElement", x: 286, width: 300, height: 40, mouseEnabled: false } as const;

export class SmeltUpgradeAlertUI extends layout(BaseDialog, { width: 662, height: 557 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { type: "Image", skin: "bag/txt_bb_gxsj.png", x: 201, y: 12, width: 260, height: 60 },
  {
    type: "Text",
    var: "gradeText",
    langCode: 928001,
    y: 130,
    width: 662,
    align: "center",
    fontSize: 36,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#2a1608",
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 55,
    y: 210,
    width: 552,
    height: 300,
  },
  { ...name, text: "战力", y: 256 },
  { ...value, var: "powerText", y: 256 },
  { ...name, text: "生命", langCode: 928002, y: 340 },
  { ...value, var: "lifeText", y: 340 },
  { ...name, text: "攻击", langCode: 928003, y: 424 },
  { ...value, var: "attackText", y: 424 },
  { ...dialogHint, text: "点击空白处退出", langCode: 928004, x: 131, y: 574, width: 400 },
]) {}
