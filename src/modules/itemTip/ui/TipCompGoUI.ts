/*
 * Lays out a single gold button for an item record; TipCompWear builds on it and replaces the
 * label set here.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";

export class TipCompGoUI extends layout(ItemRender<ItemRecord>, { width: 590, height: 92 }, [
  { ...goldButton, var: "btnUse", x: 195, y: 8, label: "前往", labelSize: 32 },
]) {}
