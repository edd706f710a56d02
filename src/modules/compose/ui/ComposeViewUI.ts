/*
 * Lays out the panel for composing: a class tree, the items of the chosen class, the target with
 * its materials, and the controls for the number. It only places parts and names them;
 * ComposePanel gives them their behaviour. The number can be typed or stepped, and the input
 * accepts digits only, though it can still be left empty, so its text needs checking before use.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";
import { ComposeItem } from "../ComposeItem";
import { classesFrom, WORK_WIDTH, WORK_X } from "./classParts";

/**
 * Ground, tree and work area come from one call, so they share the same starting height.
 */
const classes = classesFrom(126);
const line = { type: "Image", skin: "common/img_tips_fengexian.png", x: 248, width: 434, height: 4 } as const;
const note = {
  type: "Text",
  x: WORK_X,
  width: WORK_WIDTH,
  align: "center",
  fontSize: 22,
  bold: true,
  color: "#ffd592",
} as const;
/**
 * Look and row of the four step buttons; each adds only its name, x and label. They stand in pairs
 * on both sides of the input, which spans 393 to 537.
 */
const step = {
  type: "Button",
  skin: "common/btn_common_xiaolv.png",
  y: 900,
  width: 70,
  height: 44,
  labelSize: 24,
  labelBold: true,
  labelColors: "#ffffff",
  labelStroke: 3,
  labelStrokeColor: "#1c1310",
} as const;
/**
 * The four material places start hidden and have no x, since recipes differ in how many materials
 * they need. Code that shows them also has to place them side by side.
 */
const material = { type: ComposeItem, y: 722, visible: false } as const;

/** What can be composed, and below it what the chosen one is made of. */
export class ComposeViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "compose/bg_dazao.jpg" },
  { type: "Text", var: "titleTxt", text: "合成", bold: true },
  classes.ground,
  classes.tree,
  classes.work,
  {
    type: "Box",
    var: "itemsBox",
    x: 250,
    y: 150,
    child: [{ type: CustomList, var: "item_list", width: 436, height: 212 }],
  },
  { ...line, y: 380 },
  { type: "Image", skin: "compose/img_dz_guang.png", x: 325, y: 376, width: 280, height: 280 },
  { type: ComposeItem, var: "targetItem", x: 415, y: 466 },
  { ...note, text: "所需材料", y: 676 },
  { ...material, var: "materialItem1" },
  { ...material, var: "materialItem2" },
  { ...material, var: "materialItem3" },
  { ...material, var: "materialItem4" },
  { ...step, var: "reduceTenBtn", x: 240, label: "-10" },
  { ...step, var: "reduceBtn", x: 316, label: "-1" },
  { type: "Image", skin: "common/tips_common_bg3.png", x: 393, y: 894, width: 144, height: 56 },
  {
    type: "TextInput",
    var: "numInput",
    x: 393,
    y: 894,
    width: 144,
    height: 56,
    fontSize: 28,
    align: "center",
    valign: "middle",
    color: "#ffffff",
    restrict: "0-9",
  },
  { ...step, var: "addBtn", x: 544, label: "+1" },
  { ...step, var: "addTenBtn", x: 620, label: "+10" },
  { ...goldButton, var: "useBtn", x: 365, y: 1004, label: "合成" },
]) {}
