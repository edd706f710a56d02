/*
 * Lays out one shelf of the shop: a list row that holds up to three wares.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { StoreItem } from "../../store/StoreItem";
import type { Ware } from "../../store/wares";
import { rowGround } from "./parts";

/**
 * Same type and height for all three slots; just x and var differ.
 */
const place = { type: StoreItem, y: 8 } as const;

/**
 * The slots are 222 apart. They are fixed, so a shorter array leaves slots to be hidden and a
 * fourth ware has no place.
 */
export class FactionMallRenderUI extends layout(ItemRender<readonly Ware[]>, { width: 675, height: 248 }, [
  { ...rowGround, width: 675, height: 246 },
  { ...place, var: "ware0", x: 36 },
  { ...place, var: "ware1", x: 258 },
  { ...place, var: "ware2", x: 480 },
]) {}
