/*
 * Lays out the ranking dialog from top to bottom: title, column heads, a box for the list, the
 * player's own line and the confirm button. The box stays empty here, and ThreeWorldsRankPanel
 * puts its list into it. The texts for title, place and damage are starting values that the panel
 * overwrites on each update.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Base of the dialog's texts; each entry spreads it and then overrides what differs.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Column heads share one height above the list and line up with the row's parts: the list starts
 * at x 70 and the name at 84 within a row, so its head stands at 154.
 */
const head = { ...text, y: 280, color: "#ffd592" } as const;

/** A ranking with the player's own place below it. */
export class ThreeWorldsRankUI extends layout(BaseDialog, { width: 720, height: 864 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/bg_jiesuan_dikuang.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 864,
    mouseEnabled: true,
  },
  { type: "Image", skin: "jiesuan/font_shanghaipaihang.png", x: 230, y: 164, width: 260, height: 56 },
  { ...dialogClose, x: 650, y: 196 },
  {
    ...text,
    var: "titleTxt",
    text: "上期排名奖励",
    langCode: 1044002,
    x: 160,
    y: 246,
    width: 400,
    align: "center",
    fontSize: 24,
    color: "#ffffff",
  },
  { ...head, text: "排名", langCode: 1044003, x: 70, width: 80, align: "center" },
  { ...head, text: "信息", langCode: 1044004, x: 154, width: 200 },
  { ...head, var: "awardTxt", text: "奖励", langCode: 1044005, x: 570, width: 80, align: "center" },
  { type: "Box", var: "listBox", x: 70, y: 316, width: 580, height: 344 },
  {
    type: "Image",
    skin: "zujian/img_tysl_jsk.png",
    sizeGrid: "12,20,12,20",
    x: 70,
    y: 666,
    width: 580,
    height: 48,
  },
  { ...text, var: "myRankTxt", text: "我的排名：未上榜", langCode: 1044006, x: 90, y: 673, width: 270 },
  { ...text, var: "myDamageTxt", text: "我的伤害：0", langCode: 1044007, x: 360, y: 673, width: 270, align: "right" },
  { ...goldButton, var: "okBtn", label: "确定", langCode: 1044001, x: 260, y: 720, height: 60 },
  { ...dialogHint, x: 160, y: 880, width: 400 },
]) {}
