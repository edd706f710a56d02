/*
 * Lays out the dialog for choosing a count: the number on top, a slider between minus and plus
 * buttons, then the cost and the confirming button. The title and the cost's colour are left open,
 * as `ResBackAlert` sets them.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Shared by both buttons, which add their name, skin and `x`.
 */
const step = { type: "Button", stateNum: 1, y: 188, width: 64, height: 64 } as const;

/**
 * The track runs from 160 to 484, between the minus button's end at 134 and the plus button at
 * 506. `barImg` starts at 180, the same as `FIRST_X` in `ResBackAlert`.
 */
export class ResBackAlertUI extends layout(BaseDialog, { width: 640, height: 470 }, [
  { ...dialogFrame, width: 640, height: 470 },
  { ...dialogTitle, x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  {
    type: "Text",
    var: "desTxt",
    y: 118,
    width: 640,
    align: "center",
    fontSize: 38,
    bold: true,
    color: "#ffd592",
  },
  { ...step, var: "minBtn", skin: "marriageToken/btn_jian.png", x: 70 },
  {
    type: "Image",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "8,8,8,8",
    x: 160,
    y: 208,
    width: 324,
    height: 24,
  },
  {
    type: "Image",
    var: "barImg",
    skin: "common/btn_common_huakuai.png",
    x: 180,
    y: 220,
    width: 46,
    height: 46,
    mouseEnabled: true,
  },
  { ...step, var: "addBtn", skin: "marriageToken/btn_jia.png", x: 506 },
  { type: "Image", var: "coinImg", x: 250, y: 284, width: 44, height: 44 },
  { type: "Text", var: "numTxt", x: 302, y: 290, width: 200, fontSize: 28, bold: true },
  { ...goldButton, var: "btn", label: "找回", x: 220, y: 350 },
  { ...dialogHint, text: "点击空白处退出", x: 120, y: 492, width: 400 },
]) {}
