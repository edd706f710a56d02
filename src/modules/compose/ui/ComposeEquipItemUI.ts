/*
 * Lays out one entry of the list in ComposeEquipAlertUI: a button-like ground, the item, a label
 * beside it and a red dot.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import type { ComposeRow } from "../../config/ComposeCfg";
import { ItemRender } from "../../core/ItemRender";
import { ComposeItem } from "../ComposeItem";

/**
 * At 92 high plus the list's spacing of 8, an entry takes 100 pixels, so seven fit whole into 732.
 */
export class ComposeEquipItemUI extends layout(ItemRender<ComposeRow>, { width: 190, height: 92 }, [
  {
    type: "Image",
    var: "itemBtn",
    skin: "common/btn_zhandou_lv.png",
    sizeGrid: "20,20,20,20",
    width: 184,
    height: 92,
  },
  { type: ComposeItem, var: "item", x: 10, y: 8, scaleX: 0.74, scaleY: 0.74 },
  {
    type: "Text",
    var: "typeLabel",
    x: 88,
    width: 90,
    height: 90,
    align: "center",
    valign: "middle",
    fontSize: 24,
    bold: true,
  },
  { ...redDot, var: "redDot", x: 160, y: -2 },
]) {}
