/*
 * Lists the chapters of the tomb, opens the mysteries, and starts near the chapter the player has
 * reached. An update event refreshes the list without changing its place.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { VaultLogsMapViewUI } from "./ui/VaultLogsMapViewUI";
import { VaultLogsModel } from "./VaultLogsModel";

const MYSTERIES = 1287;

/** All chapters of the tomb. */
export class VaultLogsMapPanel extends VaultLogsMapViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btn_gomsy, "click", this, () => WindowManager.instance.openDialog(MYSTERIES));
    this.addAutoRegisteRedPoint(this.dotimg_mystic, ["vaultlogsFinalRP"]);
    this.addAutoListener(GlobalData.dispatcher, "VAULTLOGS_EVENT_UPDATE", this, () => this.spr_lvlist.refresh());
  }

  override onOpened(): void {
    super.onOpened();
    const { allChapter, currentChapter } = VaultLogsModel.instance;
    this.spr_lvlist.array = allChapter;
    // Leaves earlier chapters in view: current chapter 5 gives index 2, while chapters 1 to 3 give
    // 0.
    this.spr_lvlist.scrollTo(Math.max(0, currentChapter - 3));
  }
}
