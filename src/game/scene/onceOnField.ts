import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../../modules/core/WindowManager";
import { SceneUtil } from "./SceneUtil";

/** The game behind the bronze gate lies over the field. */
const BRONZE_GATE = 3101;

/** What comes up by itself disturbs nobody in a fight or a game: it waits until the player is back on the field. */
export function onceOnField(run: () => void): void {
  const again = (): void => onceOnField(run);
  if (!SceneUtil.isCommonScene) GlobalData.dispatcher.once("SCENE_ENTER", null, again);
  else if (WindowManager.instance.isOpened(BRONZE_GATE)) GlobalData.dispatcher.once("PANEL_CLOSE", null, again);
  else run();
}
