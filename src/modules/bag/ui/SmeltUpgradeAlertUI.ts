/*
 * Lays out the dialog that tells of the furnace's new level: a heading, the level and up to four
 * rows of an attribute's name and its html value. The rows share two styles and take their heights
 * from ROWS, so a name and its value stay on one line.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Hidden until shown in code, and so is the value beside it: both must be made visible for a row
 * to appear. Rows three and four keep this default text unless they are given another.
 */
const name = { type: "Text", text: "生命", x: 186, fontSize: 28, color: "#b8bfc9", visible: false } as const;
const value = {
  type: "HTMLDivElement",
  x: 286,
  width: 300,
  height: 40,
  mouseEnabled: false,
  visible: false,
} as const;
/**
 * The steps are uneven, 90, 90 and then 46, so a row's place can't be reckoned from its index.
 */
const ROWS = [246, 336, 426, 472] as const;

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
  { ...name, var: "nameText1", langCode: 928002, y: ROWS[0] },
  { ...value, var: "valueText1", y: ROWS[0] },
  { ...name, var: "nameText2", text: "攻击", langCode: 928003, y: ROWS[1] },
  { ...value, var: "valueText2", y: ROWS[1] },
  { ...name, var: "nameText3", y: ROWS[2] },
  { ...value, var: "valueText3", y: ROWS[2] },
  { ...name, var: "nameText4", y: ROWS[3] },
  { ...value, var: "valueText4", y: ROWS[3] },
  { ...dialogHint, text: "点击空白处退出", langCode: 928004, x: 131, y: 574, width: 400 },
]) {}
