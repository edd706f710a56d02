/** What the pages of growing things share: a title, a name below the model, a frame for what can be done. */

/** Lies behind a page without tabs: on tall phones the world would show above and below it. */
export const wholeScreen = {
  type: "Image",
  skin: "common/bg_common_beijing.png",
  y: -220,
  width: 720,
  height: 1720,
} as const;

export const pageTitle = {
  type: "Text",
  x: 160,
  y: 46,
  width: 400,
  height: 48,
  align: "center",
  valign: "middle",
  fontSize: 36,
  bold: true,
  color: "#ffe9b8",
  stroke: 4,
  strokeColor: "#1c1208",
} as const;

export const namePlate = { type: "Image", skin: "ride/img_mingzi_paizi.png", width: 330, height: 50 } as const;

export const plateText = {
  type: "Text",
  height: 50,
  align: "center",
  valign: "middle",
  fontSize: 26,
  bold: true,
  color: "#fff3d6",
} as const;

export const actionFrame = {
  type: "Image",
  skin: "ride/frame_caozuo.png",
  sizeGrid: "30,30,30,30",
  x: 20,
  width: 680,
} as const;
