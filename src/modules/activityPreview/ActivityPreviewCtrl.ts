/*
 * Opens two kinds of reminder: an alert when an activity has begun, and the forecast of the day.
 * Changes of scene states and newly opened functions both lead to updateSceneState, which holds
 * everything back while the player is outside a common scene. What has been shown is kept in
 * memory, but the wish not to see the forecast today is kept on the device.
 */
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { ActivityAllModel } from "../activity_all/ActivityAllModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { PlayerModel } from "../player/PlayerModel";
import { forecast } from "./forecast";

const RUNNING = 2;
const [FORECAST, DAY_OF_ACTIVITIES, FORECAST_FUNCTION] = [288, 72000, 72100];
const [SHOWN, HIDDEN] = ["1", "0"];
/** The functions of the scenes that open and close by the clock. */
const announced = new Map([
  [14, 120],
  [16, 129],
  [17, 131],
  [21, 142],
  [22, 144],
  [23, 145],
  [40, 385],
  [58, 94000],
  [61, 85050],
]);

/** Reminds the player of each activity once, as soon as it begins and he is free. */
export class ActivityPreviewCtrl extends BaseCtrl {
  static get instance(): ActivityPreviewCtrl {
    return BaseCtrl.single(ActivityPreviewCtrl);
  }

  private readonly told = new Set<number>();
  private hasForecast = false;

  override setup(): void {
    GlobalData.dispatcher.on("DUNGEON_SCENE_STATE_UPDATE", this, this.updateSceneState);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.updateSceneState);
  }

  updateSceneState(): void {
    // Nothing is marked as told here, so an activity that begins elsewhere can still be told at
    // the next update in a common scene, if it is still running.
    if (SceneUtil.isCommonScene) this.showActivityAllAlert();
  }

  private showActivityAllAlert(): void {
    // Takes the first scene that is running and whose function is open. Scene type 14, for
    // example, asks for function 120.
    const begun = DungeonModel.instance.sceneStates.find(
      ([type, , state]) => state === RUNNING && FuncOpenModel.instance.getFuncIsOpen(announced.get(type) ?? 0),
    );
    if (begun) this.remind(begun[0]);
    this.showForecast();
  }

  private remind(type: number): void {
    ActivityAllModel.instance.istanchaung = false;
    if (this.told.has(type)) return;
    // Marked by scene type before the alert, so later updates during the same activity don't raise
    // it again.
    this.told.add(type);
    ActivityAllModel.instance.showActivityAllAlert(announced.get(type) ?? 0);
  }

  /** Once after each login, unless the player has had enough of it for today. */
  private showForecast(): void {
    // Until scene states have arrived the chance isn't used up, and a later update tries again.
    if (this.hasForecast || DungeonModel.instance.sceneStates.length === 0) return;
    // Set before the other checks: the forecast gets one chance, whether or not it opens.
    this.hasForecast = true;
    const windows = WindowManager.instance;
    if (windows.isOpened(FORECAST) || !this.checkIsShowToday() || forecast().length === 0) return;
    if (FuncOpenModel.instance.getFuncIsOpen(DAY_OF_ACTIVITIES)) windows.openByActionId(FORECAST_FUNCTION);
  }

  private get key(): string {
    // The day is part of the key, so a refusal on day 3 says nothing about day 4.
    return `forbid_activityForCast${PlayerModel.instance.openDay}`;
  }

  checkIsShowToday(): boolean {
    // Nothing stored counts as shown; just "0" hides it.
    return deviceStorage.get(this.key) !== HIDDEN;
  }

  setActivityForCastShowToday(shows: boolean): void {
    deviceStorage.set(this.key, shows ? SHOWN : HIDDEN);
  }
}
