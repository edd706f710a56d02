/*
 * Lays out the offline earnings dialog from shared dialog parts. The parts with a var, timeTxt,
 * list and okBtn, are the ones OfflineAlert fills or listens to, so renaming one means changing
 * that class too.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { NamedItem } from "../../item/NamedItem";

/**
 * As wide as the dialog and centred, so these texts need no x.
 */
const line = { type: "Text", width: 620, align: "center" } as const;

/**
 * The list has room for two cells side by side, one for each of the two records that OfflineAlert
 * puts in.
 */
export class OfflineAlertUI extends layout(BaseDialog, { width: 620, height: 510 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "离线收益", x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12 },
  { ...line, text: "离开期间，墓中所得已悉数入账", y: 102, fontSize: 24, color: "#b8bfc9" },
  { ...line, var: "timeTxt", y: 142, fontSize: 26, bold: true, color: "#ffd592" },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 48,
    y: 190,
    width: 524,
    height: 186,
  },
  {
    type: "List",
    var: "list",
    x: 180,
    y: 214,
    width: 260,
    height: 140,
    repeatX: 2,
    repeatY: 1,
    spaceX: 60,
    cell: NamedItem,
  },
  { ...goldButton, var: "okBtn", label: "确定", x: 210, y: 402 },
  { ...dialogHint, x: 110, y: 530, width: 400 },
]) {}
