/*
 * Lays out the reward preview, with one line of text above the space for the items and a second
 * below it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * As wide as the box between them, so both lines are centred on the same axis.
 */
const line = { type: "Text", width: 551, height: 30, align: "center", valign: "middle", fontSize: 22 } as const;

/**
 * The column starts at 84 and takes 30 + 15 + 413, so it ends at 542, just above Des_2 at 552.
 * Des_2 stands outside the column and keeps its place whatever the column holds.
 */
export class CommonBossRewordAlertUI extends layout(BaseDialog, { width: 661, height: 599 }, [
  { ...dialogFrame, width: 661, height: 599 },
  { ...dialogTitle, text: "粽子奖励", langCode: 255002, x: 130, width: 401 },
  {
    type: "VBox",
    var: "vBox",
    x: 55,
    y: 84,
    width: 551,
    space: 15,
    align: "center",
    child: [
      {
        ...line,
        var: "Des_1",
        text: "击败粽子时有几率获得以下奖励",
        langCode: 255004,
        color: "#ffd592",
      },
      { type: "Box", var: "boxList", width: 551, height: 413 },
    ],
  },
  { ...line, var: "Des_2", text: "夺得归属可以获得归属宝箱", langCode: 255003, x: 55, y: 552, color: "#2be45c" },
  { ...dialogHint, text: "点击空白处退出", langCode: 255001, x: 130, y: 616, width: 401 },
]) {}
