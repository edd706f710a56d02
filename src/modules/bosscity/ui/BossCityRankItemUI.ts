/*
 * Lays out one row of the guild ranking: place, guild, points and up to three rewards. Its data is
 * a GuildSlot, whose guild is null when nobody holds the place, so the row has to make sense
 * without one.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { GuildSlot } from "../guildSlots";
import type { GuildPoints } from "../messages";

const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
const slot = { type: BaseItem, y: 12, scaleX: 0.7, scaleY: 0.7 } as const;

/**
 * rankImg and rankTxt are both centred on x 49, one standing in for the other.
 */
export class BossCityRankItemUI extends layout(ItemRender<GuildSlot<GuildPoints>>, { width: 600, height: 98 }, [
  { type: "Image", skin: "common/img_claim_row.png", width: 600, height: 98 },
  { type: "Image", var: "rankImg", x: 20, y: 20, width: 58, height: 58 },
  { ...text, var: "rankTxt", x: 14, y: 33, width: 70, align: "center", fontSize: 30, bold: true, color: "#ffd592" },
  { ...text, var: "nameTxt", x: 100, y: 20, width: 240, fontSize: 24, bold: true, color: "#ffffff" },
  { ...text, var: "pointsTxt", x: 100, y: 54, width: 250 },
  { ...slot, var: "item1", x: 360 },
  { ...slot, var: "item2", x: 438 },
  { ...slot, var: "item3", x: 516 },
]) {}
