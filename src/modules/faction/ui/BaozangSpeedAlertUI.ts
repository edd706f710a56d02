/*
 * Lays out the dialog for using a speed-up card: the opening time left, one item cell with a line
 * of text below it, and the button that uses it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { body, ground, strong } from "./parts";

/**
 * The label ends at 150 + 170 = 320 and the time starts at 322, so the two read as one line.
 * "00:00" is what shows until a real time is set. cardTxt at y 272 still lies on the ground, which
 * ends at 316.
 */
export class BaozangSpeedAlertUI extends layout(BaseDialog, { width: 560, height: 440 }, [
  { ...dialogFrame, width: 560, height: 440 },
  { ...dialogTitle, text: "选择加速卡", x: 80, width: 400 },
  { ...dialogClose, x: 514, y: -12 },
  { ...body, text: "剩余开启时间:", x: 150, y: 94, width: 170, fontSize: 24 },
  { ...strong, var: "txt", text: "00:00", x: 322, y: 94, width: 120, color: "#2be45c" },
  { ...ground, x: 40, y: 140, width: 480, height: 176 },
  { type: BaseItem, var: "card", x: 230, y: 156 },
  { ...body, var: "cardTxt", x: 40, y: 272, width: 480, align: "center" },
  { ...goldButton, var: "btn", label: "使用", x: 180, y: 334 },
  { ...dialogHint, text: "点击空白处退出", x: 80, y: 456, width: 400 },
]) {}
