/*
 * Holds the children that both kinds of ranking rows spread into their layouts, so a change here
 * moves them in both.
 */
import { CompHead } from "../../widgets/CompHead";

/** What rows of players and of guilds share. */
export const rowGround = {
  type: "Image",
  var: "groundImg",
  skin: "ranking_list/img_kuafu_zhulibj.png",
  width: 536,
  height: 88,
} as const;
/**
 * Medal and place number are both centred on x 44, so they share one spot.
 */
export const rowMedal = {
  type: "Image",
  var: "medalImg",
  x: 14,
  y: 14,
  width: 60,
  height: 60,
  mouseEnabled: false,
} as const;
export const rowPlace = {
  type: "Text",
  var: "placeTxt",
  x: 4,
  y: 28,
  width: 80,
  align: "center",
  fontSize: 28,
  bold: true,
  color: "#ffd592",
} as const;
/**
 * Has neither var nor position, because the name starts further right in rows with a head.
 */
export const rowName = { type: "Text", fontSize: 24, bold: true, color: "#ffffff" } as const;
/**
 * Lies across the name and the value, so it suits only a row without an entry.
 */
export const rowVacant = {
  type: "Text",
  var: "vacantTxt",
  text: "虚位以待",
  x: 96,
  y: 32,
  width: 430,
  align: "center",
  fontSize: 22,
  color: "#8795a3",
} as const;
export const rowPower = {
  type: "Box",
  var: "powerBox",
  x: 330,
  y: 28,
  width: 200,
  height: 36,
  mouseEnabled: false,
  child: [
    { type: "Image", skin: "common/txt_common_zl.png", width: 62, height: 32 },
    { type: "Text", var: "powerTxt", x: 70, y: 4, fontSize: 24, bold: true, color: "#ffd592" },
  ],
} as const;
export const rowHead = { type: CompHead, var: "compHead", x: 92, y: 9, scaleX: 0.62, scaleY: 0.62 } as const;
