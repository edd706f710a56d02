import { HumanBrainComponent } from "../ai/brains/HumanBrainComponent";
import type { Role } from "../entity/Role";
import { AvatarComponent } from "./AvatarComponent";
import { CombatComponent } from "./CombatComponent";
import { LocomotorComponent } from "./LocomotorComponent";
import { ShowCheckComponent } from "./ShowCheckComponent";
import { SkillComponent } from "./SkillComponent";

const LAYER = 6;

/** What the player's own role is made of; later parts need the earlier ones. */
export function enterMaster(role: Role): void {
  role.addComponent(AvatarComponent, LAYER);
  role.addComponent(LocomotorComponent, true);
  role.addComponent(SkillComponent);
  role.addComponent(CombatComponent);
  role.addComponent(HumanBrainComponent);
  role.addComponent(ShowCheckComponent);
}
