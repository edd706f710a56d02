/*
 * Lays out a row for a RankBand: the rank's image, the name, and two rewards, each an icon with a
 * text beside it.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { RankBand } from "../rankBands";
import { text } from "./rankParts";

/**
 * Holds what both icons share; y is 20 because that centres a height of 36 in the row's 76.
 */
const icon = { type: "Image", y: 20, width: 36, height: 36 } as const;

export class ArenaRankItemUI extends layout(ItemRender<RankBand>, { width: 600, height: 76 }, [
  { type: "Image", skin: "common/img_claim_row.png", width: 600, height: 76 },
  { type: "Image", var: "rankImg", x: 26, y: 12, width: 52, height: 52 },
  { ...text, var: "nameTxt", x: 110, y: 25, width: 230, bold: true, color: "#ffffff" },
  { ...icon, var: "iconImg1", skin: "resources/icon/item/23_s.png", x: 350 },
  { ...text, var: "awardTxt1", x: 390, y: 26, width: 80 },
  { ...icon, var: "iconImg2", skin: "resources/icon/item/3_s.png", x: 466 },
  { ...text, var: "awardTxt2", x: 506, y: 26, width: 90 },
]) {}
