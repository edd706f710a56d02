/*
 * Lays out a row of the list of antiques, with the item, its name, the points and time of its
 * appraisal and a button to put it in. The row is as wide as the box for the list in the dialog,
 * 560.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame } from "../../ride/ui/pageParts";

/**
 * Spread first in each text, so that what follows can add to it or override it.
 */
const small = { type: "Text", y: 80, fontSize: 22 } as const;

export class CollectionAddItemUI extends layout(ItemRender<number>, { width: 560, height: 136, mouseEnabled: true }, [
  { ...actionFrame, x: 0, width: 560, height: 136 },
  { type: BaseItem, var: "item", x: 20, y: 18 },
  { type: "Text", var: "itemName", x: 138, y: 30, width: 240, fontSize: 28, bold: true },
  { ...small, text: "鉴定积分", x: 138, color: "#b8bfc9" },
  { ...small, var: "num", text: "+350", x: 232, width: 70, color: "#2be45c" },
  { type: "Image", skin: "collection/icon_shalou.png", x: 300, y: 76, width: 32, height: 32 },
  { ...small, var: "time", text: "1天", x: 336, width: 70, color: "#ffffff" },
  { ...goldButton, var: "addBtn", label: "放入", x: 408, y: 40, width: 132, height: 56, labelSize: 26 },
]) {}
