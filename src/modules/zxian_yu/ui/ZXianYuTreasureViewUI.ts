/*
 * Adds to the inherited treasure page a fortune line, five reward places, the claim button, the
 * warehouse box and two tabs. The warehouse starts hidden and spans 180 to 1140 in height, the
 * same area as the rewards at 700, so the panel shows it just for its own tab. The tabs at 112 lie
 * above that box and stay in reach on both pages.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame } from "../../ride/ui/pageParts";
import { TreasurePanel } from "../../treasure/TreasurePanel";
import { onPicture } from "../../treasure/ui/TreasureViewUI";

/**
 * At 200 wide, the tab at 150 ends at 350 and leaves 20 before the next at 370.
 */
const tab = { ...pageTab, y: 112, width: 200 } as const;
/**
 * Places lie 122 apart, 22 of it gap: place 1 starts at 60, place 5 at 548 and ends at 648. The
 * closed range of places together with "as const" keeps the names typed as fortune1 to fortune5
 * instead of plain strings, which the panel relies on when it picks a cell by number.
 */
const reward = (place: 1 | 2 | 3 | 4 | 5) =>
  ({
    type: "Box",
    x: 60 + (place - 1) * 122,
    y: 700,
    width: 100,
    height: 100,
    child: [
      { type: BaseItem, var: `fortune${place}` },
      { type: "Image", var: `ylqImg${place}`, skin: "common/img_common_yilingqu.png", y: 20, width: 100, height: 60 },
    ],
  }) as const;

/** The page of prayers, with the warehouse over it. */
export class ZXianYuTreasureViewUI extends layout(TreasurePanel, {}, [
  { ...onPicture, var: "blessTxt", x: 104, y: 634, width: 512 },
  reward(1),
  reward(2),
  reward(3),
  reward(4),
  reward(5),
  {
    ...jadeButton,
    var: "lingQuBtn",
    label: "领取",
    x: 580,
    y: 796,
    width: 110,
    height: 46,
    labelSize: 22,
    child: [{ ...redDot, var: "fuYuanRpImg", x: 92, y: -8 }],
  },
  {
    type: "Box",
    var: "bagBox",
    y: 180,
    width: 720,
    height: 960,
    mouseEnabled: true,
    visible: false,
    child: [
      { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 960 },
      { ...actionFrame, y: 10, height: 760 },
      { type: "Box", var: "itemBox", x: 54, y: 44, width: 620, height: 700 },
      {
        ...onPicture,
        var: "emptyTxt",
        text: "仓库空空如也，祈福所得会存放于此",
        x: 60,
        y: 360,
        width: 600,
        fontSize: 24,
      },
      { ...onPicture, text: "点击道具图标可进行选中，再次点击取消选中", x: 60, y: 786, width: 600 },
      { ...jadeButton, var: "getBtn", label: "取出", x: 130, y: 840 },
      { ...goldButton, var: "getAllBtn", label: "全部取出", x: 390, y: 840 },
    ],
  },
  { ...tab, var: "qiFuBtn", label: "祈福", x: 150, child: [{ ...redDot, var: "qiFuRpImg", x: 176, y: -6 }] },
  { ...tab, var: "cangKuBtn", label: "仙玉仓库", x: 370, child: [{ ...redDot, var: "cangKuImg", x: 176, y: -6 }] },
]) {}
