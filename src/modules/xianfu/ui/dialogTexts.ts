/** How the dialogs of the estate write; a layout spreads these and adds what is its own. */
export const text = { type: "Text", fontSize: 24, color: "#b8bfc9", mouseEnabled: false } as const;
export const strong = { ...text, bold: true, color: "#ffffff" } as const;
export const field = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
} as const;
