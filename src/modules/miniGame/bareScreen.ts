import { GameCenter } from "../../game/GameCenter";
import { WindowManager } from "../core/WindowManager";
import { Joystick } from "../joystick/Joystick";
import { LayerManager } from "../layer/LayerManager";

const MAIN_WINDOWS = [5, 1, 6, 2, 3];

/** Takes the main screen away for a game, or lets it come back; on the field its windows open by themselves. */
export function bareScreen(isBare: boolean): void {
  Joystick.instance.forbid = isBare;
  if (isBare) for (const id of MAIN_WINDOWS) WindowManager.instance.close(id);
  LayerManager.instance.mainUILayer.visible = !isBare;
  GameCenter.instance.getMyRole()?.publish("showTitle", !isBare);
}
