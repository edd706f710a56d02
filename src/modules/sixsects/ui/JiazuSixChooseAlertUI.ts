/*
 * Lays out the dialog in which a guild leader picks the sect that members are hoped to choose. It
 * holds no logic: a subclass fills the empty list box and wires the two buttons.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { outlined, plain, rowGround } from "./parts";

/**
 * Shared parts are spread first so that the keys after them win. The closing hint at y 652 lies
 * below the frame, which ends at 632.
 */
export class JiazuSixChooseAlertUI extends layout(BaseDialog, { width: 670, height: 632 }, [
  { ...dialogFrame, width: 670, height: 632 },
  { ...dialogTitle, text: "帮会六势选择", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  {
    ...outlined,
    var: "headTxt",
    text: "请选择帮会六势",
    y: 92,
    width: 670,
    align: "center",
    fontSize: 26,
    color: "#ffd592",
  },
  { ...rowGround, x: 40, y: 132, width: 590, height: 280 },
  { type: "Box", var: "listBox", x: 59, y: 142, width: 552, height: 260 },
  {
    ...plain,
    var: "remarkTxt",
    text: "帮会六势代表会长希望帮会成员选择的六势",
    y: 432,
    width: 670,
    align: "center",
  },
  { ...jadeButton, var: "btnCancel", label: "取消", x: 110, y: 494 },
  { ...goldButton, var: "btnOk", label: "确认", x: 360, y: 494 },
  { ...dialogHint, text: "点击空白处退出", x: 135, y: 652, width: 400 },
]) {}
