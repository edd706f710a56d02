import type { Sprite } from "../../engine/display/Sprite";
import { SceneModel } from "../../game/scene/SceneModel";
import { GuideModel } from "./GuideModel";

/** Lets the tutorial point at a button, but sends nobody away who fights in a gate. Asked anew in every scene. */
export function offerOnField(id: number, button: Sprite): void {
  if (SceneModel.instance.isInMission) GuideModel.instance.removeUINew(`${id}`, button);
  else GuideModel.instance.registeUINew(`${id}`, button);
}
