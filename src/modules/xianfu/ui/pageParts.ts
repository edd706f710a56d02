/** What the pages of the estate are made of; a layout spreads these and adds what is its own. */
export const text = { type: "Text", stroke: 3, strokeColor: "#0a1416", mouseEnabled: false } as const;
export const strong = { ...text, bold: true } as const;
export const ground = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  x: 28,
} as const;
export const plate = { type: "Image", skin: "pankou/img_pk_mingpai.png", x: 180, width: 360, height: 54 } as const;
export const title = { ...strong, x: 180, width: 360, align: "center", fontSize: 26, color: "#fff3d6" } as const;
