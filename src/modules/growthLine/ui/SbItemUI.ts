/*
 * Lays out one cell of the list of looks, which SBItem fills. The grade and the frame start
 * hidden, and SBItem shows the first for a look with rarity and the second for the selected cell.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * The text runs from -12 to 112, so it stays centred on the 100 wide cell while a longer name has
 * 12 more on each side.
 */
const line = {
  type: "Text",
  x: -12,
  width: 124,
  align: "center",
  bold: true,
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

export class SbItemUI extends layout(ItemRender<number>, { width: 100, height: 150, mouseEnabled: true }, [
  { type: "Image", var: "qualityImg", skin: "common/dt_tongyong_3.png", width: 100, height: 125 },
  { type: "Image", var: "iconImg", x: 5, y: 12, width: 90, height: 90 },
  { type: "Image", var: "maskImg", skin: "common/mask_common_jineng.png", x: 3, y: 3, width: 94, height: 119 },
  { type: "Image", var: "gradeImg", x: 2, y: 2, width: 44, height: 26, visible: false },
  { ...line, var: "usingTxt", text: "使用中", langCode: 895001, y: 6, fontSize: 18, color: "#2be45c" },
  { ...line, var: "wayTxt", text: "未激活", y: 96, fontSize: 18, color: "#F4F1BB" },
  { ...line, var: "nameTxt", y: 128, fontSize: 20 },
  {
    type: "Image",
    var: "frameImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    x: -3,
    y: -3,
    width: 106,
    height: 131,
    visible: false,
  },
  { ...redDot, var: "dotImg", x: 82, y: -8 },
]) {}
