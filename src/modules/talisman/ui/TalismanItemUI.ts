/*
 * Lays out one cell of the amulet list, which TalismanItem fills. The children are given from back
 * to front: background, icon and texts first, then the cover, badges, red dot and frame.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * Defaults for the texts of a cell. Keys written after the spread win, so the name has size 22 and
 * the pieces have 18.
 */
const text = {
  type: "Text",
  fontSize: 20,
  bold: true,
  stroke: 3,
  strokeColor: "#0a1416",
  mouseEnabled: false,
} as const;

/**
 * The progress bar has no width here, because TalismanItem sets it: at most 121, which from 14
 * ends at 135, 2 short of the groove's end. The name column is 26 wide at size 22, so wrapping
 * sets Chinese characters one below the other. The frame exceeds the cell by 3 on every side.
 */
export class TalismanItemUI extends layout(ItemRender<number>, { width: 149, height: 209, mouseEnabled: true }, [
  { type: "Image", var: "bg", skin: "talisman/dt_fabao_1.png", width: 149, height: 209 },
  { type: "Image", var: "icon", x: 44, y: 46, width: 96, height: 96 },
  { ...text, var: "nameText", x: 10, y: 14, width: 26, wordWrap: true, fontSize: 22 },
  { ...text, var: "levelText", x: 60, y: 14, width: 80, align: "right", color: "#ffd592" },
  { type: "Image", skin: "common/jdt_tongyong_di.png", sizeGrid: "4,8,4,8", x: 12, y: 174, width: 125, height: 20 },
  {
    type: "Image",
    var: "expProgress",
    skin: "common/jdt_tongyong_2.png",
    sizeGrid: "4,8,4,8",
    x: 14,
    y: 176,
    height: 16,
  },
  { ...text, var: "nowExp", x: 12, y: 173, width: 125, align: "center", fontSize: 18, color: "#ffffff" },
  { type: "Image", var: "isExit", skin: "talisman/dt_fabao_5.png", width: 149, height: 209 },
  { type: "Image", var: "activeTxt", skin: "talisman/image_fabao_kjh.png", x: 34, y: 84, width: 84, height: 34 },
  {
    type: "Image",
    var: "maxLvImg",
    skin: "talisman/txt_common_ymj_1.png",
    x: 40,
    y: 166,
    width: 72,
    height: 32,
    visible: false,
  },
  { ...redDot, var: "redDot", x: 130, y: -8 },
  {
    type: "Image",
    var: "frameImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    x: -3,
    y: -3,
    width: 155,
    height: 215,
    visible: false,
  },
]) {}
