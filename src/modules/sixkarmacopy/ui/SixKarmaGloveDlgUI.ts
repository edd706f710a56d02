/*
 * Describes a window with two pages under two tabs. Both pages are boxes at the same place and of
 * the same size, and the second starts hidden, so switching a tab means showing one box and hiding
 * the other. The parts inside a page are placed from the corner of their box, not of the window.
 * The first page holds the might bar, the list of sects and the details of the chosen one; the
 * second holds two reward lists of the same shape.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { SixKarmaGloveItem } from "../SixKarmaGloveItem";
import { SixKarmaGloveRewardItem } from "../SixKarmaGloveRewardItem";
import { mightBar, note, outlined, plate, value } from "./pathParts";

/**
 * The height fits three rows exactly: 3 × 106 for SixKarmaGloveRewardItemUI and 2 gaps of 6 make
 * 330. Change the row height or the gap and a row is cut off. `var` and `y` are left for each list
 * to add.
 */
const rewards = {
  type: "List",
  x: 0,
  width: 600,
  height: 330,
  repeatX: 1,
  spaceY: 6,
  cell: SixKarmaGloveRewardItem,
} as const;
/**
 * Heading of a reward list, 30 high. Set at 4 and 396, it ends 10 above the lists at 44 and 436.
 */
const side = { ...note, x: 4, width: 300, fontSize: 24, color: "#ffd592" } as const;

/**
 * `mightBar` brings its own `var` names, so it can stand only once in a layout. Its bar runs from
 * 86 to 600, the right edge of the page, and the cost text after it covers the same stretch. The
 * sect list has room for six rows without scrolling: 6 × 79 and 5 gaps of 4 make 494 of its 500.
 */
export class SixKarmaGloveDlgUI extends layout(BaseDialog, { width: 680, height: 1080 }, [
  { ...dialogFrame, width: 680, height: 1080 },
  { ...dialogTitle, text: "六派助威", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Button", var: "btnRule", skin: "common/btn_common_wenhao.png", x: 34, y: 18, width: 46, height: 46 },
  { ...pageTab, var: "btnSoul", label: "助威", x: 180, y: 84 },
  { ...pageTab, var: "btnReward", label: "奖励", x: 346, y: 84 },
  {
    type: "Box",
    var: "goContentSoul",
    x: 40,
    y: 156,
    width: 600,
    height: 890,
    child: [
      { ...note, text: "威势值", width: 80 },
      ...mightBar(86, 1, 514),
      { ...value, ...outlined, var: "txtCostValue1", x: 86, width: 514, align: "center", fontSize: 22 },
      {
        type: "List",
        var: "listGlove",
        y: 44,
        width: 600,
        height: 500,
        repeatX: 1,
        spaceY: 4,
        selectEnable: true,
        cell: SixKarmaGloveItem,
      },
      { ...plate, y: 558, width: 600, height: 184 },
      { type: BaseItem, var: "item", x: 24, y: 592 },
      { ...value, var: "txtSeleveGloveName", x: 146, y: 574, width: 240, fontSize: 26, color: "#ffe9b8" },
      { ...note, text: "助威第一", x: 146, y: 612, width: 100 },
      { ...value, var: "txtTopPlayerName", x: 240, y: 612, width: 210, fontSize: 22 },
      { type: "HTMLDivElement", var: "txtDesc", x: 146, y: 652, width: 436, height: 70, mouseEnabled: false },
      {
        type: "Button",
        var: "myBuff",
        skin: "common/btn_common_lv.png",
        label: "六派威势",
        x: 452,
        y: 572,
        width: 130,
        height: 50,
        labelSize: 22,
        labelBold: true,
        labelColors: "#ffffff",
      },
      { ...note, text: "今日剩余助威", x: 150, y: 754, width: 160, align: "right" },
      { ...value, var: "txtSoulNum", x: 320, y: 754, width: 120 },
      { ...jadeButton, var: "btnBuff", label: "增幅", x: 70, y: 796 },
      { ...goldButton, var: "btnGo", label: "前往助威", x: 330, y: 796 },
    ],
  },
  {
    type: "Box",
    var: "goContentReward",
    x: 40,
    y: 156,
    width: 600,
    height: 890,
    visible: false,
    child: [
      { ...side, text: "南派", y: 4 },
      { ...rewards, var: "listReward1", y: 44 },
      { ...side, text: "北派", y: 396 },
      { ...rewards, var: "listReward2", y: 436 },
      {
        ...note,
        text: "每日前5次助威，可得所助一派的奖励",
        y: 796,
        width: 600,
        align: "center",
      },
    ],
  },
  { ...dialogHint, x: 140, y: 1094, width: 400 },
]) {}
