import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { ActivityAllModel } from "../activity_all/ActivityAllModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";

const RUNNING = 2;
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

  override setup(): void {
    GlobalData.dispatcher.on("DUNGEON_SCENE_STATE_UPDATE", this, this.updateSceneState);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.updateSceneState);
  }

  updateSceneState(): void {
    if (SceneUtil.isCommonScene) this.showActivityAllAlert();
  }

  private showActivityAllAlert(): void {
    const begun = DungeonModel.instance.sceneStates.find(
      ([type, , state]) => state === RUNNING && FuncOpenModel.instance.getFuncIsOpen(announced.get(type) ?? 0),
    );
    if (!begun) return;
    const [type] = begun;
    ActivityAllModel.instance.istanchaung = false;
    if (this.told.has(type)) return;
    this.told.add(type);
    ActivityAllModel.instance.showActivityAllAlert(announced.get(type) ?? 0);
  }
}
