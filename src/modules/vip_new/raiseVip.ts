import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { WindowManager } from "../core/WindowManager";
import { whenQuiet } from "../core/whenQuiet";
import { VipNewModel } from "./VipNewModel";

const VIP_RISE = 392;

/** Shows a level that has risen: at once on the field, else when the player is back there. */
export function raiseVip(): void {
  VipNewModel.instance.isUp = true;
  whenQuiet(() => {
    const isFree = SceneUtil.isCommonScene && !SceneModel.instance.isInMission;
    if (isFree && VipNewModel.instance.takeRise()) WindowManager.instance.open(VIP_RISE);
  });
}
