/*
 * Lays out a dialog for a longer rich text that scrolls in a panel upon a bordered ground.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "./dialogParts";

/**
 * The panel stands 27 in from the border on either side: 61 - 34 on the left, 636 - 609 on the
 * right. The hint names its text after the spread and so replaces the common one.
 */
export class CommonRuleTxtAlertUI extends layout(BaseDialog, { width: 670, height: 606 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 115, width: 440 },
  { ...dialogClose, x: 624, y: -12 },
  {
    type: "Image",
    var: "borderImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 34,
    y: 92,
    width: 602,
  },
  {
    type: "Panel",
    var: "m_panel",
    x: 61,
    y: 112,
    width: 548,
    vScrollBarSkin: "",
    child: [{ type: "HTMLDivElement", var: "contentTxt", width: 548, mouseThrough: true }],
  },
  { ...dialogHint, text: "点击空白处退出", langCode: 275002, x: 135, width: 400 },
]) {}
