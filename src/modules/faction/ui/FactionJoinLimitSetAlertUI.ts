/*
 * Lays out the dialog that sets the least fighting power needed to join, as a number field
 * followed by its unit.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { body } from "./parts";

/**
 * The field counts in units of 万, ten thousand: typing 50 reads as 500,000. Eight digits allow up
 * to 99,999,999 units, or 999,999,990,000, which is beyond 32 bits. The filter keeps out signs and
 * decimal points, but an empty field remains possible and has to be handled by the reader of
 * inputTxt.
 */
export class FactionJoinLimitSetAlertUI extends layout(BaseDialog, { width: 598, height: 340 }, [
  { ...dialogFrame, width: 598, height: 340 },
  { ...dialogTitle, text: "设定入盟条件", x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  { ...body, text: "设定入盟最低需要达到", x: 49, y: 96, width: 500, align: "center", fontSize: 24 },
  { type: "Image", skin: "common/img_shequ_shurukuang.png", x: 130, y: 144, width: 250, height: 60 },
  {
    type: "TextInput",
    var: "inputTxt",
    prompt: "输入战力",
    restrict: "0-9",
    maxChars: 8,
    x: 140,
    y: 144,
    width: 230,
    height: 60,
    align: "center",
    valign: "middle",
    fontSize: 26,
    color: "#ffffff",
  },
  { ...body, text: "万", x: 392, y: 158, width: 30, fontSize: 24 },
  { ...body, text: "战力", x: 424, y: 158, width: 60, fontSize: 24, color: "#ffd592" },
  { ...goldButton, var: "btn", label: "确定设置", x: 199, y: 230 },
  { ...dialogHint, text: "点击空白处退出", x: 99, y: 356, width: 400 },
]) {}
