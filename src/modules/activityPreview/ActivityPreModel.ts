/*
 * Holds the scene state that ActivityPrePanel shows and announces when it is set.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import type { SceneState } from "../dungeon/messages";

/** What comes after the activities that have buttons of their own. */
export class ActivityPreModel {
  static get instance(): ActivityPreModel {
    return ModulesUtil.getInstance(ActivityPreModel);
  }

  private _sceneState: SceneState | null = null;

  get sceneState(): SceneState | null {
    return this._sceneState;
  }

  set sceneState(state: SceneState | null) {
    // Stored before the event, because listeners read it back from here. Setting the same state
    // again is announced too.
    this._sceneState = state;
    GlobalData.dispatcher.event("ACTIVITY_PRE_SCENE_UPDATE");
  }
}
