/*
 * Holds partial layout nodes that a page spreads into its own tree, adding `var` names, skins and
 * the place of the frame.
 */
import { redDot } from "../../common/ui/panelParts";

/** A master's frame on the page of its system; the page names the pieces, `MasterFrame` fills them. */

export const MASTER_BAR = 210;

/**
 * Takes the mouse, so the whole frame can be tapped.
 */
export const masterGround = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  width: 312,
  height: 76,
  mouseEnabled: true,
} as const;

export const masterSign = { type: "Image", x: 10, y: 6, width: 64, height: 64 } as const;

export const masterTitle = {
  type: "Text",
  x: 84,
  y: 8,
  width: MASTER_BAR,
  height: 30,
  valign: "middle",
  fontSize: 22,
  bold: true,
  color: "#ffd592",
} as const;

export const masterTrack = {
  type: "Image",
  skin: "common/pro_common_jindubg.png",
  sizeGrid: "10,14,10,14",
  x: 84,
  y: 42,
  width: MASTER_BAR,
  height: 22,
} as const;

/**
 * Has no width, unlike the track under it: the width shows the progress and is set by the code
 * that fills the bar. At `MASTER_BAR` it covers the track exactly.
 */
export const masterBar = {
  type: "Image",
  skin: "common/pro_common_jindu.png",
  sizeGrid: "10,14,10,14",
  x: 84,
  y: 42,
  height: 22,
} as const;

export const masterValue = {
  type: "Text",
  x: 84,
  y: 41,
  width: MASTER_BAR,
  height: 24,
  align: "center",
  valign: "middle",
  fontSize: 18,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#14100c",
} as const;

export const masterDot = { ...redDot, x: 292, y: -8 } as const;
