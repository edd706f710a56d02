/*
 * Lays out a row of the ranking: place, name and value over a coloured ground.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { RankRow } from "../../rankingList/messages";

const text = { type: "Text", y: 12, height: 40, valign: "middle", fontSize: 24, color: "#ffffff" } as const;

/**
 * The picture and the number of the place are both centred at x 48, so they share one spot. The
 * ground is 64 high in a row of 68, which leaves a gap of 4.
 */
export class JzRankItemUI extends layout(ItemRender<RankRow | null>, { width: 560, height: 68 }, [
  { type: "Image", var: "bgImg", skin: "common/img_paihang_lv.png", sizeGrid: "20,20,20,20", width: 560, height: 64 },
  { type: "Image", var: "rankImg", x: 22, y: 6, width: 52, height: 52 },
  { ...text, var: "rankTex", x: 18, width: 60, align: "center", bold: true },
  { ...text, var: "nameTex", x: 110, width: 270 },
  { ...text, var: "dataTex", x: 400, width: 140, align: "center", bold: true, color: "#ffd592" },
]) {}
