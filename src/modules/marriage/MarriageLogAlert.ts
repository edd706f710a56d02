/*
 * Lists the player's suitors, drawn on opening and again with each marriage update, so that
 * changes show without reopening; a picture stands in for an empty list.
 */
import { GlobalData } from "../../base/GlobalData";
import { suitors } from "./seekers";
import { MarriageLogAlertUI } from "./ui/MarriageLogAlertUI";

/** Who has proposed to the player. */
export class MarriageLogAlert extends MarriageLogAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_UPDATE", this, this.showRows);
  }

  override onOpened(): void {
    super.onOpened();
    this.showRows();
  }

  private showRows(): void {
    this.itemPane.array = suitors();
    this.emptyImg.visible = this.itemPane.array.length === 0;
  }
}
