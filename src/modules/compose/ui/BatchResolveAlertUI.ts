/*
 * Lays out the dialog for dissolving in bulk: drop lists for stage and quality on top, the grid of
 * items below them, then the expected gains and the button. It holds no behaviour; each `var`
 * names a part that code such as BatchResolveAlert works with.
 */
import { layout } from "../../../engine/layout/layout";
import { BagItem } from "../../bag/BagItem";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { DropList } from "../../widgets/DropList";
import { GainRow } from "../GainRow";

/**
 * Entries spread this first and then set their own values, so the later ones win: "分解可得" replaces
 * y and colour.
 */
const label = { type: "Text", y: 102, fontSize: 22, color: "#b8bfc9" } as const;

/**
 * Five columns with four gaps of 13 leave 508 of the 560 pixels, about 101 for a cell. The hint at
 * y 940 lies below the frame.
 */
export class BatchResolveAlertUI extends layout(BaseDialog, { width: 660, height: 920 }, [
  { ...dialogFrame, width: 660, height: 920 },
  { ...dialogTitle, text: "一键分解", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 32,
    y: 150,
    width: 596,
    height: 500,
  },
  {
    type: "List",
    var: "list",
    x: 52,
    y: 168,
    width: 560,
    height: 464,
    repeatX: 5,
    spaceX: 13,
    spaceY: 12,
    vScrollBarSkin: "",
    selectEnable: true,
    cell: BagItem,
  },
  { ...label, text: "分解可得", y: 664, width: 660, align: "center", bold: true, color: "#ffd592" },
  { type: GainRow, var: "reward", y: 700, width: 660 },
  { ...goldButton, var: "batchfenjie", x: 230, y: 824, label: "分解" },
  { ...label, text: "阶数", x: 44 },
  { type: DropList, var: "_combox_lev", x: 98, y: 92 },
  { ...label, text: "品质", x: 356 },
  { type: DropList, var: "_combox_quit", x: 410, y: 92 },
  { ...dialogHint, x: 130, y: 940, width: 400 },
]) {}
