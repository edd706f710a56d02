/*
 * Lays out the dialog for composing equipment. The list on the left offers the pieces; the right
 * side shows the chosen one with its text and percentage, the pits for its materials, the number
 * available and the two buttons. The pop-up for a single pit is part of the dialog and starts
 * hidden, so it has to be made visible when needed.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ComposeAddAlert } from "../ComposeAddAlert";
import { ComposeEquipItem } from "../ComposeEquipItem";
import { ComposeItem } from "../ComposeItem";

const field = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * Shared by the five pits, which differ only in name and place. Their names end in 0 to 4.
 */
const pit = { type: ComposeItem, scaleX: 0.8, scaleY: 0.8 } as const;
/**
 * Has the same x and width as the right-hand field, so centred text lines up with it.
 */
const line = { type: "Text", x: 236, width: 420, align: "center" } as const;
/**
 * Tops of the two rows of pits, 104 apart. The upper pair at x 352 and 460 and the lower three
 * from 298 to 514 both centre on 406, so the pair sits over the gaps of the three.
 */
const [UPPER, LOWER] = [418, 522];

/** Pieces on the left; on the right the chosen one above its five pits. */
export class ComposeEquipAlertUI extends layout(BaseDialog, { width: 680, height: 880 }, [
  { ...dialogFrame, width: 680, height: 880 },
  { ...dialogTitle, text: "装备合成", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { ...field, x: 24, y: 88, width: 206, height: 762 },
  {
    type: "List",
    var: "list",
    x: 34,
    y: 104,
    width: 190,
    height: 732,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
    selectEnable: true,
    cell: ComposeEquipItem,
  },
  { ...field, x: 236, y: 88, width: 420, height: 762 },
  { type: "Image", skin: "compose/img_dz_zhi.png", x: 248, y: 100, width: 396, height: 92 },
  { type: "HTMLDivElement", var: "htmlText", x: 262, y: 112, width: 368, height: 72 },
  { type: "Image", skin: "compose/img_dz_guang.png", x: 306, y: 166, width: 280, height: 280 },
  { type: ComposeItem, var: "_compose", x: 396, y: 224 },
  { ...line, var: "composeName", y: 340, fontSize: 24, bold: true },
  { ...line, var: "percent", y: 376, fontSize: 20, color: "#b8bfc9" },
  { ...pit, var: "pit0", x: 352, y: UPPER },
  { ...pit, var: "pit1", x: 460, y: UPPER },
  { ...pit, var: "pit2", x: 298, y: LOWER },
  { ...pit, var: "pit3", x: 406, y: LOWER },
  { ...pit, var: "pit4", x: 514, y: LOWER },
  { ...line, text: "背包中可放入", y: 636, fontSize: 22, color: "#b8bfc9" },
  { ...line, var: "materiNum", y: 668, fontSize: 28, bold: true, color: "#ffffff" },
  { ...jadeButton, var: "allAddBtn", x: 250, y: 740, width: 190, label: "一键放入" },
  { ...goldButton, var: "useBtn", x: 452, y: 740, width: 190, label: "合成" },
  { type: ComposeAddAlert, var: "_stoneDia", visible: false },
  { ...dialogHint, x: 140, y: 900, width: 400 },
]) {}
