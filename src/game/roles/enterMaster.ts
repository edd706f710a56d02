import { addBrain } from "../ai/brains/addBrain";
import type { Role } from "../entity/Role";
import { SceneUtil } from "../scene/SceneUtil";
import { AvatarComponent } from "./AvatarComponent";
import { CombatComponent } from "./CombatComponent";
import { LocomotorComponent } from "./LocomotorComponent";
import { ShowCheckComponent } from "./ShowCheckComponent";
import { SkillComponent } from "./SkillComponent";
import { SwimsuitAvatarComponent } from "./SwimsuitAvatarComponent";

const LAYER = 6;

/** What the player's own role is made of; later parts need the earlier ones. */
export function enterMaster(role: Role): void {
  role.addComponent(SceneUtil.isBathingParty ? SwimsuitAvatarComponent : AvatarComponent, LAYER);
  role.addComponent(LocomotorComponent, true);
  role.addComponent(SkillComponent);
  role.addComponent(CombatComponent);
  addBrain(role);
  role.addComponent(ShowCheckComponent);
}
