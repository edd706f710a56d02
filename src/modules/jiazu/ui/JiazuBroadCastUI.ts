/*
 * Lays out the dialog of guild activities: four rows made from one table, and below them a box for
 * the guild's sect. That box comes in two forms at the same place, one to tap for a choice and one
 * with a line of text. Neither is hidden here, so the code that uses the layout has to show one
 * and hide the other.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ground, heading, label, value } from "./guildParts";

/**
 * Name of the image in the view, its file under `resources/icon/tab`, the title, and the line
 * below it. A renamed image must be renamed wherever the view is used.
 */
const activities = [
  ["imgIcon1", "icon_jiazuweilie1", "帮会围猎", "每日05:00重置，同讨粽子王"],
  ["imgIcon2", "icon_houtai1", "帮会答题", "每晚同场竞答，答对越多越好"],
  ["imgIcon3", "icon_jiazuliansai1", "帮会联赛", "周二、四、六、日晚，争夺据点"],
  ["imgIcon4", "icon_jiazupaidui1", "帮会派对", "温泉共浴，挂机得经验"],
] as const;

export class JiazuBroadCastUI extends layout(BaseDialog, { width: 640, height: 800 }, [
  { ...dialogFrame, width: 640, height: 800 },
  { ...dialogTitle, text: "帮会活动", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  ...activities.flatMap(([name, icon, title, about], i) => {
    // Rows begin at 100, 216, 332 and 448, with 8 between them. The last one ends at 556, just
    // above the sect's heading at 580; a fifth would run into it.
    const y = 100 + i * 116;
    return [
      { ...ground, x: 34, y, width: 572, height: 108 },
      { type: "Image", var: name, skin: `resources/icon/tab/${icon}.png`, x: 54, y: y + 12, width: 84, height: 84 },
      { ...heading, text: title, x: 160, y: y + 20, width: 400 },
      { ...label, text: about, x: 160, y: y + 60, width: 430, fontSize: 22 },
    ] as const;
  }),
  { ...heading, text: "帮会门派", x: 40, y: 580, width: 400 },
  {
    type: "Box",
    var: "goSixChoose",
    x: 34,
    y: 620,
    width: 572,
    height: 130,
    mouseEnabled: true,
    child: [
      { ...ground, width: 572, height: 130 },
      { type: "Image", var: "imgSixIcon", x: 24, y: 15, width: 100, height: 100 },
      { ...heading, var: "txtSixName", x: 150, y: 26, width: 300, color: "#fff3d6" },
      { ...label, text: "点击更换门派，为帮会指明方向", x: 150, y: 74, width: 400, fontSize: 22 },
      { ...redDot, var: "rp", x: 548, y: -8 },
    ],
  },
  {
    type: "Box",
    var: "goSixChooseEmpty",
    x: 34,
    y: 620,
    width: 572,
    height: 130,
    child: [
      { ...ground, width: 572, height: 130 },
      { ...value, var: "txtCd", y: 52, width: 572, align: "center" },
    ],
  },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 820, width: 400 },
]) {}
