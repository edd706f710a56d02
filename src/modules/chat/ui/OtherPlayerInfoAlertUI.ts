/*
 * Lays out the large dialog about another player, with three tabs over three page boxes. The boxes
 * baseBox, skinBox and moreBox lie on the same rectangle and none is hidden here, so the class
 * that extends this must show one at a time. The base page holds equipment, figure, ranks and two
 * compare buttons, the skin page a button column beside a figure area, and the last page starts
 * empty.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { CompPower } from "../../widgets/CompPower";
import { CompShenJia } from "../../widgets/CompShenJia";

/**
 * The rectangle shared by the three pages. It begins below the tabs and ends at 152 + 908 = 1060,
 * 30 above the bottom of the dialog.
 */
const BODY = { y: 152, width: 700, height: 908 } as const;
/**
 * A stretched background panel that gets its place and size where it is used.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * Caption of one rank. Four of them, 160 wide, stand edge to edge at 30, 190, 350 and 510, so a
 * wider caption would overlap its neighbour.
 */
const rankName = { type: "Text", y: 612, width: 160, align: "center", fontSize: 20, color: "#b8bfc9" } as const;
/**
 * Keeps the width and centring of the caption, so the value stays right under it when the caption
 * is changed.
 */
const rank = { ...rankName, y: 642, fontSize: 26, bold: true, color: "#ffd592" } as const;
/**
 * The two compare buttons stand at 150 and 370, which leaves 150 free on both sides of the 700
 * wide page.
 */
const compare = { type: "Image", skin: "common/btn_common_lv.png", y: 850, width: 180, height: 58 } as const;
/**
 * Added as a child of the button, so its place counts from the button's corner and its width has
 * to match the button's 180.
 */
const compareTxt = {
  type: "Text",
  y: 13,
  width: 180,
  align: "center",
  fontSize: 24,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#1c1310",
} as const;

/**
 * The roleBox and figureBox take no mouse input, which keeps a model from catching presses meant
 * for what lies beneath it, such as the equipment. The emptyTxt starts hidden and has no text yet,
 * so both must be set when a page has nothing to show.
 */
export class OtherPlayerInfoAlertUI extends layout(BaseDialog, { width: 700, height: 1090 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, var: "txtTitle", x: 150, width: 400 },
  { ...dialogClose, x: 654, y: -12 },
  { ...pageTab, var: "btnBase", label: "基础", x: 106, y: 88 },
  { ...pageTab, var: "btnSkin", label: "外观", x: 273, y: 88 },
  { ...pageTab, var: "btnMore", label: "更多", x: 440, y: 88 },
  {
    type: "Box",
    var: "baseBox",
    ...BODY,
    child: [
      { ...well, x: 20, width: 660, height: 500 },
      { type: "Image", skin: "common/img_common_guangxiao.png", x: 160, y: 60, width: 380, height: 380 },
      { type: "Box", var: "equipBox", width: 700, height: 460, mouseThrough: true },
      { type: "Box", var: "roleBox", x: 350, y: 400, mouseEnabled: false },
      { type: "HTMLDivElement", var: "nameTxt", x: 130, y: 14, width: 440, height: 34, mouseEnabled: false },
      { type: "Image", var: "titleImg", x: 260, y: 52, width: 180, height: 54 },
      { type: CompPower, var: "compPower", centerX: 0, y: 428 },
      { type: CompShenJia, var: "compSHenjia", x: 24, y: 528, scaleX: 0.8, scaleY: 0.8 },
      { type: "Box", var: "partnerPanel", x: 238, y: 518 },
      { type: BaseItem, var: "moneyCatImg", x: 458, y: 516, scaleX: 0.7, scaleY: 0.7 },
      { type: BaseItem, var: "fightTalismanImg", x: 532, y: 516, scaleX: 0.7, scaleY: 0.7 },
      { type: BaseItem, var: "glovesBtn", x: 606, y: 516, scaleX: 0.7, scaleY: 0.7 },
      { ...well, x: 20, y: 604, width: 660, height: 78 },
      { ...rankName, x: 30, text: "战力榜" },
      { ...rank, var: "rankTxt_1", x: 30 },
      { ...rankName, x: 190, text: "等级榜" },
      { ...rank, var: "rankTxt_2", x: 190 },
      { ...rankName, x: 350, text: "倒斗榜" },
      { ...rank, var: "rankTxt_3", x: 350 },
      { ...rankName, x: 510, text: "通天塔" },
      { ...rank, var: "rankTxt_4", x: 510 },
      { ...well, x: 20, y: 692, width: 660, height: 146 },
      { type: "Box", var: "baseinfoBox", x: 44, y: 706, width: 612, height: 120 },
      {
        ...compare,
        var: "powerImg",
        x: 150,
        mouseEnabled: true,
        child: [{ ...compareTxt, text: "战力对比" }],
      },
      {
        ...compare,
        var: "levelImg",
        x: 370,
        mouseEnabled: true,
        child: [{ ...compareTxt, text: "等级对比" }],
      },
    ],
  },
  {
    type: "Box",
    var: "skinBox",
    ...BODY,
    child: [
      { type: "Box", var: "btnBox", x: 16, width: 150, height: 908 },
      { ...well, x: 174, width: 510, height: 900 },
      {
        type: "Box",
        var: "figureBox",
        x: 174,
        width: 510,
        height: 900,
        mouseEnabled: false,
      },
      {
        type: "Box",
        var: "fashionAttrBox",
        x: 204,
        y: 24,
        width: 450,
        child: [
          { type: "HTMLDivElement", var: "countHtml", width: 450, mouseEnabled: false },
          { type: "HTMLDivElement", var: "fightHtml", y: 400, width: 450, mouseEnabled: false },
        ],
      },
      { type: "Box", var: "cardBox", x: 187, y: 16, width: 484, height: 868 },
      {
        type: "Text",
        var: "emptyTxt",
        x: 174,
        y: 420,
        width: 510,
        align: "center",
        fontSize: 24,
        color: "#b8bfc9",
        visible: false,
      },
    ],
  },
  { type: "Box", var: "moreBox", ...BODY },
  { ...dialogHint, x: 150, bottom: -44, width: 400 },
]) {}
