import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const name = { type: "Text", x: 206, fontSize: 28, color: "#b8bfc9" } as const;
const value = { type: "HTMLDivElement", x: 286, width: 330, height: 40, mouseEnabled: false } as const;

export class SmeltUpgradeAlertUI extends layout(BaseDialog, { width: 662, height: 380 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { type: "Image", skin: "bag/txt_bb_gxsj.png", x: 201, y: 12, width: 260, height: 60 },
  {
    type: "Text",
    var: "gradeText",
    y: 118,
    width: 662,
    align: "center",
    fontSize: 36,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#2a1608",
  },
  { ...name, var: "nameText1", text: "生命", y: 206 },
  { ...value, var: "valueText1", y: 206 },
  { ...name, var: "nameText2", text: "攻击", y: 266 },
  { ...value, var: "valueText2", y: 266 },
  { ...dialogHint, text: "点击空白处退出", x: 131, y: 400, width: 400 },
]) {}
