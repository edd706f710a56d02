/*
 * Lays out a small dialog in which the player types a phrase and confirms it with one button. The
 * layout has no behaviour: the code that uses it reads `inputTxt` and listens to `btn`.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The field sits inside its picture, 20 narrower on either side: 60 + 20 = 80 and 540 - 40 = 500.
 * Move both together.
 */
export class SetInputWordAlertUI extends layout(BaseDialog, { width: 661, height: 333 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "设定入盟条件", langCode: 899001, x: 130, width: 400 },
  { ...dialogClose, x: 615, y: -12 },
  { type: "Image", skin: "common/img_shequ_shurukuang.png", x: 60, y: 116, width: 540, height: 72 },
  {
    type: "TextInput",
    var: "inputTxt",
    prompt: "输入标志语",
    x: 80,
    y: 116,
    width: 500,
    height: 72,
    align: "center",
    valign: "middle",
    fontSize: 28,
    color: "#ffffff",
  },
  { ...goldButton, var: "btn", label: "确定设置", langCode: 899002, x: 230, y: 222 },
  { ...dialogHint, langCode: 899003, text: "点击空白处退出", x: 130, bottom: -44, width: 400 },
]) {}
