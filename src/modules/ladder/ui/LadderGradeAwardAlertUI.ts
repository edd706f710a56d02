/*
 * Lays out one dialog that serves three tabs of rewards: by rank, by grade and by day. Each tab
 * has its own header box, while the list area and the tip line below are shared.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * The three headers take this same spot, so just one may be visible at a time or their captions
 * overlap.
 */
const head = { type: "Box", y: 168, width: 600, height: 30 } as const;
const label = { ...text, bold: true, color: "#ffd592", align: "center", width: 180 } as const;

/**
 * The header ends at 168 + 30 = 198 and listBox begins at 204. The box is laid out empty and must
 * be filled by code; its width of 600 matches the award rows.
 */
export class LadderGradeAwardAlertUI extends layout(BaseDialog, { width: 660, height: 960 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 120, width: 420 },
  { ...dialogClose, x: 614, y: -12 },
  { ...pageTab, var: "rankBtn", label: "排行", x: 40, y: 98 },
  { ...pageTab, var: "gradeBtn", label: "段位", x: 200, y: 98 },
  { ...pageTab, var: "dailyBtn", label: "每日", x: 360, y: 98 },
  {
    ...head,
    var: "rankTitleBg",
    child: [
      { ...label, text: "名次", x: 10 },
      { ...label, text: "奖励", x: 300 },
    ],
  },
  {
    ...head,
    var: "gradeTitleBG",
    child: [
      { ...label, text: "段位", x: 50 },
      { ...label, text: "晋级奖励", x: 320 },
    ],
  },
  {
    ...head,
    var: "dailyTitleBg",
    child: [
      { ...label, text: "段位", x: 80 },
      { ...label, text: "每日荣誉", x: 400 },
    ],
  },
  { type: "Box", var: "listBox", x: 30, y: 204, width: 600, height: 680 },
  { ...text, var: "TipText", y: 902, width: 660, align: "center", fontSize: 20 },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
