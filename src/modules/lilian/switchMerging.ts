import type { CheckBox } from "../../engine/ui/CheckBox";
import { guanghuanFacts } from "../guanghuan/facts";
import { LilianCtrl } from "./LilianCtrl";
import { LilianModel } from "./LilianModel";

/** Merged fights are switched off at once, and on only when the halo allows it. `joins` is how the halo knows the copy. */
export function switchMerging(box: CheckBox, sceneType: number, joins: number): void {
  if (LilianModel.instance.getMergeStats(sceneType)) {
    LilianCtrl.instance.ReqSetCopyMergeFight(sceneType, false);
    return;
  }
  box.selected = false;
  guanghuanFacts.checkCanJoinTimes(joins, () => {
    LilianCtrl.instance.ReqSetCopyMergeFight(sceneType, true);
    box.selected = true;
  });
}
