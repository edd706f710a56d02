import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { PlayerModel } from "../player/PlayerModel";
import * as messages from "./messages";

/** The skills that the player's role has learnt. */
export class SkillCtrl extends BaseCtrl {
  static get instance(): SkillCtrl {
    return BaseCtrl.single(SkillCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.skills, this, this.skillsChanged);
    Channel.instance.publish(messages.askSkills);
  }

  private skillsChanged([list]: Replied<typeof messages.skills>): void {
    PlayerModel.instance.skills = list;
    GlobalData.dispatcher.event("SKILL_INITED");
  }
}
