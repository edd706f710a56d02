/*
 * Lays out one escort in the list of those that can be helped: its owner, its name, the rewards in
 * a single row, the time left, the helps and a button.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { Escort } from "../messages";

/**
 * The two fixed captions take this nearly as it is; the texts that code fills override size or
 * colour after the spread.
 */
const text = { type: "Text", height: 32, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;

/**
 * Parts with a var repeat it as their name, so a rename has to touch both. The scaled list is 500
 * × 0.86 = 430 wide and ends at 452, clear of the button at 488.
 */
export class FairyRobCellUI extends layout(ItemRender<Escort>, { width: 660, height: 168 }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: 660, height: 168 },
  {
    ...text,
    var: "txtPlayerName",
    name: "txtPlayerName",
    x: 22,
    y: 14,
    width: 230,
    fontSize: 26,
    bold: true,
    color: "#fff3d6",
  },
  { ...text, var: "txtName", name: "txtName", x: 256, y: 14, width: 220, fontSize: 24 },
  {
    type: "List",
    var: "list",
    name: "list",
    x: 22,
    y: 66,
    width: 500,
    height: 100,
    scaleX: 0.86,
    scaleY: 0.86,
    spaceX: 8,
    repeatY: 1,
    hScrollBarSkin: "",
    cell: BaseItem,
  },
  { ...text, text: "剩余", x: 488, y: 14, width: 50 },
  { ...text, var: "txtTime", name: "txtTime", x: 540, y: 14, width: 100, color: "#2be45c" },
  { ...text, text: "被协助", x: 488, y: 46, width: 70 },
  { ...text, var: "txtRemainedCount", name: "txtRemainedCount", x: 562, y: 46, width: 80 },
  { ...goldButton, var: "btnActive", name: "btnActive", label: "协助", x: 488, y: 90, width: 152, height: 62 },
]) {}
