/*
 * Lays out the row that huntItem fills: the number of hunts and three fixed item slots.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { ground, heading } from "../../jiazu/ui/guildParts";

/**
 * Shared by the slots, which differ in var and x and stand 85 apart.
 */
const item = { type: BaseItem, y: 14, scaleX: 0.8, scaleY: 0.8 } as const;

export class JiazuHuntTimesItemUI extends layout(ItemRender<number>, { width: 562, height: 110 }, [
  { ...ground, width: 562, height: 110 },
  { ...heading, var: "timesTex", x: 20, y: 40, width: 220, align: "center" },
  { ...item, var: "item1", x: 290 },
  { ...item, var: "item2", x: 375 },
  { ...item, var: "item3", x: 460 },
]) {}
