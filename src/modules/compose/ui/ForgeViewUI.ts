/*
 * Describes a 720 by 1280 page as one list of parts, from four tab boxes at the top to two action
 * buttons at the bottom. A class tree fills the left; the right holds the target, its material
 * slots and two info boxes that take up the same rectangle. Constants above the class carry what
 * repeated parts have in common, and each entry spreads one and adds its own var and position.
 * Tabs, kind buttons, target, materials, action buttons and the picker start invisible, so code
 * using the page has to show them.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CommonEquipSelDialog } from "../CommonEquipSelDialog";
import { ComposeItem } from "../ComposeItem";
import { classesFrom } from "./classParts";

/**
 * Has no x: the four tab boxes share this row and get no horizontal place from the layout.
 */
const page = { type: "Box", y: 122, width: 153, height: 58, visible: false } as const;
/**
 * Sits at the right end of the 153 wide tab box and sticks out 8 above it.
 */
const pageDot = { ...redDot, x: 132, y: -8 } as const;
/**
 * Without x and y here or in the entries, the five slots need their places set at run time. Mouse
 * input is switched on explicitly.
 */
const pit = { type: "Box", width: 100, height: 100, mouseEnabled: true } as const;
/**
 * Gives bgImg and lineImg the same rectangle, so the two drawings overlay exactly.
 */
const lines = { type: "Image", x: 264, y: 300, width: 400, height: 320 } as const;
/**
 * With top 196 the panels are 196 + 924 - 196 = 924 high and end at y 1120.
 */
const classes = classesFrom(196);

/**
 * Shared by the eight equipBtn entries, which add only var, place and arrow. No label is set here.
 */
const kind = {
  type: "Button",
  skin: "common/btn_zhandou_lv.png",
  stateNum: 1,
  sizeGrid: "20,20,20,20",
  width: 106,
  height: 54,
  labelSize: 22,
  labelBold: true,
  labelColors: "#ffffff",
  visible: false,
} as const;
/**
 * Arrow on the upper right corner of a kind button: 80 + 28 = 108 reaches 2 past the button's
 * width of 106.
 */
const better = {
  type: "Image",
  skin: "common/icon_zongzi_jiantougreen.png",
  x: 80,
  y: -8,
  width: 28,
  height: 28,
  visible: false,
} as const;
/**
 * Column starts, 114 apart: button width 106 plus a gap of 8. The last column ends at 350 + 106 =
 * 456, inside the box width of 464.
 */
const KINDS = [8, 122, 236, 350] as const;
/**
 * Row starts: height 54 plus a gap of 10. The second row ends at 118, above tipsTxt at 148.
 */
const [FIRST_LINE, SECOND_LINE] = [0, 64];
/**
 * Used at x -6 in boxes that stand at 234, so the text starts at 228 on the page, in line with
 * composeNameTxt.
 */
const note = { type: "Text", width: 472, align: "center", fontSize: 22, color: "#b8bfc9" } as const;

/** Classes on the left; on the right what is made, of what, and the buttons that make it. */
export class ForgeViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, var: "groundImg", skin: "compose/bg_dazao.jpg" },
  { type: "Text", var: "titleTxt", text: "打造", bold: true },
  {
    ...page,
    var: "box0",
    child: [
      { ...pageTab, var: "pageBtn1", label: "装备" },
      { ...pageDot, var: "forgeEquipRP" },
    ],
  },
  {
    ...page,
    var: "box1",
    child: [
      { ...pageTab, var: "pageBtn2", label: "灵器" },
      { ...pageDot, var: "redEquipComposeRP" },
    ],
  },
  {
    ...page,
    var: "box2",
    child: [
      { ...pageTab, var: "pageBtn3", label: "神兽" },
      { ...pageDot, var: "redGreatBeastRP" },
    ],
  },
  {
    ...page,
    var: "box3",
    child: [
      { ...pageTab, var: "pageBtn4", label: "五行" },
      { ...pageDot, var: "redFivewalkRP" },
    ],
  },
  classes.ground,
  classes.tree,
  classes.work,
  {
    type: "Text",
    var: "composeNameTxt",
    x: 228,
    y: 214,
    width: 472,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
  { type: "Image", skin: "compose/img_dz_guang.png", x: 324, y: 168, width: 280, height: 280 },
  { ...lines, var: "bgImg", skin: "compose/line_dz_xian1.png" },
  { ...lines, var: "lineImg", skin: "compose/line_dz_lingqi.png" },
  { type: ComposeItem, var: "targetItem", x: 414, y: 258, visible: false },
  { ...pit, var: "cosItemBox1" },
  { ...pit, var: "cosItemBox2" },
  { ...pit, var: "cosItemBox3" },
  { ...pit, var: "cosItemBox4" },
  { ...pit, var: "cosItemBox5" },
  {
    type: "Image",
    var: "materialBg",
    skin: "compose/btn_tanchuang_01.png",
    x: 414,
    y: 556,
    width: 100,
    height: 100,
    visible: false,
  },
  { type: ComposeItem, var: "materialItem1", y: 556, visible: false },
  { type: ComposeItem, var: "materialItem2", y: 556, visible: false },
  {
    type: "Box",
    var: "pageinfoBox_ZB",
    x: 234,
    y: 716,
    width: 464,
    height: 230,
    child: [
      { ...kind, var: "equipBtn1", x: KINDS[0], y: FIRST_LINE, child: [{ ...better, var: "iconJian1" }] },
      { ...kind, var: "equipBtn2", x: KINDS[1], y: FIRST_LINE, child: [{ ...better, var: "iconJian2" }] },
      { ...kind, var: "equipBtn3", x: KINDS[2], y: FIRST_LINE, child: [{ ...better, var: "iconJian3" }] },
      { ...kind, var: "equipBtn4", x: KINDS[3], y: FIRST_LINE, child: [{ ...better, var: "iconJian4" }] },
      { ...kind, var: "equipBtn5", x: KINDS[0], y: SECOND_LINE, child: [{ ...better, var: "iconJian5" }] },
      { ...kind, var: "equipBtn6", x: KINDS[1], y: SECOND_LINE, child: [{ ...better, var: "iconJian6" }] },
      { ...kind, var: "equipBtn7", x: KINDS[2], y: SECOND_LINE, child: [{ ...better, var: "iconJian7" }] },
      { ...kind, var: "equipBtn8", x: KINDS[3], y: SECOND_LINE, child: [{ ...better, var: "iconJian8" }] },
      { ...note, var: "tipsTxt", x: -6, y: 148 },
      { ...note, var: "tipsNumTxt", x: -6, y: 180, fontSize: 26, bold: true },
    ],
  },
  {
    type: "Box",
    var: "pageinfoBox_LQ",
    x: 234,
    y: 716,
    width: 464,
    height: 230,
    child: [
      { ...note, var: "wornTxt", x: -6, y: 40, text: "打造成功后，佩戴中的灵器直接晋升" },
      { type: "HTMLDivElement", var: "decTex", x: 20, y: 30, width: 424, height: 160 },
    ],
  },
  { ...jadeButton, var: "autoAddBtn", x: 252, y: 1000, label: "一键放入", visible: false },
  { ...goldButton, var: "useBtn", x: 478, y: 1000, label: "打造", visible: false },
  { type: CommonEquipSelDialog, var: "picker", x: 90, y: 400, visible: false },
]) {}
