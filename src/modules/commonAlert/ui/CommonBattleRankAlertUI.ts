/*
 * Lays out the result of a fight: a title picture and a description, then a table of players with
 * fixed headings, and a button to confirm. The headings belong to the dialog and not to the list,
 * so they stay put while the rows move.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CommonBattleRankAlertItem } from "../CommonBattleRankAlertItem";

/**
 * A heading's `x` is the list's 73 plus the column's place in the row: 73 + 7 = 80, 73 + 127 =
 * 200, 73 + 367 = 440.
 */
const head = { type: "Text", y: 316, align: "center", fontSize: 24, bold: true, color: "#ffd592" } as const;

/**
 * Four rows of 40 with gaps of 5 take 175 of the list's height of 178; further rows have to be
 * scrolled to.
 */
export class CommonBattleRankAlertUI extends layout(BaseDialog, { width: 720, height: 690 }, [
  {
    type: "Image",
    skin: "common/bg_jiesuan_dikuang.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 690,
    mouseEnabled: true,
  },
  { type: "Image", var: "imgTitle", skin: "jiesuan/font_bt_shengli.png", x: 200, y: 150, width: 320, height: 80 },
  { type: "Text", var: "txtDesc", y: 256, width: 720, align: "center", fontSize: 26, color: "#ffffff" },
  { type: "Image", skin: "common/img_tips_biaoti.png", x: 73, y: 308, width: 573, height: 44 },
  { ...head, text: "排名", langCode: 253003, x: 80, width: 120 },
  { ...head, text: "玩家", langCode: 253004, x: 200, width: 240 },
  { ...head, text: "伤害", langCode: 253005, x: 440, width: 200 },
  {
    type: "Box",
    var: "rankBox",
    x: 73,
    y: 362,
    width: 573,
    height: 178,
    child: [
      {
        type: "List",
        var: "list",
        width: 573,
        height: 178,
        repeatX: 1,
        spaceY: 5,
        vScrollBarSkin: "",
        cell: CommonBattleRankAlertItem,
      },
    ],
  },
  { ...goldButton, var: "btnSure", x: 260, y: 562, label: "确定" },
]) {}
