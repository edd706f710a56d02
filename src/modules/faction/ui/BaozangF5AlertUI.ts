/*
 * Lays out a small confirmation dialog: a question, a checkbox to stop the reminder for this
 * login, and a cancel and a confirm button. The question has no text here and must be filled in
 * before it means anything.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Shared parts are spread first so that the values written after them win. The hint at y 346 sits
 * below the 330 high frame on purpose of its text, which speaks of the blank area outside.
 */
export class BaozangF5AlertUI extends layout(BaseDialog, { width: 598, height: 330 }, [
  { ...dialogFrame, width: 598, height: 330 },
  { ...dialogTitle, text: "温馨提示", x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  { type: "HTMLDivElement", var: "questionTxt", x: 49, y: 106, width: 500, height: 36, mouseEnabled: false },
  {
    type: "CheckBox",
    var: "flagBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 182,
    y: 164,
    width: 34,
    height: 34,
    label: "本次登录不再提醒",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  { ...jadeButton, var: "backBtn", label: "取消", x: 74, y: 222 },
  { ...goldButton, var: "sureBtn", label: "确定", x: 324, y: 222 },
  { ...dialogHint, text: "点击空白处退出", x: 99, y: 346, width: 400 },
]) {}
