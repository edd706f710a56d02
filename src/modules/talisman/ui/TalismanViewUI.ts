/*
 * Lays out the full amulet view: title, a box with three centred texts, and the scrolling list of
 * cells.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { TalismanItem } from "../TalismanItem";

const text = { type: "Text", width: 720, align: "center" } as const;

/**
 * Four cells take 4 × 149 + 3 × 14 = 638 of the list's 650, so a wider cell or gap would no longer
 * fit four in a row. A row takes 229, so 840 shows three whole rows and part of a fourth.
 */
export class TalismanViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "talisman/bg_fabao.jpg" },
  { type: "Text", var: "titleTxt", text: "护符", bold: true },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 126,
    width: 660,
    height: 130,
  },
  { ...text, var: "riseTxt", y: 144, fontSize: 30, bold: true, color: "#ffd592" },
  { ...text, var: "valueTxt", y: 188, fontSize: 24, color: "#ffffff" },
  { ...text, var: "damageTxt", y: 220, fontSize: 22, color: "#2be45c" },
  {
    type: "List",
    var: "list",
    x: 40,
    y: 284,
    width: 650,
    height: 840,
    repeatX: 4,
    spaceX: 14,
    spaceY: 20,
    vScrollBarSkin: "",
    cell: TalismanItem,
  },
]) {}
