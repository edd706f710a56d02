/*
 * Lays out a row for a RankBand: the rank's image, the name or band, and two item slots for the
 * daily reward.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { RankBand } from "../rankBands";
import { text } from "./rankParts";

/**
 * Shared by both slots, which are scaled to 0.66 and begin 78 apart.
 */
const slot = { type: BaseItem, y: 8, scaleX: 0.66, scaleY: 0.66 } as const;

export class JiuMenArenaRankItemUI extends layout(ItemRender<RankBand>, { width: 600, height: 82 }, [
  { type: "Image", skin: "common/img_claim_row.png", width: 600, height: 82 },
  { type: "Image", var: "rankImg", x: 26, y: 14, width: 54, height: 54 },
  { ...text, var: "nameTxt", x: 110, y: 28, width: 290, bold: true, color: "#ffffff" },
  { ...slot, var: "item1", x: 430 },
  { ...slot, var: "item2", x: 508 },
]) {}
