/*
 * Hands buff messages from the server to BuffModel, and has it show the kept buffs again on
 * SCENE_ENTER. It holds no state; setup makes both connections.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { BuffModel } from "./BuffModel";
import { buffs } from "./messages";

export class BuffCtrl extends BaseCtrl {
  static get instance(): BuffCtrl {
    return BaseCtrl.single(BuffCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(buffs, this, (update) => BuffModel.instance.updateBuffList(update));
    GlobalData.dispatcher.on("SCENE_ENTER", this, () => BuffModel.instance.showAgain());
  }
}
