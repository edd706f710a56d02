/*
 * Lays out a 720 by 1280 page with the day's activity on top and an empty box for the task list
 * below. The activity part is a bar with four chests standing on it, generated in a loop so that a
 * chest, its tick, its red dot and its amount move together. The named members are filled by other
 * code.
 */
import { layout } from "../../../../engine/layout/layout";
import { panelGround, redDot } from "../../../common/ui/panelParts";
import { BaseView } from "../../../core/BaseView";

const GRADES = [0, 1, 2, 3] as const;
/**
 * These follow from the bar, which runs from 52 to 620: a quarter of its 568 is STEP, 142. A chest
 * is 92 wide, so LEFT puts the first centre at 148 + 46 = 194, which is 52 + 142. If the bar is
 * moved or resized, both have to change with it.
 */
const [LEFT, STEP, BAR_Y] = [148, 142, 268];

const text = { type: "Text", bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

export class XianfuTaskViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "pankou/bg_renwu.jpg" },
  { type: "Text", var: "titleTxt", text: "仙府任务", bold: true },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 28,
    y: 112,
    width: 664,
    height: 216,
  },
  { ...text, text: "今日活跃", x: 52, y: 130, fontSize: 24, color: "#ffd592" },
  { ...text, var: "activityTxt", x: 166, y: 126, fontSize: 30, color: "#ffffff" },
  {
    type: "Image",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "4,8,4,8",
    x: 52,
    y: BAR_Y,
    width: 568,
    height: 20,
  },
  {
    type: "Image",
    var: "activityBar",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "4,8,4,8",
    x: 54,
    y: BAR_Y + 2,
    width: 564,
    height: 16,
  },
  ...GRADES.flatMap((i) => {
    // Gives 148, 290, 432 and 574. The chests are evenly spaced whatever amounts needTxt names, so
    // a bar filled in plain proportion meets them only if those amounts are even steps too.
    const x = LEFT + i * STEP;
    return [
      {
        type: "Image",
        var: `chestImg_${i}`,
        skin: "pankou/icon_huoyue_xiang.png",
        x,
        y: BAR_Y - 86,
        width: 92,
        height: 86,
      },
      {
        type: "Image",
        var: `takenImg_${i}`,
        skin: "common/img_common_gou.png",
        x: x + 26,
        y: BAR_Y - 62,
        width: 44,
        height: 44,
      },
      { ...redDot, var: `chestRed_${i}`, x: x + 72, y: BAR_Y - 90 },
      {
        ...text,
        var: `needTxt_${i}`,
        x: x - 10,
        y: BAR_Y + 24,
        width: 112,
        fontSize: 20,
        align: "center",
        color: "#b8bfc9",
      },
    ] as const;
  }),
  { type: "Box", var: "listBox", x: 28, y: 340, width: 664, height: 788 },
]) {}
