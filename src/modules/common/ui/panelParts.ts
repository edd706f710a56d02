import { dialogClose } from "./dialogParts";

/** What the pages of full panels are made of; a layout spreads these and adds what is its own. */

export const panelGround = { type: "Image", var: "bgImg", width: 720, height: 1280, mouseEnabled: true } as const;

/** Leaves a page that has no bar of tabs with a way back below it. */
export const pageClose = { ...dialogClose, mouseEnabled: true } as const;

export const pageTab = {
  type: "Button",
  skin: "common/btn_common_yeqian.png",
  stateNum: 2,
  width: 153,
  height: 58,
  labelSize: 26,
  labelBold: true,
  labelColors: "#ffffff,#ffffff,#382b25",
} as const;

export const redDot = {
  type: "Image",
  skin: "common/icon_common_hongdian.png",
  width: 28,
  height: 28,
  visible: false,
} as const;

/** Frames the picture at the head of a page; its height is that of the picture and 8 more. */
export const bannerFrame = {
  type: "Image",
  skin: "common/frame_claim_banner.png",
  sizeGrid: "24,24,24,24",
  x: 26,
  y: 132,
  width: 668,
} as const;
