/*
 * Puts the whole gem page together on a 720 by 1280 stage: the parts of the equipment on top, the
 * master's frame and five pits below them, then power, dialog and buttons. Later entries lie above
 * earlier ones, which matters for `maskImg`: it has the place of `pit_0` and takes the mouse, so
 * while it shows, a tap there reaches the mask and not the pit. The master's frame is nested, so
 * its pieces are placed relative to `masterImg` and move with it.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { EquipParts } from "../../widgets/EquipParts";
import { StoneDialog } from "../StoneDialog";
import { StonePit } from "../StonePit";
import { masterBar, masterDot, masterGround, masterSign, masterTitle, masterTrack, masterValue } from "./masterParts";

/**
 * Underlined text that serves as a button, hence `mouseEnabled`. The two links sit at equal
 * distances from the edges: one starts at 64, the other ends at 506 + 150 = 656, which is 64 short
 * of 720.
 */
const link = {
  type: "Text",
  y: 1062,
  width: 150,
  align: "center",
  fontSize: 24,
  bold: true,
  underline: true,
  color: "#7fe3b0",
  stroke: 3,
  strokeColor: "#14100c",
  mouseEnabled: true,
} as const;

/** The pits stand around the chosen piece, the exclusive one above it. */
export class StoneViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "stone/bg_baoshi.jpg" },
  { type: "Text", var: "titleTxt", text: "宝石", bold: true },
  { type: EquipParts, var: "parts", y: 136 },
  {
    ...masterGround,
    var: "masterImg",
    x: 204,
    y: 146,
    child: [
      { ...masterSign, skin: "stone/icon_dashi.png" },
      { ...masterTitle, var: "levTxt" },
      masterTrack,
      { ...masterBar, var: "progressBar" },
      { ...masterValue, var: "nowLevImg" },
      { ...masterDot, var: "redImg" },
    ],
  },
  { type: StonePit, var: "pit_0", x: 318, y: 262 },
  { type: StonePit, var: "pit_1", x: 172, y: 356 },
  { type: StonePit, var: "pit_2", x: 464, y: 356 },
  { type: StonePit, var: "pit_3", x: 212, y: 514 },
  { type: StonePit, var: "pit_4", x: 424, y: 514 },
  {
    type: "Image",
    var: "maskImg",
    skin: "item/mask_shenzhuang_bg.png",
    x: 318,
    y: 262,
    width: 84,
    height: 84,
    mouseEnabled: true,
    child: [{ type: "Image", var: "lockImg", skin: "item/icon_common_suo.png", x: 22, y: 20, width: 40, height: 40 }],
  },
  { type: "Image", var: "imgVip", skin: "common/img_common_heidi.png", x: 280, y: 234, width: 160, height: 28 },
  {
    type: "Text",
    var: "vipTxt",
    x: 260,
    y: 236,
    width: 200,
    align: "center",
    fontSize: 18,
    bold: true,
    color: "#ffd592",
  },
  { type: CompPower, var: "compPower", centerX: 0, y: 656 },
  { type: StoneDialog, var: "dialog", x: 24, y: 734 },
  { ...goldButton, var: "oneKeyBtn", x: 250, y: 1038, width: 220, label: "一键镶嵌" },
  { ...link, var: "compoundTxt", text: "宝石合成", x: 64 },
  { ...link, var: "getTxt", text: "获取宝石", x: 506 },
]) {}
