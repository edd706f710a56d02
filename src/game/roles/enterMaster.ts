/*
 * Builds the player's own role by adding its components in a fixed order. Two facts about the
 * scene steer the choice: the bathing party swaps the avatar and drops the pet proxy, while the
 * current scene's number selects the skill and combat pair and may add one more proxy. enterRole
 * reaches this through its switch on the type, before the role enters.
 */
import { addBrain } from "../ai/brains/addBrain";
import type { Role } from "../entity/Role";
import { HurtComponent } from "../hurt/HurtComponent";
import { SceneUtil } from "../scene/SceneUtil";
import { BuffTipComponet } from "../title/BuffTipComponet";
import { TitleComponent } from "../title/TitleComponent";
import { AvatarComponent } from "./AvatarComponent";
import { CombatComponent } from "./CombatComponent";
import { LocomotorComponent } from "./LocomotorComponent";
import { PetProxyComponent } from "./PetProxyComponent";
import { ShowCheckComponent } from "./ShowCheckComponent";
import { SkillComponent } from "./SkillComponent";
import { SuperPetProxyComponent } from "./SuperPetProxyComponent";
import { SwimsuitAvatarComponent } from "./SwimsuitAvatarComponent";
import { ZombieHumanCombatComponent } from "./ZombieHumanCombatComponent";
import { ZombieSkillComponent } from "./ZombieSkillComponent";

const LAYER = 6;
const ESTATE = 15;
const ZOMBIE_GAME = 32;

/** What the player's own role is made of; later parts need the earlier ones. */
export function enterMaster(role: Role): void {
  const { type_name_pk, type_title, type_hp_bar, type_pay_title } = TitleComponent;
  role.addComponent(SceneUtil.isBathingParty ? SwimsuitAvatarComponent : AvatarComponent, LAYER);
  // The title gets type_pay_title on top of the three parts that enterPlayer asks for.
  role.addComponent(TitleComponent, type_name_pk + type_title + type_hp_bar + type_pay_title);
  role.addComponent(HurtComponent);
  role.addComponent(BuffTipComponet);
  role.addComponent(LocomotorComponent, true);
  // One flag picks both the skill and the combat component, so the zombie variants come as a pair.
  const shoots = SceneUtil.currScene === ZOMBIE_GAME;
  role.addComponent(shoots ? ZombieSkillComponent : SkillComponent);
  role.addComponent(shoots ? ZombieHumanCombatComponent : CombatComponent);
  addBrain(role);
  if (!SceneUtil.isBathingParty) role.addComponent(PetProxyComponent);
  role.addComponent(ShowCheckComponent);
  if (SceneUtil.currScene === ESTATE) role.addComponent(SuperPetProxyComponent);
}
