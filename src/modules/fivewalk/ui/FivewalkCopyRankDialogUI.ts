/*
 * Lays out a 700 by 1000 ranking dialog and the two kinds of row for its lists. Many of its parts
 * share one place: `box1` and `box2` hold tabs on the same line, the three lists cover each other,
 * and `ownBox` and `numBox` both sit at y 848. Only one of each set can be read at a time, so
 * whoever drives the dialog has to choose which one shows. The list entries name no row class
 * here; both row classes are 620 wide, as the lists are.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Zone } from "../messages";
import { line, outlined, plate } from "./realmParts";

/** A place with what it brings, and who holds it, if the list tells. */
export interface RankedPlace {
  readonly row: RowOf<"rank_email">;
  /**
   * One pair instead of two fields, so a name and its floors are either both there or both
   * missing. Check for null before taking it apart.
   */
  readonly holder: readonly [name: string, floors: number] | null;
  /** Players are ranked by what they have summed up. */
  readonly sum: string;
  readonly isNamed: boolean;
}

/**
 * `rankTex` and `rankImg` share the middle x 62, so a number can stand on the picture or in its
 * stead. `noTex` runs across the space of `name` and `numTex` and is legible only while those are
 * empty or hidden. `items` is scaled by 0.74, so its 340 take about 252 and end near 582, inside
 * the row.
 */
export class FivewalkRankRowUI extends layout(ItemRender<RankedPlace>, { width: 620, height: 108 }, [
  { type: "Image", var: "bg", width: 620, height: 108 },
  { type: "Image", var: "rankImg", x: 26, y: 18, width: 72, height: 72 },
  { ...outlined, var: "rankTex", x: 4, y: 36, width: 116, align: "center", fontSize: 30 },
  { ...line, var: "name", x: 130, y: 20, width: 200, color: "#ffffff" },
  { type: "HTMLDivElement", var: "numTex", x: 130, y: 58, width: 200, height: 28, mouseEnabled: false },
  { ...line, var: "noTex", x: 126, y: 36, width: 190, fontSize: 20, color: "#ef8a72" },
  { type: "Box", var: "items", x: 330, y: 18, width: 340, height: 100, scaleX: 0.74, scaleY: 0.74 },
]) {}

/** A zone and who stands for it; null where none has a place yet. */
export class FivewalkZoneRowUI extends layout(ItemRender<Zone>, { width: 620, height: 132 }, [
  { type: "Image", var: "bgImg", width: 620, height: 132 },
  { type: "Image", var: "rankImg", x: 20, y: 24, width: 84, height: 84 },
  { type: CompHead, var: "compHead", x: 132, y: 18, scaleX: 0.84, scaleY: 0.84 },
  { ...outlined, var: "crossName", x: 246, y: 26, width: 220, fontSize: 26 },
  { ...line, var: "roleName", x: 246, y: 70, width: 220, color: "#ffffff" },
  { ...outlined, var: "numTex", x: 470, y: 48, width: 130, align: "center", fontSize: 26, color: "#ffd592" },
]) {}

/**
 * `y` comes after the spread so that it wins over one in `pageTab`. The tabs add their own x: 166
 * apart for the two in `box1`, 169 apart for the three in `box2`.
 */
const tab = { ...pageTab, y: 84 } as const;
/**
 * Neither this nor the three entries made from it set an x, so the headings lie on top of each
 * other at the left edge until they are placed.
 */
const heading = { ...line, y: 206, width: 120, align: "center", fontSize: 22, color: "#ffd592" } as const;
/**
 * With the height of 580 that each list adds, the rows end at y 824, 12 above the lower edge of
 * `listBg` at 836.
 */
const list = {
  type: "List",
  x: 40,
  y: 244,
  width: 620,
  repeatX: 1,
  spaceY: 4,
  vScrollBarSkin: "",
} as const;
/**
 * The numbers go on from the tabs `btn1` to `btn5`, while pictures and places count afresh: 6
 * gives `btn6`, picture 1 and x 0, and 9 gives `btn9`, picture 4 and x 318. The cast keeps the one
 * exact name in the type; without it the name would widen and the buttons could not be told apart
 * by type.
 */
const zoneTab = <I extends 6 | 7 | 8 | 9>(i: I) =>
  ({
    type: "Button",
    var: `btn${i}` as `btn${I}`,
    skin: `wuxinghuanjing/btn_wxhj_qu${i - 5}.png`,
    stateNum: 1,
    x: 106 * (i - 6),
    width: 96,
    height: 46,
    child: [
      {
        type: "Image",
        name: "light",
        skin: "common/frame_common_xianzhong.png",
        sizeGrid: "20,20,20,20",
        x: -4,
        y: -4,
        width: 104,
        height: 54,
      },
    ],
  }) as const;

/**
 * `curTex` is as wide as a zone tab and has no x, so it stands above `btn6` at first; an x of 106
 * for each further tab moves it over that one. `ownBox` and `numBox` use the same four columns, so
 * their texts line up when one takes the place of the other.
 */
export class FivewalkCopyRankDialogUI extends layout(BaseDialog, { width: 700, height: 1000 }, [
  { ...dialogFrame, var: "frameImg", width: 700, height: 1000 },
  {
    type: "Text",
    var: "topTex",
    x: 150,
    y: 20,
    width: 400,
    height: 44,
    align: "center",
    valign: "middle",
    fontSize: 34,
    bold: true,
    color: "#fff3d6",
    stroke: 3,
    strokeColor: "#2a1608",
  },
  { ...dialogClose, x: 654, y: -12 },
  { ...plate, var: "listBg", x: 30, y: 198, width: 640, height: 638 },
  {
    type: "Box",
    var: "box1",
    child: [
      { ...tab, var: "btn1", label: "个人排行", x: 190 },
      { ...tab, var: "btn2", label: "帮会排行", x: 356 },
    ],
  },
  {
    type: "Box",
    var: "box2",
    child: [
      { ...tab, var: "btn3", label: "战区排行", x: 104 },
      { ...tab, var: "btn4", label: "个人奖励", x: 273 },
      { ...tab, var: "btn5", label: "帮会奖励", x: 442 },
    ],
  },
  {
    type: "Box",
    var: "rankBox",
    x: 142,
    y: 148,
    child: [
      zoneTab(6),
      zoneTab(7),
      zoneTab(8),
      zoneTab(9),
      {
        ...outlined,
        var: "curTex",
        text: "本战区",
        y: -20,
        width: 96,
        align: "center",
        fontSize: 18,
        color: "#2be45c",
      },
    ],
  },
  { ...heading, var: "topTex1" },
  { ...heading, var: "topTex2" },
  { ...heading, var: "topTex3" },
  { ...list, var: "list1", height: 580 },
  { ...list, var: "list2", height: 580 },
  { ...list, var: "list3", height: 580 },
  {
    type: "Box",
    var: "ownBox",
    y: 848,
    child: [
      { ...line, var: "nameTex1", x: 60, width: 120 },
      { ...line, var: "myTex", x: 176, width: 160, bold: true },
      { ...line, var: "nameTex2", x: 400, width: 120 },
      { ...line, var: "parmTex", x: 516, width: 140, bold: true },
    ],
  },
  {
    type: "Box",
    var: "numBox",
    y: 848,
    child: [
      { ...line, var: "zq1", text: "战区排名:", x: 60, width: 120 },
      { ...line, var: "zqRank", x: 176, width: 160, bold: true },
      { ...line, var: "zq2", text: "战区层数:", x: 400, width: 120 },
      { ...line, var: "zqNum", x: 516, width: 140, bold: true },
    ],
  },
  { type: "HTMLDivElement", var: "desTex1", x: 40, y: 892, width: 620, height: 28, mouseEnabled: false },
  { type: "HTMLDivElement", var: "desTex2", x: 40, y: 926, width: 620, height: 28, mouseEnabled: false },
  { ...dialogHint, text: "点击空白区域关闭", x: 150, y: 1016, width: 400 },
]) {}
