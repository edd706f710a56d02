import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";

/** A piece that a beast asks for; locked while the slot has nothing as good. */
export type NeededPiece = readonly [record: ItemRecord, isLocked: boolean];

export class BeastSixiangEqupItemUI extends layout(ItemRender<NeededPiece>, { width: 100, height: 100 }, [
  { type: BaseItem, var: "item" },
]) {}
