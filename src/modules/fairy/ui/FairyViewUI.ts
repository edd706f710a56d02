/*
 * Lays out the escort page from top to bottom: a status line, two figures, the count that is left,
 * three cards for the kinds and a row of buttons. The figures and cards are views of their own,
 * which the page reaches through their vars.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { FairyItem } from "../FairyItem";
import { FairyKindItem } from "../FairyKindItem";

/**
 * Gives the default size and colour; entries override them after both spreads.
 */
const text = { type: "Text", height: 34, valign: "middle", align: "center", fontSize: 24, color: "#b8bfc9" } as const;
const outlined = { stroke: 3, strokeColor: "#14100c" } as const;

/**
 * The cards are 212 wide and stand 218 apart, at 36, 254 and 472, which leaves 36 px at the right
 * as well. The other figure is scaled to 270 px and ends at 642.
 */
export class FairyViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "fairy/bg_yabiao.jpg" },
  { type: "Text", var: "titleTxt", text: "押镖", bold: true },
  { ...text, ...outlined, var: "statusTxt", x: 60, y: 140, width: 600, fontSize: 28, bold: true, color: "#ffd592" },
  { type: FairyItem, var: "own", x: 60, y: 250 },
  { type: FairyItem, var: "other", x: 372, y: 190, scaleX: 0.9, scaleY: 0.9 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 20,
    y: 690,
    width: 680,
    height: 340,
  },
  { ...text, ...outlined, var: "leftTxt", x: 60, y: 650, width: 600, color: "#fff3d6" },
  { type: FairyKindItem, var: "kind0", x: 36, y: 704 },
  { type: FairyKindItem, var: "kind1", x: 254, y: 704 },
  { type: FairyKindItem, var: "kind2", x: 472, y: 704 },
  { ...jadeButton, var: "logBtn", label: "协助信息", x: 50, y: 1050 },
  { ...goldButton, var: "claimBtn", label: "领取奖励", x: 260, y: 1050 },
  { ...jadeButton, var: "helpBtn", label: "协助他人", x: 470, y: 1050 },
]) {}
