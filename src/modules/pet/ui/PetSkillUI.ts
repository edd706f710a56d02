/*
 * Lays out a full page of 720 by 1280 with three group tabs on top, a tip line with three choices
 * in the middle, and two costs above their two buttons at the bottom. It carries no logic. Parts
 * with a var become fields of the view, and those with only a name are looked up inside their
 * parent.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { caption, title } from "../../growthLine/ui/faceParts";
import { BaseItem } from "../../item/BaseItem";
import { CompPower } from "../../widgets/CompPower";

const group = { ...pageTab, y: 120 } as const;
/**
 * Width 168 at steps of 192 leaves gaps of 24: the buttons start at 84, 276 and 468, and the last
 * ends at 636, as far from the edge as the first.
 */
const choice = { ...jadeButton, y: 654, width: 168, height: 62, labelSize: 26 } as const;
/**
 * The tip texts and tipImg get no x here, because their places depend on how long the words turn
 * out.
 */
const hint = { type: "Text", fontSize: 22, color: "#e6ebf0" } as const;
const cost = { type: "Box", width: 240, height: 50 } as const;
/**
 * Has a name instead of a var because it appears in both cost groups: two children with the same
 * var would claim the same field.
 */
const costItem = { type: BaseItem, name: "costItem", x: 40, scaleX: 0.46, scaleY: 0.46 } as const;
const costTxt = {
  type: "Text",
  name: "costTxt",
  x: 98,
  height: 46,
  valign: "middle",
  fontSize: 26,
  bold: true,
} as const;

export class PetSkillUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "pet/bg_xilian.jpg" },
  { ...title, text: "宠物洗练" },
  { ...group, var: "btnGroup1", x: 116, label: "攻击" },
  { ...group, var: "btnGroup2", x: 283, label: "防御" },
  { ...group, var: "btnGroup3", x: 450, label: "辅助" },
  { ...caption, var: "txtTitle", y: 196, fontSize: 30 },
  { type: CompPower, var: "compPower", centerX: 0, y: 236 },
  { type: "Image", var: "iconGrade", x: 560, y: 212, width: 104, height: 76 },
  {
    type: "Box",
    var: "vTipObj",
    y: 608,
    width: 720,
    height: 40,
    child: [
      {
        type: "Box",
        var: "hTipObj",
        width: 720,
        height: 40,
        child: [
          { ...hint, var: "tipTxt1", y: 6 },
          { type: "Image", var: "tipImg", width: 36, height: 36 },
          { ...hint, var: "tipTxt2", y: 6 },
        ],
      },
    ],
  },
  { ...choice, var: "btnCompare", label: "对比", x: 84 },
  { ...choice, var: "btnRevert", label: "还原", x: 276 },
  { ...choice, var: "btnReplace", label: "替换", x: 468 },
  {
    type: "Box",
    var: "costGroupObj",
    y: 976,
    child: [
      { ...cost, name: "costGroup0", x: 100, child: [costItem, costTxt] },
      { ...cost, name: "costGroup1", x: 400, child: [costItem, costTxt] },
    ],
  },
  { ...jadeButton, var: "btn1", label: "普通洗练", x: 120, y: 1032 },
  { ...goldButton, var: "btn2", label: "高级洗练", x: 400, y: 1032 },
  { type: "CheckBox", var: "checkBoxBuy", skin: "common/checkbox_common.png", stateNum: 2, visible: false },
]) {}
