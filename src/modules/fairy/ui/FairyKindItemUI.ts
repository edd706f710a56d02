/*
 * Lays out the card for one row of the fairy table: name, time, rewards in two columns and a
 * button.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

const WIDTH = 212;
/**
 * Spread first in an entry, so that what follows wins: the name gets size 26 in place of 22.
 */
const text = { type: "Text", width: WIDTH, height: 30, align: "center", valign: "middle", fontSize: 22 } as const;

/**
 * The list's width counts before scaling: 230 × 0.78 is about 179, which from x 18 ends near 197
 * of 212.
 */
export class FairyKindItemUI extends layout(ItemRender<RowOf<"fairy">>, { width: WIDTH, height: 312 }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: WIDTH, height: 312 },
  { ...text, var: "nameTxt", y: 12, fontSize: 26, bold: true },
  { ...text, var: "timeTxt", y: 46, color: "#b8bfc9" },
  {
    type: "List",
    var: "rewardList",
    x: 18,
    y: 84,
    width: 230,
    height: 216,
    scaleX: 0.78,
    scaleY: 0.78,
    repeatX: 2,
    spaceX: 20,
    spaceY: 8,
    cell: BaseItem,
  },
  { ...goldButton, var: "btn", x: 26, y: 248, width: 160, height: 54, labelSize: 22 },
]) {}
