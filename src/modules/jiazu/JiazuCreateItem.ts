/*
 * Draws one piece of an emblem and marks it if its index is the picked one. Drawing the picked
 * piece also stores its table row in the model and announces the change.
 */
import { GlobalData } from "../../base/GlobalData";
import { FamilyFlagConfig } from "../config/familyTables";
import { jiazuBiaoshiGrp } from "./emblem";
import { JiazuModel } from "./JiazuModel";
import { JiazuCreateItemUI, type Piece } from "./ui/JiazuCreateItemUI";

/** A banner, pattern or surname mark; the one that is chosen writes itself into the model. */
export class JiazuCreateItem extends JiazuCreateItemUI {
  override setData(piece: Piece | null): void {
    super.setData(piece);
    if (!piece) return;
    const { part, index } = piece;
    const row = FamilyFlagConfig.instance.getCfgByGrp(jiazuBiaoshiGrp[part])[index];
    const { createItems, createItemsData } = JiazuModel.instance;
    this.img_icon.skin = row ? `resources/ui/jiazu/${row.icon}.png` : "";
    this.img_sel1.visible = createItems.get(part) === index;
    // A redraw of the piece already stored stays silent; only a new pick raises the event.
    if (!this.img_sel1.visible || !row || createItemsData.get(part) === row) return;
    createItemsData.set(part, row);
    GlobalData.dispatcher.event("JIAZU_CREATE_SELCET");
  }
}
