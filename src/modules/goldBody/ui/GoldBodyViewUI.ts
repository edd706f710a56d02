/*
 * Lays out a full-screen page and the cell for its entries. The page stacks a power display, a
 * two-column list and a button that carries its own red dot. The list names no cell class itself.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { CompPower } from "../../widgets/CompPower";

/**
 * Texts ignore the mouse, so a tap on them counts for the cell beneath.
 */
const text = { type: "Text", width: 300, height: 32, align: "center", valign: "middle", mouseEnabled: false } as const;

export class GoldBodyCellUI extends layout(ItemRender<number>, { width: 316, height: 196, mouseEnabled: true }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 316,
    height: 196,
  },
  { type: "Image", var: "bodyImg", x: 102, y: 8, width: 112, height: 112 },
  { ...text, var: "nameTxt", x: 8, y: 120, fontSize: 26, bold: true, color: "#ffd592" },
  { ...text, var: "levelTxt", x: 8, y: 154, fontSize: 22, color: "#b8bfc9" },
  { ...redDot, var: "redImg", x: 296, y: -8 },
]) {}

/**
 * Two cells of 316 with a gap of 16 make 648 and fit the list's 650. Four rows take 4 * 196 + 3 *
 * 12 = 820 of its 830, so a larger cell or gap breaks the grid.
 */
export class GoldBodyViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "gold_body/bg_jinshen.jpg" },
  { type: "Text", var: "titleTxt", text: "金身", bold: true },
  { type: CompPower, var: "compPower", centerX: 0, y: 128 },
  { type: "List", var: "list", x: 36, y: 200, width: 650, height: 830, repeatX: 2, spaceX: 16, spaceY: 12 },
  {
    ...jadeButton,
    var: "unbeatenBtn",
    label: "不败金身",
    x: 260,
    y: 1050,
    child: [{ ...redDot, var: "riseImg", x: 182, y: -10 }],
  },
]) {}
