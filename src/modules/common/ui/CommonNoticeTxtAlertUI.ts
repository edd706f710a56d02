/*
 * Lays out a notice dialog with a scrolling text area above an OK and a "go" button.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { dialogClose, dialogHint, dialogTitle, goldButton, jadeButton } from "./dialogParts";

/**
 * The text sits inside `htmlPanel` without a height of its own, while the panel stays 220 tall,
 * clear of the buttons at y 372. `goBtn` is fixed at x 293, but the entry for `okBtn` sets no x.
 */
export class CommonNoticeTxtAlertUI extends layout(BaseDialog, { width: 572, height: 506 }, [
  {
    type: "Image",
    skin: "common/floor_tanchuang_chenghaobiandong.png",
    sizeGrid: "85,50,53,50",
    width: 572,
    height: 506,
    mouseEnabled: true,
  },
  { ...dialogTitle, text: "公告", x: 86, width: 400 },
  { ...dialogClose, x: 526, y: -12 },
  {
    type: "Panel",
    var: "htmlPanel",
    x: 76,
    y: 112,
    width: 420,
    height: 220,
    vScrollBarSkin: "",
    child: [{ type: "HTMLDivElement", var: "contentTxt", width: 420, mouseEnabled: false }],
  },
  { ...goldButton, var: "okBtn", label: "确定", langCode: 795007, y: 372, width: 188 },
  { ...jadeButton, var: "goBtn", label: "前往", x: 293, y: 372, width: 188 },
  { ...dialogHint, langCode: 794003, x: 86, y: 528, width: 400 },
]) {}
