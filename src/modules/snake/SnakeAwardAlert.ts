/*
 * Shows the contest's rewards as rows, rebuilt from `SnakeModel` at opening and whenever targets
 * or ranks change.
 */
import { GlobalData } from "../../base/GlobalData";
import { SnakeCtrl } from "./SnakeCtrl";
import { SnakeModel } from "./SnakeModel";
import { SnakeAwardAlertUI } from "./ui/SnakeAwardAlertUI";

/** What crystals bring in the same contest. */
export class SnakeAwardAlert extends SnakeAwardAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SNAKE_TARGET_UPDATE", this, this.showAwards);
    this.addAutoListener(GlobalData.dispatcher, "SNAKE_GAME_RANK_UPDATE", this, this.showAwards);
  }

  override onOpened(): void {
    super.onOpened();
    // Draws what the model already holds, without waiting for an event.
    this.showAwards();
  }

  private showAwards(): void {
    // Each row gets its claim from here, so the model needn't call the controller itself.
    this.list.rows = SnakeModel.instance.awards((id) => SnakeCtrl.instance.claimAward(id));
  }
}
