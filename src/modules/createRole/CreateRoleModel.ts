import { PlatParams } from "../../base/platform/PlatParams";
import { Channel } from "../../net/Channel";
import { Launcher } from "../login/Launcher";
import { createRole } from "../login/messages";
import { isValidName } from "./nameRule";
import { randomName } from "./names";

/** Makes a role for an account that has none: a random sex and name, and another name when the server refuses. */
export class CreateRoleModel {
  static readonly Max_create_times = 10;
  private static _instance: CreateRoleModel | null = null;

  static get instance(): CreateRoleModel {
    CreateRoleModel._instance ??= new CreateRoleModel();
    return CreateRoleModel._instance;
  }

  /** A role has been made in this login: the opening game comes first. */
  isCreateRole = false;
  private attempts = 0;

  actorLogin(): void {
    if (this.attempts > CreateRoleModel.Max_create_times) {
      Launcher.instance.showLostInfo("创角失败");
      return;
    }
    this.attempts++;
    const sex = Math.random() >= 0.5 ? 1 : 2;
    PlatParams.recordStep(10210);
    Channel.instance.publish(createRole, [randomName(sex), sex]);
    this.isCreateRole = true;
  }

  resetCreateTime(): void {
    this.attempts = 0;
  }

  isValidName(name: string | null | undefined): boolean {
    return isValidName(name);
  }
}
