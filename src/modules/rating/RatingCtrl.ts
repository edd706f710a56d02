import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { Platform } from "../../engine/platform/Platform";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { MissionModel } from "../mission/MissionModel";
import { PlayerModel } from "../player/PlayerModel";
import { reportRating } from "./messages";

const RATING = 901723;
/** Who has come so far knows what he thinks of the game. */
const FROM_GATE = 30;
const PAGE = "servicecommentpage";

/** Asks the player once to rate the game, where the host has a page for that. */
export class RatingCtrl extends BaseCtrl {
  static get instance(): RatingCtrl {
    return BaseCtrl.single(RatingCtrl);
  }

  override setup(): void {
    GlobalData.dispatcher.on("MISSION_UPDATE_LV", this, this.offer);
  }

  /** Runs `over` when the player is back, whatever has come of it. */
  rate(over: () => void): void {
    if (!Platform.isWeChat || !miniGameHost.openBusinessView) return;
    const done = (): void => {
      Channel.instance.publish(reportRating);
      over();
    };
    miniGameHost.openBusinessView(PAGE).then(done, done);
  }

  private offer(): void {
    const key = `rated_${PlayerModel.instance.actorId}`;
    const isPossible = Platform.isWeChat && !!miniGameHost.openBusinessView;
    if (!isPossible || MissionModel.instance.curLv < FROM_GATE || deviceStorage.get(key)) return;
    deviceStorage.set(key, "1");
    WindowManager.instance.openDialog(RATING);
  }
}
