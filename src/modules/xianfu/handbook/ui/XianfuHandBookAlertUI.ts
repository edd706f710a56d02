/*
 * Lays out a 620 by 880 dialog: two pictures with a level line at the top, a story text, three
 * attribute rows on a panel, then a cost line and a button. It holds no logic and the class body
 * is empty. A part that carries a `var` becomes a member of that name, which other code fills.
 */
import { layout } from "../../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../../common/ui/dialogParts";
import { redDot } from "../../../common/ui/panelParts";
import { BaseDialog } from "../../../core/BaseDialog";

/**
 * The literal types survive into the template strings below, so attrTxt_0 to attrTxt_2 are known
 * to the compiler as members.
 */
const LINES = [0, 1, 2] as const;
/**
 * Spread first, so that keys written after it win: costTxt gets size 26 instead of 24, gainTxt
 * green instead of grey.
 */
const text = { type: "Text", fontSize: 24, bold: true, color: "#b8bfc9" } as const;

export class XianfuHandBookAlertUI extends layout(BaseDialog, { width: 620, height: 880 }, [
  { ...dialogFrame, width: 620, height: 840 },
  { ...dialogTitle, width: 620 },
  { ...dialogClose, x: 552, y: 14 },
  { type: "Image", var: "groundImg", x: 60, y: 92, width: 500, height: 305 },
  { type: "Image", var: "beastImg", x: 165, y: 96, width: 290, height: 260 },
  {
    type: "Text",
    var: "lvTxt",
    x: 60,
    y: 352,
    width: 500,
    align: "center",
    fontSize: 28,
    bold: true,
    color: "#ffe9b8",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  {
    type: "Text",
    var: "storyTxt",
    x: 60,
    y: 412,
    width: 500,
    fontSize: 22,
    color: "#b8bfc9",
    wordWrap: true,
    leading: 8,
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 60,
    y: 490,
    width: 500,
    height: 144,
  },
  ...LINES.flatMap((i) => {
    // Rows stand at 506, 544 and 582. The panel behind them ends at 634, so a fourth row at 620
    // would run out of it.
    const y = 506 + i * 38;
    return [
      { ...text, var: `attrTxt_${i}`, x: 88, y },
      {
        type: "Image",
        var: `arrImg_${i}`,
        skin: "common/icon_common_jiantougreen.png",
        x: 350,
        y: y + 2,
        width: 22,
        height: 24,
      },
      { ...text, var: `gainTxt_${i}`, x: 384, y, color: "#2be45c" },
    ] as const;
  }),
  { type: "Image", var: "pageImg", x: 222, y: 652, width: 50, height: 50 },
  { ...text, var: "costTxt", x: 282, y: 664, width: 240, fontSize: 26 },
  { ...goldButton, var: "upBtn", x: 210, y: 724, child: [{ ...redDot, var: "redImg", x: 182, y: -8 }] },
  { type: "Image", var: "maxImg", skin: "common/img_common_yimanji.png", x: 244, y: 700, width: 132, height: 76 },
  { ...dialogHint, y: 850, width: 620 },
]) {}
