/*
 * Lets the player pick the wish for the wheel from the specialAward list of the first merge_xunbao
 * row. The selection of the list is the only state: a change of it redraws the preview, and the
 * button sends the selected item id through MergeCtrl before closing.
 */
import { DataCfg } from "../config/DataCfg";
import { MergeCtrl } from "./MergeCtrl";
import { MergeModel } from "./MergeModel";
import { MergeTurnWishAlertUI, WishCellUI } from "./ui/MergeXunBaoUI";

type Prize = readonly [itemId: number, count: number];

class WishCell extends WishCellUI {
  override setData(prize: Prize | null): void {
    super.setData(prize);
    if (prize) this.item.dataSource = [...prize, 0, null];
    this.select.visible = false;
  }

  override setSelected(isSelected: boolean): void {
    super.setSelected(isSelected);
    this.select.visible = isSelected;
  }
}

/** What the best field of the wheel should bring. */
export class MergeTurnWishAlert extends MergeTurnWishAlertUI {
  protected override initialize(): void {
    super.initialize();
    this._list.itemRender = WishCell;
    this._list.hCount = 5;
    this._list.selectEnable = true;
    this._list.on("select", this, this.show);
    this.okBtn.on("click", this, () => {
      // Without a selection the id is 0 and nothing is sent, yet the window still closes.
      const [itemId = 0] = this._list.selectedData ?? [];
      if (itemId > 0) MergeCtrl.instance.chooseWish(itemId);
      this.close();
    });
  }

  override onOpened(): void {
    super.onOpened();
    const wishes = DataCfg.rows("merge_xunbao")[0]?.specialAward ?? [];
    this._list.datas = wishes;
    // The search gives -1 when no wish is set or it isn't among those offered; the first prize is
    // then selected.
    this._list.selectedIndex = Math.max(
      0,
      wishes.findIndex(([itemId]) => itemId === MergeModel.instance.wish),
    );
    this.show();
  }

  private show(): void {
    const prize = this._list.selectedData;
    this.selitem.visible = prize !== null;
    if (prize) this.selitem.dataSource = [...prize, 0, null];
  }
}
