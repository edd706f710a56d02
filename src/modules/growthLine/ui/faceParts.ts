/** What the three screens of a growth line have in common. */

export const ground = { type: "Image", var: "bgImg", width: 720, height: 1280, mouseEnabled: true } as const;
export const title = { type: "Text", var: "titleTxt", text: "", bold: true } as const;
export const close = {
  type: "Image",
  var: "closeBtn",
  skin: "common/btn_tongyong_guanbi.png",
  width: 56,
  height: 56,
  mouseEnabled: true,
} as const;

export const dot = {
  type: "Image",
  skin: "common/icon_common_hongdian.png",
  width: 28,
  height: 28,
  visible: false,
} as const;

export const tab = {
  type: "Button",
  skin: "common/btn_common_yeqian.png",
  stateNum: 2,
  width: 153,
  height: 58,
  labelSize: 26,
  labelBold: true,
  labelColors: "#ffffff,#ffffff,#382b25",
} as const;

const TABS_X = 120;
const TABS_Y = 134;
const TAB_STEP = 163;

export const tabs = [
  { ...tab, var: "upGradeTab", x: TABS_X, y: TABS_Y, label: "升级" },
  { ...tab, var: "huanhuaTab", x: TABS_X + TAB_STEP, y: TABS_Y, label: "幻化" },
  { ...tab, var: "fuhunTab", x: TABS_X + 2 * TAB_STEP, y: TABS_Y, label: "附魂" },
  { ...dot, var: "dotImg_1", x: TABS_X + 134, y: TABS_Y - 8 },
  { ...dot, var: "dotImg_2", x: TABS_X + TAB_STEP + 134, y: TABS_Y - 8 },
  { ...dot, var: "dotImg_3", x: TABS_X + 2 * TAB_STEP + 134, y: TABS_Y - 8 },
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
