/*
 * Lays out the window that presents a single find: a light and a heading, the enlarged item with
 * its name, and a button to confirm.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Parts are centred by hand on the width of 720: the light is 600 wide and starts at (720 - 600) /
 * 2 = 60.
 */
export class TreasureGetAlertUI extends layout(BaseDialog, { width: 720, height: 640 }, [
  { type: "Image", var: "lightImg", skin: "treasure/img_xunbao_guang.png", x: 60, width: 600, height: 600 },
  { type: "Image", skin: "treasure/txt_xunbao_gongxi.png", x: 160, y: 60, width: 400, height: 90 },
  { type: BaseItem, var: "item", x: 285, y: 220, scaleX: 1.5, scaleY: 1.5 },
  {
    type: "Text",
    var: "itemNameTxt",
    y: 396,
    width: 720,
    align: "center",
    fontSize: 32,
    bold: true,
    stroke: 4,
    strokeColor: "#0a1416",
  },
  { ...goldButton, var: "okBtn", x: 260, y: 480 },
  { ...dialogHint, text: "点击空白处退出", x: 160, y: 580, width: 400 },
]) {}
