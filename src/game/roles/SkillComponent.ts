import { SkillCfg } from "../../modules/config/SkillCfg";
import { SkillEffectCfg } from "../../modules/config/SkillEffectCfg";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { Channel } from "../../net/Channel";
import { RoleComponent } from "../entity/RoleComponent";
import * as messages from "../scene/messages";

const NONE = -1;
/** Until the server has named the real cool-down. */
const OWN_COOLDOWN_MS = 1000;
const NORMAL = 0;
const FULL_ID = 10_000;

/** Chooses what the own role casts next, and tells the server. */
export class SkillComponent extends RoleComponent {
  /** Only the normal attack is allowed. */
  onlyCommon = false;
  /** The transformation that waits to be cast, once. */
  changeTonglingSkillID = 0;
  private queue: number[] = [];

  override setup(): void {
    this.addAutoListener(this.owner, "useSkill", this, this.useSkill);
  }

  /** The class of the skill to cast now; -1 when there is none. */
  selectSkill(): number {
    const player = PlayerModel.instance;
    const known = player.skills.map(([skill]) => skill).filter((skill) => this.canBeCast(skill));
    const normal = known.find(isNormal) ?? NONE;
    if (this.onlyCommon || player.getPublicCD() > 0) return normal;
    if (this.changeTonglingSkillID > 0) {
      const skill = this.changeTonglingSkillID;
      this.changeTonglingSkillID = 0;
      return skill;
    }
    const queued = this.queue.shift();
    if (queued) return queued;
    return known.find((skill) => !isNormal(skill) && player.getSkillCD(skill * FULL_ID) <= 0) ?? normal;
  }

  addSkillQuene(skillPureId: number): void {
    this.queue.push(skillPureId);
  }

  private canBeCast(skill: number): boolean {
    const id = SkillCfg.instance.getSkillIDByLv(skill, 1);
    return !SkillCfg.isPassiveSkill(id) && SkillEffectCfg.instance.getCfgClsByIdSex(skill * FULL_ID, 1) !== null;
  }

  private useSkill(targetId: number, skill: number): void {
    Channel.instance.publish(messages.useSkill, [skill, targetId]);
    if (!isNormal(skill)) PlayerModel.instance.setSkillCD(skill * FULL_ID, OWN_COOLDOWN_MS);
  }
}

const isNormal = (skill: number): boolean => SkillCfg.instance.getCfgClsByLV(skill, 1)?.skillType === NORMAL;
