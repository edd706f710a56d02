import { dialogClose } from "../../common/ui/dialogParts";
import { pageTab, redDot } from "../../common/ui/panelParts";

/** What the three screens of a growth line have in common. */

export const title = { type: "Text", var: "titleTxt", text: "", bold: true } as const;
export const close = { ...dialogClose, mouseEnabled: true } as const;

const TABS_X = 120;
const TABS_Y = 134;
const TAB_STEP = 163;

export const tabs = [
  { ...pageTab, var: "upGradeTab", x: TABS_X, y: TABS_Y, label: "升级" },
  { ...pageTab, var: "huanhuaTab", x: TABS_X + TAB_STEP, y: TABS_Y, label: "幻化" },
  { ...pageTab, var: "fuhunTab", x: TABS_X + 2 * TAB_STEP, y: TABS_Y, label: "附魂" },
  { ...redDot, var: "dotImg_1", x: TABS_X + 134, y: TABS_Y - 8 },
  { ...redDot, var: "dotImg_2", x: TABS_X + TAB_STEP + 134, y: TABS_Y - 8 },
  { ...redDot, var: "dotImg_3", x: TABS_X + 2 * TAB_STEP + 134, y: TABS_Y - 8 },
] as const;

export const about = {
  type: "Button",
  var: "aboutBtn",
  skin: "common/btn_common_detail.png",
  stateNum: 1,
  x: 44,
  y: 139,
  width: 48,
  height: 48,
} as const;

const outlined = { bold: true, stroke: 3, strokeColor: "#14100c" } as const;

/** A line over the picture, in the middle of the screen. */
export const caption = {
  ...outlined,
  type: "Text",
  width: 720,
  align: "center",
  fontSize: 28,
  color: "#fbe6b4",
} as const;

/** Leads to a list of attributes. */
export const link = {
  ...outlined,
  type: "Text",
  text: "总属性",
  fontSize: 22,
  underline: true,
  color: "#7fe3b0",
  mouseEnabled: true,
} as const;
