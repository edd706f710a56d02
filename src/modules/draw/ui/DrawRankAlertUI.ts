/*
 * Lays out the ranking dialog, in which two tabs, for the best and the worst luck, stand over a
 * single list area.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The list area is as wide as a JzRankItemUI row, 560, and leaves 40 on each side.
 */
export class DrawRankAlertUI extends layout(BaseDialog, { width: 640, height: 860 }, [
  { ...dialogFrame, width: 640, height: 860 },
  { ...dialogTitle, text: "寻访排行", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { ...pageTab, var: "bestBtn", label: "欧气榜", x: 40, y: 92 },
  { ...pageTab, var: "worstBtn", label: "非酋榜", x: 206, y: 92 },
  { type: "Box", var: "listBox", x: 40, y: 160, width: 560, height: 660 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 880, width: 400 },
]) {}
