/*
 * Keeps a small panel near the bottom of the screen with the total bonus, the current wave,
 * today's best and the highest ever. The texts are read from the model when the listeners are
 * added and again at each time sync.
 */
import { GlobalData } from "../../base/GlobalData";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { percent } from "./showFirst";
import { ZDActivityBossCityInfoUI } from "./ui/ZDActivityBossCityInfoUI";

/** Above what is said below. */
const [MAIN_UI, BOTTOM] = [3, 334];

/** How strong the player is inside, and how far he has come. */
export class ZDActivityBossCityInfo extends ZDActivityBossCityInfoUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
    this.centerX = 0;
    this.bottom = BOTTOM;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEAM_ACIENT_TIME_SYNC", this, this.update);
    // The first fill; without it the texts would wait for the next sync.
    this.update();
  }

  /**
   * Holds nothing of its own, so it can be run at any time and as often as needed.
   */
  private update(): void {
    const model = ActivityBossCityModel.instance;
    this.txtRatio.text = percent(model.getTotalBuffValue());
    this.txtCurretWave.text = `${model.getCurrentSceneLv()}波`;
    this.txtTodayWave.text = `${model.getPomoTodayLevel()}波`;
    this.txtHistoreyLevel.text = `${model.getPomoMaxLevel()}波`;
  }
}
