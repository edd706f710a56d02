/*
 * Lays out a list cell for one prize: an item drawn at 0.84 of its size, 7 pixels from the left.
 */
import { layout } from "../../../engine/layout/layout";
import type { Prize } from "../../commonAlert/openAlert";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

export class RewardCellUI extends layout(ItemRender<Prize>, { width: 98, height: 84 }, [
  { type: BaseItem, var: "item", x: 7, scaleX: 0.84, scaleY: 0.84 },
]) {}
