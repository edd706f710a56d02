import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { BagItem } from "../BagItem";

const tab = {
  type: "Button",
  skin: "common/btn_common_yeqian.png",
  stateNum: 2,
  width: 124,
  height: 58,
  labelSize: 26,
  labelBold: true,
  labelColors: "#ffffff,#ffffff,#382b25",
} as const;
const dot = { type: "Image", skin: "common/icon_common_hongdian.png", visible: false } as const;
const tabDot = { ...dot, x: 102, y: -2 } as const;
const buttonDot = { ...dot, x: 160, y: -8 } as const;
const capacityText = { type: "Text", font: "SimHei", fontSize: 26, color: "#b8bfc9" } as const;

export class BagViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "背包", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 194,
    width: 672,
    height: 876,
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
    height: 845,
    spaceX: 20,
    spaceY: 3,
    vScrollBarSkin: "",
    selectEnable: true,
    cell: BagItem,
  },
  {
    type: "Box",
    var: "equipBox",
    x: 36,
    y: 1078,
    child: [
      {
        ...jadeButton,
        var: "dzBtn",
        width: 180,
        height: 66,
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
        height: 66,
        label: "分解",
        child: [{ ...buttonDot, var: "rpImg3" }],
      },
    ],
  },
  {
    type: "HBox",
    right: 36,
    y: 1092,
    height: 40,
    space: 2,
    align: "middle",
    child: [
      { ...capacityText, text: "容量：" },
      { ...capacityText, var: "countTxt", color: "#FEFEFE" },
      { ...capacityText, var: "capacityTxt" },
      { type: "Image", var: "addBtn", skin: "common/img_shuzhi_jiahao.png", width: 40, height: 40, mouseEnabled: true },
    ],
  },
]) {}
