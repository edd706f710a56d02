/*
 * Lays out one row of items in a frame, as a base whose size may change.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { NamedItem } from "../../item/NamedItem";

/**
 * Most parts are tied to the edges or the centre, so they follow when the dialog is resized.
 * `wellImg` has its sides fixed at 48 but no height or `y`, and the list in it has no width; both
 * are left to the code that extends this, as is showing the button.
 */
export class ItemRowUI extends layout(BaseDialog, { width: 662, height: 404 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "恭喜获得", langCode: 263002, centerX: 0, width: 440 },
  { ...dialogClose, right: -12, y: -12 },
  { type: "Text", var: "tipsText", centerX: 0, y: 108, width: 500, align: "center", fontSize: 24, color: "#b8bfc9" },
  {
    type: "Image",
    var: "wellImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    left: 48,
    right: 48,
    child: [
      {
        type: "List",
        var: "list",
        centerX: 0,
        centerY: 0,
        height: 128,
        repeatY: 1,
        spaceX: 20,
        hScrollBarSkin: "",
        cell: NamedItem,
      },
    ],
  },
  { ...goldButton, var: "sureBtn", centerX: 0, bottom: 22, label: "确定", visible: false },
  { ...dialogHint, text: "点击空白处退出", langCode: 263003, centerX: 0, bottom: -40, width: 400 },
]) {}
