/*
 * Lays out the forging screen: two tabs on top, a folding tree on the left, a work area beside it
 * and a picker above everything. The work area holds two boxes at the same spot, heBox for forging
 * and fenBox for dismantling, so just one of them should be visible at a time. The picker, addBox,
 * starts hidden and stands last in the list, which draws it over the rest. Names are numbered
 * through both boxes, so item4 to item8 and attr4 to attr6 belong to dismantling.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, goldButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";
import { RuneAttrBox } from "../RuneAttrBox";

/**
 * Both headers share this shape. The first ends at 98 + 50 = 148, and list1 and btn2 both start at
 * 156: that is the folded state, and an open list1 needs btn2 moved below it.
 */
const header = {
  type: "Image",
  skin: "fuwen/btn_fuwen_biaoti.png",
  x: 16,
  width: 198,
  height: 50,
  mouseEnabled: true,
} as const;
/**
 * The text ends at 12 + 150 = 162, just short of the arrow, whose left edge is at 176 - 11 = 165.
 */
const headerText = { type: "Text", y: 13, x: 12, width: 150, fontSize: 24, bold: true, color: "#ffe9ae" } as const;
/**
 * Anchored in its middle, so turning the arrow to show an open list leaves it in place; x and y
 * therefore name its centre, and 25 is half the header's height.
 */
const fold = {
  type: "Image",
  skin: "common/btn_common_you.png",
  x: 176,
  y: 25,
  width: 22,
  height: 28,
  anchorX: 0.5,
  anchorY: 0.5,
} as const;
/**
 * Lies centred on an empty item slot: with a slot of 100 the margin is (100 - 56) / 2 = 22, so
 * item2 at 70, 360 has its plus at 92, 382.
 */
const plus = { type: "Image", skin: "fuwen/btn_fuwen_jia.png", width: 56, height: 56, mouseEnabled: true } as const;
/**
 * Deaf to the mouse because some notes lie over things that are clicked, as noneTxt does over
 * addList. Keys after the spread override its size and colour.
 */
const note = { type: "Text", fontSize: 22, color: "#b8bfc9", mouseEnabled: false } as const;

/** Recipes by their colours on the left, what they take and give beside them. */
export class RuneComposeViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, var: "groundImg", skin: "fuwen/bg_fuwen.jpg" },
  { type: "Text", var: "titleTxt", text: "灵宝打造", bold: true },
  { ...pageTab, var: "diBtn", label: "地宝", x: 240, y: 122 },
  { ...pageTab, var: "tianBtn", label: "天灵", x: 400, y: 122 },
  { ...redDot, var: "rp1", x: 372, y: 116 },
  { ...redDot, var: "rp2", x: 532, y: 116 },
  {
    type: "Image",
    var: "desBtn",
    skin: "common/btn_common_wenhao.png",
    x: 650,
    y: 126,
    width: 48,
    height: 48,
    mouseEnabled: true,
  },
  {
    type: "Box",
    var: "treeBox",
    y: 24,
    width: 220,
    height: 1100,
    child: [
      {
        ...header,
        var: "btn1",
        y: 98,
        child: [
          { ...headerText, var: "tex1" },
          { ...fold, var: "jian1" },
          { ...redDot, var: "rp3", x: 178, y: -6 },
        ],
      },
      { type: CustomList, var: "list1", x: 20, y: 156, width: 196, height: 700 },
      {
        ...header,
        var: "btn2",
        y: 156,
        child: [
          { ...headerText, var: "tex2" },
          { ...fold, var: "jian2" },
          { ...redDot, var: "rp4", x: 178, y: -6 },
        ],
      },
    ],
  },
  { type: "Image", var: "bgImg", x: 226, y: 186, width: 480, height: 760 },
  { ...note, var: "emptyTxt", text: "从左侧选择一枚灵宝", x: 226, y: 520, width: 480, align: "center", fontSize: 26 },
  {
    type: "Box",
    var: "heBox",
    x: 226,
    y: 186,
    width: 480,
    child: [
      { type: BaseItem, var: "item1", x: 190, y: 48 },
      { type: RuneAttrBox, var: "attr1", x: 140, y: 180 },
      { type: BaseItem, var: "item2", x: 70, y: 360 },
      { type: BaseItem, var: "item3", x: 310, y: 360 },
      { ...plus, var: "add1", x: 92, y: 382 },
      { ...plus, var: "add2", x: 332, y: 382 },
      { type: RuneAttrBox, var: "attr2", x: 20, y: 494 },
      { type: RuneAttrBox, var: "attr3", x: 260, y: 494 },
      { type: "Image", var: "itemImg", x: 160, y: 618, width: 56, height: 56 },
      { ...note, var: "itemNum", x: 228, y: 632, width: 180, fontSize: 26 },
    ],
  },
  {
    type: "Box",
    var: "fenBox",
    x: 226,
    y: 186,
    width: 480,
    child: [
      { type: BaseItem, var: "item4", x: 190, y: 48 },
      { ...plus, var: "add3", x: 212, y: 70 },
      { type: RuneAttrBox, var: "attr4", x: 140, y: 180 },
      { ...note, text: "拆解返还", y: 306, width: 480, align: "center", color: "#ffd592" },
      { type: BaseItem, var: "item5", x: 70, y: 360 },
      { type: BaseItem, var: "item6", x: 310, y: 360 },
      { type: RuneAttrBox, var: "attr5", x: 20, y: 494 },
      { type: RuneAttrBox, var: "attr6", x: 260, y: 494 },
      { type: BaseItem, var: "item7", x: 70, y: 570 },
      { type: BaseItem, var: "item8", x: 310, y: 570 },
    ],
  },
  { ...goldButton, var: "goBtn", x: 366, y: 972 },
  {
    type: "Box",
    var: "addBox",
    x: 110,
    y: 300,
    width: 500,
    height: 560,
    visible: false,
    child: [
      { ...dialogFrame, var: "addBg", left: 0, right: 0, top: 0, bottom: 0 },
      { ...note, text: "选择灵宝", y: 22, width: 500, align: "center", fontSize: 30, color: "#fff3d6", bold: true },
      { ...dialogClose, var: "closeAdd", x: 456, y: -12, mouseEnabled: true },
      { type: CustomList, var: "addList", x: 30, y: 88, width: 440, height: 440 },
      { ...note, var: "noneTxt", text: "没有所需的灵宝", y: 260, width: 500, align: "center", fontSize: 24 },
    ],
  },
]) {}
