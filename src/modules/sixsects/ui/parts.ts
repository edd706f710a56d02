/** What the screens of the sects share. */

export const plain = { type: "Text", fontSize: 22, color: "#b8bfc9", mouseEnabled: false } as const;
/**
 * The spread comes first, so white replaces the grey of `plain`.
 */
export const outlined = { ...plain, bold: true, color: "#ffffff", stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * The grid keeps edges of 24 pixels unstretched, so one picture serves grounds of many sizes.
 */
export const rowGround = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
} as const;

/**
 * Placed as it is, without a spread, so its views share its position.
 */
export const helpButton = {
  type: "Button",
  var: "btnHelp",
  skin: "common/btn_common_detail.png",
  stateNum: 1,
  x: 648,
  y: 106,
  width: 48,
  height: 48,
} as const;
