/*
 * Lays out a dialog that lists attributes in a single scrolling column under a fixed heading.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { CommonAttributeItem } from "../CommonAttributeItem";
import { dialogHint, dialogTitle } from "./dialogParts";

/**
 * The title has no text of its own here. The closing hint at y 800 lies below the 779 of the
 * frame, so it shows outside the dialog's ground.
 */
export class CommonAttributeAlertUI extends layout(BaseDialog, { width: 629, height: 779 }, [
  {
    type: "Image",
    skin: "common/tips_common_bg.png",
    sizeGrid: "85,50,53,50",
    width: 629,
    height: 779,
    mouseEnabled: true,
  },
  { ...dialogTitle, x: 115, width: 400, fontSize: 32 },
  { type: "Text", text: "基础属性", langCode: 250002, x: 55, y: 92, fontSize: 32, color: "#ffd592" },
  {
    type: "List",
    var: "attrList",
    x: 55,
    y: 134,
    width: 519,
    height: 630,
    repeatX: 1,
    spaceY: 12,
    vScrollBarSkin: "",
    cell: CommonAttributeItem,
  },
  { ...dialogHint, text: "点击空白处退出", x: 115, y: 800, width: 400 },
]) {}
