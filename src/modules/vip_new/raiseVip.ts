import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { WindowManager } from "../core/WindowManager";
import { VipNewModel } from "./VipNewModel";

const VIP_RISE = 392;

/** Shows a level that has risen: at once on the field, else when the player is back there. */
export function raiseVip(): void {
  const model = VipNewModel.instance;
  model.isUp = true;
  if (SceneUtil.isCommonScene && !SceneModel.instance.isInMission && model.takeRise()) {
    WindowManager.instance.open(VIP_RISE);
  }
}
