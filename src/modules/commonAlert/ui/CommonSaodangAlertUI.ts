/*
 * Lays out the question before a sweep: a line of HTML above, a description with a row of items on
 * a panel, another line below, and the button.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { NamedItem } from "../../item/NamedItem";

/**
 * Shared by all three HTML lines. The description is a child of the panel, so its `x` counts from
 * there: 32 + 8 = 40 puts it level with the other two.
 */
const line = { type: "HTMLDivElement", x: 40, width: 580, mouseEnabled: false } as const;

/**
 * The button's caption is a text of its own, `txtLblOkay`, and not a `label`; it ignores the mouse
 * so that clicks reach the button beneath it.
 */
export class CommonSaodangAlertUI extends layout(BaseDialog, { width: 660, height: 560 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "扫荡", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...line, var: "txtHtmlTitle", y: 100 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 32,
    y: 148,
    width: 596,
    height: 232,
    child: [
      { ...line, var: "txtHtmlDesc", x: 8, y: 20 },
      {
        type: "List",
        var: "list",
        centerX: 0,
        y: 84,
        height: 132,
        repeatX: 5,
        repeatY: 1,
        spaceX: 12,
        hScrollBarSkin: "",
        cell: NamedItem,
      },
    ],
  },
  { ...line, var: "txtHtmlBottom", y: 396 },
  {
    ...goldButton,
    var: "okBtn",
    x: 230,
    y: 452,
    child: [
      {
        type: "Text",
        var: "txtLblOkay",
        width: 200,
        height: 74,
        align: "center",
        valign: "middle",
        fontSize: 28,
        bold: true,
        color: "#382b25",
        mouseEnabled: false,
      },
    ],
  },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
