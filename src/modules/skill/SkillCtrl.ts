/*
 * Keeps the skills in `PlayerModel` in step with the server and tells the rest of the client by
 * events. A full list replaces the stored one, a single change updates one entry. Learning is only
 * asked for here: its success arrives later as a skill change.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { getSkillPureIdById } from "../common/itemIds";
import { noticeError } from "../notice/noticeError";
import { PlayerModel } from "../player/PlayerModel";
import * as messages from "./messages";
import { SkillModel } from "./SkillModel";

/** The skills that the player's role has learnt. */
export class SkillCtrl extends BaseCtrl {
  static get instance(): SkillCtrl {
    return BaseCtrl.single(SkillCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.skills, this, this.skillsCame);
    Channel.instance.subscribe(messages.skillChange, this, this.skillChanged);
    Channel.instance.subscribe(messages.skillLearnt, this, this.skillLearnt);
    // Asked last, when the handlers for the answers are in place.
    Channel.instance.publish(messages.askSkills);
  }

  /** Learns a skill for the items that it costs. */
  activeSkill(skillId: number): void {
    // Noted before the request goes out, so that `SkillItemList` can recognise the skill when it
    // comes.
    SkillModel.instance.skillIdActive = skillId;
    Channel.instance.publish(messages.learnSkill, [getSkillPureIdById(skillId)]);
  }

  private skillsCame([list]: Replied<typeof messages.skills>): void {
    PlayerModel.instance.skills = list;
    GlobalData.dispatcher.event("SKILL_INITED");
  }

  private skillChanged([skillClass, level]: Replied<typeof messages.skillChange>): void {
    PlayerModel.instance.updateSkill(skillClass, level);
    // The outer array holds the event's arguments, the inner one is its list of classes.
    GlobalData.dispatcher.event("SKILL_UPDATE", [[skillClass]]);
  }

  private skillLearnt([code]: Replied<typeof messages.skillLearnt>): void {
    // On 0 the pending id stays, because the list still needs it to celebrate; another code drops
    // it.
    if (code === 0) return;
    SkillModel.instance.skillIdActive = 0;
    noticeError(code);
  }
}
