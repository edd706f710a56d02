/*
 * Describes a 560 by 860 dialog as data for layout: a title, a count line, a scrolling list with
 * one RedBagOpenerItem to a row, and a text, a dice and a button beneath it.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { RedBagOpenerItem } from "../RedBagOpenerItem";

/**
 * Spread first into a text node, so the node's own keys win over these.
 */
const text = { type: "Text", align: "center", color: "#ffe9b8", stroke: 3, strokeColor: "#4a1010" } as const;

/**
 * The list ends at 132 + 520 = 652, which leaves 16 above the dice.
 */
export class RedBagListDialogUI extends layout(BaseDialog, { width: 560, height: 860 }, [
  { type: "Image", var: "bgImg", width: 560, height: 860, mouseEnabled: true },
  { ...text, text: "领取列表", y: 36, width: 560, fontSize: 34, bold: true },
  { ...text, var: "countTex", y: 88, width: 560, fontSize: 24 },
  {
    type: "List",
    var: "list",
    x: 40,
    y: 132,
    width: 480,
    height: 520,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
    cell: RedBagOpenerItem,
  },
  { ...text, var: "thanksTex", x: 60, y: 680, width: 400, fontSize: 24 },
  {
    type: "Image",
    var: "diceImg",
    skin: "hongbao/btn_touzi.png",
    x: 470,
    y: 668,
    width: 54,
    height: 54,
    mouseEnabled: true,
  },
  { ...goldButton, var: "sureBtn", label: "感谢", x: 180, y: 742 },
]) {}
