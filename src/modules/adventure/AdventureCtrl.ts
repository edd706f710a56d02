import { SceneCtrl, type SceneGuest } from "../../game/scene/SceneCtrl";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { AdventureModel } from "./AdventureModel";

/** The adventure's copy where treasure drops all the time. */
export const TREASURE_CAVE = 20;

const collector: SceneGuest = {
  dropped(items) {
    if (SceneUtil.currScene !== TREASURE_CAVE) return;
    const model = AdventureModel.instance;
    for (const [id, count] of items) if (count > 0) model.addDropItem([id, count, 0, null]);
    model.dropItemsUpdated = true;
  },
};

/** Lists what drops in an adventure's copy. The tomb's controller speaks with the server. */
export class AdventureCtrl extends BaseCtrl {
  static get instance(): AdventureCtrl {
    return BaseCtrl.single(AdventureCtrl);
  }

  override setup(): void {
    if (!SceneCtrl.guests.includes(collector)) SceneCtrl.guests.push(collector);
  }
}
