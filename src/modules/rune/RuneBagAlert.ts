/*
 * Lists the runes that can go into one slot and leads to the tower for more. The slot arrives as
 * the open parameter and is also written to the model, because RuneCtrl.inlay reads it from there
 * when a list entry is clicked. The list is rebuilt on every bag change, and the dialog closes
 * once a rune is in place.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getCapacity } from "../bag/BagUtil";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { RuneBagItem } from "./RuneBagItem";
import { RuneModel } from "./RuneModel";
import { RUNE_BAG } from "./slots";
import { RuneBagAlertUI } from "./ui/RuneBagAlertUI";

const TOWER = 139;

/** Runes for one place: the one that lies there, then those of the bag. */
export class RuneBagAlert extends RuneBagAlertUI {
  private slot = 0;

  protected override initialize(): void {
    super.initialize();
    this.runeList.itemRender = RuneBagItem;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.show);
    this.addAutoListener(GlobalData.dispatcher, "RUNE_INALY_SUCCEED", this, () => this.close());
    this.addAutoListener(this.getWayBtn, "click", this, this.toTower);
  }

  protected override setOpenParam(slot: number | null): void {
    this.slot = slot ?? 0;
    RuneModel.instance.currClickPit = this.slot;
  }

  override onOpened(): void {
    super.onOpened();
    this.getWayBtn.visible = WindowManager.instance.canOpen(TOWER);
    this.show();
  }

  private show(): void {
    const { slots } = RuneModel.instance;
    const current = slots.get(this.slot) ?? 0;
    // The worn rune is no longer a bag record, so one is made up with uid 0, by which RuneBagItem
    // tells it from the others.
    const inlaid: ItemRecord[] = current > 0 ? [[current, 1, 0, null]] : [];
    const records = [...inlaid, ...RuneModel.instance.runesFor(this.slot)];
    this.runeList.datas = records;
    this.noImg.visible = records.length === 0;
    // Used places over capacity; a bag that is not there yet counts as 0.
    this.capacityTxt.text = `容量：${BagModel.instance.getItemsByBagId(RUNE_BAG)?.length ?? 0}/${getCapacity(RUNE_BAG)}`;
  }

  private toTower(): void {
    this.close();
    WindowManager.instance.open(TOWER);
  }
}
