import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "./SceneUtil";

/** What comes up by itself disturbs nobody in a fight or a game: it waits until the player is back on the field. */
export function onceOnField(run: () => void): void {
  if (SceneUtil.isCommonScene) run();
  else GlobalData.dispatcher.once("SCENE_ENTER", null, () => onceOnField(run));
}
