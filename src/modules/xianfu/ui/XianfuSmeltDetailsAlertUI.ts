/*
 * Lays out a 600 by 380 dialog for a passage of rich text, which goes into txt inside the
 * scrolling panel con.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { field } from "./dialogTexts";

/**
 * The panel lies 12 inside the field at left and right (44 - 32). The hint at y 400 stands 20
 * below the frame, outside the dialog's own height.
 */
export class XianfuSmeltDetailsAlertUI extends layout(BaseDialog, { width: 600, height: 380 }, [
  { ...dialogFrame, width: 600, height: 380 },
  { ...dialogTitle, text: "炼制详情", langCode: 1124001, x: 100, width: 400 },
  { ...dialogClose, x: 554, y: -12 },
  { ...field, x: 32, y: 96, width: 536, height: 250 },
  {
    type: "Panel",
    var: "con",
    x: 44,
    y: 116,
    width: 512,
    height: 209,
    vScrollBarSkin: "",
    child: [{ type: "HTMLDivElement", var: "txt", width: 512, height: 209, mouseThrough: true }],
  },
  { ...dialogHint, text: "点击空白处退出", langCode: 1124002, x: 100, y: 400, width: 400 },
]) {}
