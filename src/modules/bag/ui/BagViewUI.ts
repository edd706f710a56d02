/*
 * Builds the bag's page as a declared tree: a scrolling row of tabs, a grid of BagItem cells and a
 * foot with forging, recycling and the room bar. The constants above the class hold what repeated
 * nodes share, and each node spreads one of them and then adds its own place and name. Nodes with
 * a `var` are the ones a subclass fills or listens to; contents, counts and red dots are not set
 * here.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BagItem } from "../BagItem";

/**
 * Seven tabs of 124 make at least 868, more than the 660 of btnPanel, which is why the row lies in
 * a panel that scrolls sideways.
 */
const tab = { ...pageTab, width: 124 } as const;
/**
 * Dots start hidden, so a page that never sets one shows none.
 */
const dot = { type: "Image", skin: "common/icon_common_hongdian.png", visible: false } as const;
/**
 * On a tab of 124 the dot sits near the right end, lifted 2 above the top edge.
 */
const tabDot = { ...dot, x: 102, y: -2 } as const;
/**
 * Fits the foot's buttons, which are 180 wide; another button width needs another x.
 */
const buttonDot = { ...dot, x: 160, y: -8 } as const;
/**
 * White with a dark stroke, as these numbers lie over both the filled and the empty part of the
 * room bar.
 */
const roomText = {
  type: "Text",
  font: "SimHei",
  fontSize: 22,
  bold: true,
  color: "#ffffff",
  stroke: 2,
  strokeColor: "#0a1416",
} as const;
const capacityText = { type: "Text", font: "SimHei", fontSize: 26, color: "#b8bfc9" } as const;

/**
 * The tabs are named item0 to item6 without a gap, in the order they stand in. roomBar lies 5
 * inside its track on each side (109 against 104, 300 against 310), so 300 is the width of a full
 * bar. The two forge dots share one place inside separate boxes, so either can be hidden with its
 * box while the dot keeps its own state.
 */
export class BagViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "背包", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  {
    type: "Image",
    var: "gridBg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 194,
    width: 672,
    height: 848,
  },
  {
    type: "Panel",
    var: "btnPanel",
    x: 30,
    y: 130,
    width: 660,
    height: 66,
    hScrollBarSkin: "",
    child: [
      {
        type: "Tab",
        var: "tab",
        y: 8,
        child: [
          { ...tab, var: "propBtn", name: "item0", label: "道具", child: [{ ...tabDot, var: "itemRPImg" }] },
          { ...tab, var: "equipBtn", name: "item1", label: "装备", child: [{ ...tabDot, var: "equipRpImg" }] },
          { ...tab, var: "gemBtn", name: "item2", label: "宝石" },
          { ...tab, var: "magicWeaponBtn", name: "item3", label: "外观" },
          { ...tab, var: "beastBtn", name: "item4", label: "异兽", child: [{ ...tabDot, var: "beastRpImg" }] },
          { ...tab, var: "fivewalkBtn", name: "item5", label: "五行" },
          { ...tab, var: "sixBtn", name: "item6", label: "六道" },
        ],
      },
    ],
  },
  {
    type: "List",
    var: "list",
    x: 70,
    y: 210,
    width: 600,
    height: 821,
    spaceX: 20,
    spaceY: 3,
    vScrollBarSkin: "",
    selectEnable: true,
    cell: BagItem,
  },
  {
    type: "Box",
    var: "footBox",
    child: [
      {
        type: "Box",
        var: "equipBox",
        x: 36,
        y: 1084,
        child: [
          {
            ...jadeButton,
            var: "dzBtn",
            width: 180,
            height: 62,
            label: "打造",
            child: [
              { type: "Box", var: "equipForgeDot", child: [{ ...buttonDot, var: "rpImg1" }] },
              { type: "Box", var: "beastForgeDot", child: [{ ...buttonDot, var: "rpImg2" }] },
            ],
          },
          {
            ...goldButton,
            var: "fjBtn",
            x: 196,
            width: 180,
            height: 62,
            label: "分解",
            child: [{ ...buttonDot, var: "rpImg3" }],
          },
        ],
      },
      {
        ...cinnabarButton,
        var: "recycleBtn",
        x: 504,
        y: 1084,
        width: 180,
        height: 62,
        label: "一键回收",
        child: [{ ...buttonDot, var: "recycleRpImg" }],
      },
      { ...capacityText, text: "容量", x: 40, y: 1050 },
      {
        type: "Image",
        skin: "common/pro_common_jindubg.png",
        sizeGrid: "10,14,10,14",
        x: 104,
        y: 1050,
        width: 310,
        height: 30,
      },
      {
        type: "Image",
        var: "roomBar",
        skin: "common/pro_common_jindu.png",
        sizeGrid: "8,12,8,12",
        x: 109,
        y: 1055,
        width: 300,
        height: 20,
      },
      {
        type: "HBox",
        x: 104,
        y: 1050,
        width: 310,
        height: 30,
        align: "middle",
        child: [
          { ...roomText, var: "countTxt", width: 148, align: "right" },
          { ...roomText, var: "capacityTxt" },
        ],
      },
      {
        type: "Image",
        var: "addBtn",
        skin: "common/img_shuzhi_jiahao.png",
        x: 424,
        y: 1045,
        width: 40,
        height: 40,
        mouseEnabled: true,
      },
    ],
  },
]) {}
