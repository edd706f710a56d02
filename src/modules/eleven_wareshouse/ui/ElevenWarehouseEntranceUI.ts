/*
 * Lays out the entrance hall as six large buttons in two columns and three rows, each with a red
 * dot on its upper right corner. Buttons and dots are placed from the same constants, so they move
 * together.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * The margins match: 28 on the left, and 366 + 326 = 692 leaves 28 of 720 on the right.
 */
const [LEFT, RIGHT] = [28, 366];
const [WIDTH, HEIGHT] = [326, 316];
const rows = [140, 470, 800] as const;
const hall = {
  type: "Button",
  stateNum: 1,
  width: WIDTH,
  height: HEIGHT,
  labelSize: 26,
  labelBold: true,
  labelColors: "#ffffff",
  labelStroke: 4,
  labelStrokeColor: "#14100c",
} as const;
const dot = { ...redDot, width: 34, height: 34 } as const;
/**
 * A dot 34 wide starts 24 before the button's right edge and so hangs 10 over it.
 */
const DOT_X = WIDTH - 24;

/**
 * Position pairs a dot with its button, not the name: huobanRp belongs to btnQingyuan.
 */
export class ElevenWarehouseEntranceUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "elevenWarehouse/bg_diancang.jpg" },
  { type: "Text", var: "titleTxt", text: "典藏馆", bold: true },
  { ...hall, var: "btnYigui", skin: "elevenWarehouse/btn_yigui.png", x: LEFT, y: rows[0] },
  { ...hall, var: "btnGongfang", skin: "elevenWarehouse/btn_gongfang.png", x: RIGHT, y: rows[0] },
  { ...hall, var: "btnYineng", skin: "elevenWarehouse/btn_yineng.png", x: LEFT, y: rows[1] },
  { ...hall, var: "btnQingyuan", skin: "elevenWarehouse/btn_qingyuan.png", x: RIGHT, y: rows[1] },
  { ...hall, var: "btnQizhen", skin: "elevenWarehouse/btn_qizhen.png", x: LEFT, y: rows[2] },
  { ...hall, var: "btnEquip", skin: "elevenWarehouse/btn_zhuangbei.png", x: RIGHT, y: rows[2] },
  { ...dot, var: "yiguiRP", x: LEFT + DOT_X, y: rows[0] - 6 },
  { ...dot, var: "gongfangRP", x: RIGHT + DOT_X, y: rows[0] - 6 },
  { ...dot, var: "yinengRP", x: LEFT + DOT_X, y: rows[1] - 6 },
  { ...dot, var: "huobanRp", x: RIGHT + DOT_X, y: rows[1] - 6 },
  { ...dot, var: "qizhenRP", x: LEFT + DOT_X, y: rows[2] - 6 },
  { ...dot, var: "equipRp", x: RIGHT + DOT_X, y: rows[2] - 6 },
]) {}
