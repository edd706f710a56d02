/*
 * Lays out the dialog in which an antique is chosen: a frame, an empty box for the list and a text
 * for when there is nothing to list.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The hint at y 782 lies below the frame, which ends at 760.
 */
export class CollectionAddDialogUI extends layout(BaseDialog, { width: 640, height: 760 }, [
  { ...dialogFrame, width: 640, height: 760 },
  { ...dialogTitle, text: "选择古物", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Box", var: "listCon", x: 40, y: 104, width: 560, height: 620 },
  {
    type: "Text",
    var: "emptyTxt",
    text: "暂无可鉴定的古物\n闯关与商城可得",
    x: 120,
    y: 350,
    width: 400,
    align: "center",
    fontSize: 26,
    leading: 12,
    color: "#b8bfc9",
  },
  { ...dialogHint, x: 120, y: 782, width: 400 },
]) {}
