/*
 * Lays out the dialog in which materials are chosen from a grid, with a count and a confirming
 * button beneath. Behaviour belongs to the code that uses the named parts.
 */
import { layout } from "../../../engine/layout/layout";
import { BagItem } from "../../bag/BagItem";
import { dialogClose, dialogFrame, goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

const note = { type: "Text", width: 540, align: "center", fontSize: 22, color: "#b8bfc9" } as const;

/**
 * emptyTxt at y 226 lies within the area of the list, which spans 92 to 412, so the two share that
 * space.
 */
export class CommonEquipSelDialogUI extends layout(BaseView, { width: 540, height: 560 }, [
  { ...dialogFrame, width: 540, height: 560 },
  { ...note, text: "选择材料", y: 22, fontSize: 32, bold: true, color: "#fff3d6" },
  { ...dialogClose, var: "awayBtn", x: 494, y: -12, mouseEnabled: true },
  {
    type: "List",
    var: "list",
    x: 40,
    y: 92,
    width: 460,
    height: 320,
    repeatX: 4,
    spaceX: 18,
    spaceY: 12,
    vScrollBarSkin: "",
    selectEnable: true,
    cell: BagItem,
  },
  { ...note, var: "emptyTxt", y: 226 },
  { ...note, var: "countTxt", y: 424 },
  { ...goldButton, var: "okBtn", x: 170, y: 462, label: "确定" },
]) {}
