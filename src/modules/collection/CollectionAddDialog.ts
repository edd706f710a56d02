/*
 * Lists what can still be handed in for appraisal and closes itself once no place is free. Opening
 * and each COLLECTION_UPDATE run the same redraw, which takes both the list and the count of free
 * places from CollectionModel.
 */
import { GlobalData } from "../../base/GlobalData";
import { CustomList } from "../widgets/CustomList";
import { CollectionAddItem } from "./CollectionAddItem";
import { CollectionModel } from "./CollectionModel";
import { CollectionAddDialogUI } from "./ui/CollectionAddDialogUI";

const ALL = 0;

/** What the player holds and can put on the appraiser's table. Closes when the table is full. */
export class CollectionAddDialog extends CollectionAddDialogUI {
  private readonly list = CustomList.create<CustomList<number>>("v", 0, 0, 560, 620, CollectionAddItem, 12);

  protected override initialize(): void {
    super.initialize();
    this.listCon.addChild(this.list);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "COLLECTION_UPDATE", this, this.redraw);
  }

  override onOpened(): void {
    super.onOpened();
    this.redraw();
  }

  private redraw(): void {
    const model = CollectionModel.instance;
    const items = model.getListData(ALL);
    this.list.datas = items;
    this.emptyTxt.visible = items.length === 0;
    // The model counts the places whose item id is 0; with none left, nothing more could be added.
    if (model._nullNum === 0) this.close();
  }
}
