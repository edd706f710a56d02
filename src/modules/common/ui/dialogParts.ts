/** What every dialog is made of; a layout spreads these and adds what is its own. */

export const dialogFrame = {
  type: "Image",
  var: "bgImg",
  skin: "common/panel_common_tanchuang.png",
  sizeGrid: "85,50,53,50",
  mouseEnabled: true,
} as const;

/**
 * Leaves out x and width, which depend on how wide the dialog is.
 */
export const dialogTitle = {
  type: "Text",
  var: "titleTxt",
  y: 20,
  height: 44,
  align: "center",
  valign: "middle",
  fontSize: 34,
  bold: true,
  color: "#fff3d6",
  stroke: 3,
  strokeColor: "#2a1608",
} as const;

/**
 * Has no place of its own; a dialog has to add x and y.
 */
export const dialogClose = {
  type: "Image",
  var: "closeBtn",
  skin: "common/btn_tongyong_guanbi.png",
  width: 56,
  height: 56,
} as const;

/**
 * A dialog that names its own text after the spread replaces this one.
 */
export const dialogHint = {
  type: "Text",
  var: "hintTxt",
  text: "点击空白处关闭",
  align: "center",
  fontSize: 20,
  color: "#b8bfc9",
} as const;

/**
 * Size and label shared by the three buttons below, so a change here reaches them all.
 */
const button = { type: "Button", width: 200, height: 74, labelSize: 28, labelBold: true } as const;
/**
 * Spread after the common button; gold goes without it and keeps a dark label with no stroke.
 */
const outlined = { labelColors: "#ffffff", labelStroke: 3, labelStrokeColor: "#1c1310" } as const;

export const goldButton = { ...button, skin: "common/btn_common_huang.png", labelColors: "#382b25" } as const;
export const jadeButton = { ...button, ...outlined, skin: "common/btn_common_lv.png" } as const;
export const cinnabarButton = { ...button, ...outlined, skin: "common/btn_common_hong.png" } as const;
