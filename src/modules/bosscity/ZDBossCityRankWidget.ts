/*
 * Displays the rank of the player's guild and the scene points during play, both read from the
 * model. It redraws on the model's events for points and limits, and a button opens the guild
 * ranking.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { BossCityModel } from "./BossCityModel";
import { ZDBossCityRankWidgetUI } from "./ui/ZDBossCityRankWidgetUI";

const GUILDS = 2819;
/** The life of whom the role fights stands above. */
const BELOW_TARGET = 244;

/** Where the player's guild stands, while he hunts for it. */
export class ZDBossCityRankWidget extends ZDBossCityRankWidgetUI {
  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = 3;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.right = 0;
    this.top = BELOW_TARGET;
    this.addAutoListener(GlobalData.dispatcher, "AncientCityCityPointUpdate", this, this.update);
    this.addAutoListener(GlobalData.dispatcher, "GetAncientCityLimitInfoUpdate", this, this.update);
    this.addAutoListener(this.btnRank, "click", this, () => WindowManager.instance.openDialog(GUILDS));
    // Only sends a request for the guild points; the update below shows what is already known
    // until the answer arrives.
    BossCityModel.instance.updateScenePoint();
    this.update();
  }

  private update(): void {
    const [rank] = BossCityModel.instance.getMyFamilyRankInfo();
    // The model gives -1 for no guild as well as for an unranked one.
    this.txtRank.text = rank < 1 ? "未上榜" : `${rank}`;
    this.txtScore.text = `${BossCityModel.instance.getScenePoint()}`;
  }
}
