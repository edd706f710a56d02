/*
 * Hands the milliseconds left of the supreme privilege, as the server reports them, to the model,
 * which keeps them as an end time.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { supremePrivilege } from "./messages";
import { ZhizunModel } from "./ZhizunModel";

export class ZhizunCtrl extends BaseCtrl {
  static get instance(): ZhizunCtrl {
    return BaseCtrl.single(ZhizunCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(supremePrivilege, this, ([leftMs]) => ZhizunModel.instance.setLeftTime(leftMs));
  }
}
