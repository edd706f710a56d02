/*
 * Lays out one 32 high row of the guild ranking, closed at the bottom by a thin line.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { GuildRank } from "../../rankingList/messages";
import { onWorld } from "../../zhandou/ui/listParts";

/**
 * The white is a starting value; setData of the row colours name and points anew. Points align
 * right and end at 276, as far from the edge as the name at 8.
 */
const line = { ...onWorld, y: 1, height: 30, fontSize: 18, color: "#ffffff" } as const;

export class ZDAnswerJiazuRankItemUI extends layout(ItemRender<GuildRank>, { width: 284, height: 32 }, [
  { type: "Image", skin: "common/mask_common_xingxing.png", width: 284, height: 32, sizeGrid: "8,8,8,8" },
  { ...line, var: "nameTex", x: 8, width: 190 },
  { ...line, var: "proTex", x: 186, width: 90, align: "right" },
  { type: "Image", skin: "common/img_common_xian.png", y: 31, width: 284, height: 1, alpha: 0.4 },
]) {}
