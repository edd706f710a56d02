import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { Launcher } from "../login/Launcher";
import { type RoleCreated, roleCreated } from "../login/messages";
import { PlayerCtrl } from "../player/PlayerCtrl";
import { CreateRoleModel } from "./CreateRoleModel";

const SERVER_FULL = 10012;

export class CreateRoleCtrl extends BaseCtrl {
  static get instance(): CreateRoleCtrl {
    return BaseCtrl.single(CreateRoleCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(roleCreated, this, this.actorLoginReply);
  }

  private actorLoginReply(reply: RoleCreated): void {
    if (reply.length === 3) PlayerCtrl.instance.initBaseInfo(reply[1], reply[2], true);
    else if (reply[0] === SERVER_FULL) Launcher.instance.showLostInfo("注册人数已满");
    else CreateRoleModel.instance.actorLogin();
  }
}
