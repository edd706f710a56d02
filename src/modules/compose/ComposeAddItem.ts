/*
 * Shows one bag record with its name and colour, and on a click puts that record into the pit
 * whose number ComposeModel holds. The pit must therefore have been set before, as ComposeAddAlert
 * does on opening.
 */
import { GlobalData } from "../../base/GlobalData";
import { getColorById, getNameById } from "../common/items";
import type { ItemRecord } from "../player/messages";
import { ComposeModel } from "./ComposeModel";
import { ComposeAddItemUI } from "./ui/ComposeAddItemUI";

/** A piece of the bag that can go into a pit. */
export class ComposeAddItem extends ComposeAddItemUI {
  protected override initialize(): void {
    super.initialize();
    this.item.needTip = false;
  }

  override setData(record: ItemRecord | null): void {
    super.setData(record);
    if (!record) return;
    this.item.dataSource = record;
    this.nameText.text = getNameById(record[0]);
    this.nameText.color = getColorById(record[0]);
  }

  override clickHandler(): void {
    super.clickHandler();
    this.inlay();
  }

  inlay(): void {
    const model = ComposeModel.instance;
    // Stored before the event, since listeners redraw the pits from the model.
    model.currEquipId[model.currEquipPic] = this.data;
    GlobalData.dispatcher.event("ADD_EQUIP");
  }
}
