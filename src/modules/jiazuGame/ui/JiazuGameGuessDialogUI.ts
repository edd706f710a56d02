/*
 * Lays out a dialog in which pairings are listed under two tabs, each with its own red dot. A line
 * between tabs and list shows the cost of one guess, the award for a right one and the guesses
 * left. The list takes its rows from JiazuGameGuessItem, and the empty notice lies over the same
 * area, so the two are meant to take turns.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { heading, label, nobody, value } from "../../jiazu/ui/guildParts";
import { JiazuGameGuessItem } from "../JiazuGameGuessItem";

/**
 * Carries no skin or x: both icons share row and size, and each entry adds its own x.
 */
const coin = { type: "Image", y: 216, width: 40, height: 40 } as const;

/**
 * Each red dot sits 136 right of its tab and 10 above it, so a tab that moves must take its dot
 * along.
 */
export class JiazuGameGuessDialogUI extends layout(BaseDialog, { width: 660, height: 980 }, [
  { ...dialogFrame, width: 660, height: 980 },
  { ...dialogTitle, text: "联赛竞猜", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...pageTab, var: "btn1", x: 34, y: 94 },
  { ...redDot, var: "rp1", x: 170, y: 84 },
  { ...pageTab, var: "btn2", x: 196, y: 94 },
  { ...redDot, var: "rp2", x: 332, y: 84 },
  { ...heading, var: "nameTex", x: 36, y: 170, width: 200 },
  { ...label, var: "timeTex", x: 330, y: 172, width: 294, align: "right" },
  { ...label, text: "每次消耗", x: 36, y: 224, width: 100, fontSize: 22 },
  { ...coin, var: "costImg", x: 130 },
  { ...value, var: "costTex", x: 174, y: 224, width: 60, fontSize: 22 },
  { ...label, text: "猜中可得", x: 240, y: 224, width: 100, fontSize: 22 },
  { ...coin, var: "awardImg", x: 334 },
  { ...value, var: "awardTex", x: 378, y: 224, width: 60, fontSize: 22 },
  { ...label, text: "剩余次数", x: 470, y: 224, width: 100, fontSize: 22 },
  { ...value, var: "numTex", x: 570, y: 224, width: 60, fontSize: 22 },
  {
    type: "List",
    var: "list",
    x: 30,
    y: 270,
    width: 600,
    height: 670,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: JiazuGameGuessItem,
  },
  { type: "Box", var: "noImg", x: 130, y: 460, width: 400, height: 190, child: nobody("本场对阵尚未公布") },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: 1000, width: 400 },
]) {}
