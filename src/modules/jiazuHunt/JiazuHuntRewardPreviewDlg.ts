import { DataCfg } from "../config/DataCfg";
import { JiazuHuntRewardPreviewDlgUI } from "./ui/JiazuHuntRewardPreviewDlgUI";

/** What each level of the hunt is worth. */
export class JiazuHuntRewardPreviewDlg extends JiazuHuntRewardPreviewDlgUI {
  override onOpened(): void {
    super.onOpened();
    this.listReward.array = DataCfg.rows("family_hunt_award");
  }
}
