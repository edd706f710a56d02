/** What the pages of the mirror share. */
export const ground = {
  type: "Image",
  var: "bgImg",
  skin: "gutongjing/bg_gutongjing.jpg",
  width: 720,
  height: 1280,
  mouseEnabled: true,
} as const;
/**
 * The sizeGrid keeps a border of 24 pixels unstretched, so one picture can frame areas of
 * different sizes.
 */
export const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * Spread it first, so that a page's own size or colour wins.
 */
export const text = { type: "Text", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * Centring works within the text's width, so each user gives one.
 */
export const middle = { ...text, align: "center" } as const;
