/*
 * Shows the scene state of ActivityPreModel as an icon with tip and clock, and leads to the
 * activity on a click. updateState runs on opening and at each change; it hides the panel or
 * restarts a timer that redraws the clock every second.
 */
import { GlobalData } from "../../base/GlobalData";
import { goToActivity } from "../activity_all/goToActivity";
import { getColorByQuality } from "../common/colours";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { ActivityAllCfg } from "../config/ActivityAllCfg";
import { ActivityPreModel } from "./ActivityPreModel";
import { ActivityPreViewUI } from "./ui/ActivityPreViewUI";

const SECOND = 1000;
/** What it says of each state, in the colour of a quality. */
const TIPS = new Map<number, readonly [tip: string, quality: number]>([
  [1, ["即将开启", 5]],
  [2, ["正在进行中", 1]],
]);

/** The next activity that is held by the clock: what it is, and how long until it begins or ends. */
export class ActivityPrePanel extends ActivityPreViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ACTIVITY_PRE_SCENE_UPDATE", this, this.updateState);
    this.addAutoListener(this, "click", this, this.go);
    // The state may have been set before the panel listened.
    this.updateState();
  }

  protected override removeListeners(): void {
    // The loop would otherwise go on after the panel has stopped listening.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  private updateState(): void {
    // Without a scene state the state is 0, which has no tip, so the panel hides.
    const [sceneType, , state = 0] = ActivityPreModel.instance.sceneState ?? [];
    const known = TIPS.get(state);
    this.visible = !!known;
    // Stops the old loop before the early return, so a hidden panel doesn't tick.
    this.clearTimer(this, this.tick);
    if (!known) return;
    const [tip, quality] = known;
    this.tipTxt.text = tip;
    this.tipTxt.color = getColorByQuality(quality);
    this.iconImg.skin = `assets/icon/activity_preview/${sceneType}.png`;
    this.timerLoop(SECOND, this, this.tick);
    // The loop first fires after a second; this fills the clock at once.
    this.tick();
  }

  private tick(): void {
    const [, , , end = 0] = ActivityPreModel.instance.sceneState ?? [];
    this.timeTxt.text = timeStampToHHMMSS(end);
    // Stops once the end has passed; the last time stays until the next update.
    if (end < GlobalData.serverTime) this.clearTimer(this, this.tick);
  }

  private go(): void {
    const [sceneType = 0] = ActivityPreModel.instance.sceneState ?? [];
    const { instance: activities } = ActivityAllCfg;
    // The scene type leads to a function, and that to the activity's row.
    const activity = activities.getCfgById(activities.getFuncIdBySceneType(sceneType));
    if (activity) goToActivity(activity.action, activity.funcId, activity.sceneType);
  }
}
