/*
 * Lists the forged runes in the bag for one place of the box. RuneBoxPanel passes the place when
 * it opens the dialog, and RuneBoxItem sends it with the number of the rune put in. The dialog
 * closes when new box data arrives, not at the tap.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getCapacity } from "../bag/BagUtil";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { RUNE_BAG } from "../rune/slots";
import { RuneBagAlertUI } from "../rune/ui/RuneBagAlertUI";
import { recipeOf } from "./forging";
import { RuneBoxItem } from "./RuneBoxItem";

const FORGE = 2610;

/** Forged runes for a place of the box. */
export class RuneBoxDialog extends RuneBagAlertUI {
  private place = 0;

  protected override initialize(): void {
    super.initialize();
    this.runeList.itemRender = RuneBoxItem;
    this.getWayBtn.label = "前往打造";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RUNE_BOX_UPDATE", this, () => this.close());
    this.addAutoListener(this.getWayBtn, "click", this, this.toForge);
  }

  protected override setOpenParam(place: number | null): void {
    this.place = place ?? 0;
  }

  override onOpened(): void {
    super.onOpened();
    const held = BagModel.instance.getItemsByBagId(RUNE_BAG) ?? [];
    // recipeOf() ignores the level, so forged runes that have been raised are found as well.
    // Higher ids come first.
    const forged = held.filter(([id]) => recipeOf(id)).sort(([a], [b]) => b - a);
    this.runeList.setExternalData(this.place);
    this.runeList.datas = forged;
    this.noImg.visible = forged.length === 0;
    // Counts all entries of the rune bag, not just the forged ones listed.
    this.capacityTxt.text = `容量：${held.length}/${getCapacity(RUNE_BAG)}`;
  }

  private toForge(): void {
    this.close();
    BottomTabCtrl.instance.openTabByPanel(FORGE);
  }
}
