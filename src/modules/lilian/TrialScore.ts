/*
 * Shows the running score of the trial in whose scene the player is. The trial row gives the
 * title, the currency icon and the wording of the step; LilianModel holds the numbers. They are
 * drawn on opening and again on every LILIAN_TRIAL_GOES_ON.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { setItemIcon } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { LilianModel } from "./LilianModel";
import { trials } from "./trials";
import { TrialScoreUI } from "./ui/TrialScoreUI";

/** In a trial: what it has brought so far, and what to do for more. */
export class TrialScore extends TrialScoreUI {
  /**
   * Looked up once, when the panel is created, so it stays with the scene of that moment. Outside
   * the listed trials it is undefined, and the title stays empty.
   */
  private readonly trial = trials.get(SceneUtil.currSceneId);

  protected override initialize(): void {
    super.initialize();
    this.mouseEnabled = false;
    this.nameTxt.text = this.trial?.title ?? "";
    setItemIcon(this.currencyImg, this.trial?.currency ?? 0);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "LILIAN_TRIAL_GOES_ON", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  private update(): void {
    // Without a state the score is 0 and the step undefined. That differs from step 0, for which a
    // trial may have a text of its own.
    const [score, step] = LilianModel.instance.trialState ?? [0];
    this.scoreTxt.text = bigNumToString(score);
    this.stepTxt.text = step === undefined ? "" : (this.trial?.goesOn(step) ?? "");
  }
}
