/*
 * Connects the tower's model to the server and to the player's fight. Setup first subscribes to
 * the tower message, then has the red point checked again on each change of fight, and asks for
 * the state last, so that the handler is in place before the answer comes.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { BigTowerModel } from "./BigTowerModel";
import { askTower, tower } from "./messages";

export class BigTowerCtrl extends BaseCtrl {
  static get instance(): BigTowerCtrl {
    return BaseCtrl.single(BigTowerCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(tower, this, ([state]) => BigTowerModel.instance.getCopyDahuangReply(state));
    GlobalData.dispatcher.on("PLAYER_UPDATE_FIGHT", this, () => BigTowerModel.instance.checkRP());
    Channel.instance.publish(askTower);
  }
}
