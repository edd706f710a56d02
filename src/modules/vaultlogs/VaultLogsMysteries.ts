/*
 * Lists the rows of final_mystic and lets the player look at one or claim its award. The rows come
 * from the config table, while what is claimed or claimable is read from VaultLogsModel each time
 * a cell is filled. A claim just sends a request; the cell changes when an update event refreshes
 * the list.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { FINAL_AWARD } from "./messages";
import { MysteryRowUI, VaultLogsMysteriesUI } from "./ui/VaultLogsMysteriesUI";
import { VaultLogsModel } from "./VaultLogsModel";
import { VaultlogsCtrl } from "./VaultlogsCtrl";

const DETAIL = 901113;

class MysteryRow extends MysteryRowUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.claimBtn, "click", this, this.claim);
    this.addAutoListener(this.pictureImg, "click", this, this.look);
  }

  override setData(mystery: RowOf<"final_mystic"> | null): void {
    super.setData(mystery);
    if (!mystery) return;
    const model = VaultLogsModel.instance;
    // An award is [id, state]. One that the model doesn't know counts as state 0, so it isn't
    // shown as claimed.
    const isClaimed = (model.checkfinalAwardState(mystery.id)?.[1] ?? 0) !== 0;
    this.pictureImg.skin = `resources/ui/lanyuan/${mystery.picture}_row.png`;
    this.nameTxt.text = mystery.name;
    this.timeTxt.text = mystery.time;
    this.claimBtn.visible = this.dotImg.visible = model.canClaimFinal(mystery);
    this.gotImg.visible = isClaimed;
  }

  private look(): void {
    if (this.data) WindowManager.instance.openDialog(DETAIL, [this.data]);
  }

  private claim(): void {
    if (this.data) VaultlogsCtrl.instance.getAdventureAwardInfo([this.data.id, FINAL_AWARD]);
  }
}

/** What the tomb keeps for later days. */
export class VaultLogsMysteries extends VaultLogsMysteriesUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = MysteryRow;
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["VAULTLOGS_MOUDLEAWARD_UPDATE", "VAULTLOGS_EVENT_UPDATE"] as const) {
      // The array of rows stays the same; refreshing is enough for the cells to read the new award
      // states.
      this.addAutoListener(GlobalData.dispatcher, event, this, () => this.list.refresh());
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.list.array = DataCfg.rows("final_mystic");
  }
}
