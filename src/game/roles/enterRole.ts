/*
 * Takes a role that GameCenter already knows, gives it components by its type, enters it,
 * publishes its place and raises ENTER_ROLE. A partner or pet needs its owner: without one it is
 * refused before anything is added, and enterRole is called for it again when takeFollowers hands
 * out its id at the owner's entrance. enterZombieRole sends monsters and partners through builders
 * of their own and leaves other types to enterRole.
 */
import { GlobalData } from "../../base/GlobalData";
import { MonsterResCfg } from "../../modules/config/MonsterResCfg";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { SceneCfg } from "../../modules/config/SceneCfg";
import { zombieFacts } from "../../modules/mini_game_unit2/facts";
import { TraceUtils } from "../../utils/TraceUtils";
import { FamilyBrainComponentPlayer } from "../ai/brains/FamilyBrainComponentPlayer";
import { ZombieMonsterBrainComponent } from "../ai/brains/ZombieMonsterBrainComponent";
import { ZombiePartnerBrainComponent } from "../ai/brains/ZombiePartnerBrainComponent";
import { ModelType } from "../avatar/AvatarConst";
import { MASTER, MONSTER, NPC, PARTNER, PET, PLAYER, type Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { HurtComponent } from "../hurt/HurtComponent";
import { ZombieHurtComponent } from "../hurt/ZombieHurtComponent";
import { SceneUtil } from "../scene/SceneUtil";
import { BuffTipComponet } from "../title/BuffTipComponet";
import { MonsterBubbleComponent } from "../title/MonsterBubbleComponent";
import { NpcBubbleComponent } from "../title/NpcBubbleComponent";
import { TitleComponent } from "../title/TitleComponent";
import { AvatarComponent } from "./AvatarComponent";
import { CombatComponent } from "./CombatComponent";
import { CommonBrainComponent } from "./CommonBrainComponent";
import { enterMaster } from "./enterMaster";
import { FeatureComponent } from "./FeatureComponent";
import { LocomotorComponent } from "./LocomotorComponent";
import { MonsterAvatarComponent } from "./MonsterAvatarComponent";
import { NpcAvatarComponent } from "./NpcAvatarComponent";
import { PartnerAvatarComponent } from "./PartnerAvatarComponent";
import { PetProxyComponent } from "./PetProxyComponent";
import { ShowCheckComponent } from "./ShowCheckComponent";
import { SwimsuitAvatarComponent } from "./SwimsuitAvatarComponent";
import { ZombieHumanCombatComponent } from "./ZombieHumanCombatComponent";
import { ZombieMonsterAvatarComponent } from "./ZombieMonsterAvatarComponent";
import { ZombieSkillComponent } from "./ZombieSkillComponent";

/** Gives a role of the scene all that its kind is made of, and lets it in. */
export function enterRole(id: number, showError = true): void {
  if (!GameCenter.isInScene) return;
  const center = GameCenter.instance;
  const role = center.getRole(id);
  if (!role) {
    // Followers are entered with showError false, so one that has gone meanwhile is logged and
    // doesn't stop its owner's entrance.
    if (showError) throw new Error(`role is null ${id}`);
    TraceUtils.log("role is null ", id);
    return;
  }
  // A repeated call ends here, before the components would be added a second time.
  if (role.isEnter) {
    TraceUtils.log("role is enter", id);
    return;
  }
  // A refused follower has received no component yet, because enterFollower looks for the owner
  // first. A later call can therefore begin from the start.
  if (!dress(role)) return;
  // A role without "pos", or with only one coordinate, gets 0 for what is missing.
  const { x = 0, y = 0 } = role.property.get("pos") ?? {};
  role.enter();
  role.publish("setCoordinate", x, y);
  if (role.isMaster()) {
    center.world.publish("enterMaster", role);
    // The camera is told to follow the LocomotorComponent, so this has to come after enterMaster
    // has added it.
    center.world.publish("follow", role.getComponent(LocomotorComponent), false, SceneUtil.cameraPos);
  }
  // The owner has joined its group by now, so its followers can be built. Each of them raises its
  // own ENTER_ROLE inside this loop, ahead of the owner's.
  if (role.isMaster() || role.isPlayer()) for (const follower of center.takeFollowers(id)) enterRole(follower, false);
  GlobalData.dispatcher.event("ENTER_ROLE", role);
}

/** Who fights in the zombie game beside the player's role comes without the server. */
export function enterZombieRole(id: number, showError = true): void {
  const role = GameCenter.instance.getRole(id);
  // A missing role has no type and takes this branch too; enterRole then throws or logs, as
  // showError says.
  if (role?.type !== MONSTER && role?.type !== PARTNER) {
    enterRole(id, showError);
    return;
  }
  // A monster needs no owner and always goes on. A partner without one stops here: it isn't
  // entered and no event is raised.
  if (role.type === MONSTER) enterZombieMonster(role);
  else if (!enterZombiePartner(role)) return;
  const { x = 0, y = 0 } = role.property.get("pos") ?? {};
  role.enter();
  role.publish("setCoordinate", x, y);
  GlobalData.dispatcher.event("ENTER_ROLE", role);
}

/** False for a follower whose player isn't there yet. */
function dress(role: Role): boolean {
  switch (role.type) {
    case MASTER:
      enterMaster(role);
      // Groups are keyed by the owner: the own role and other players join under their own id,
      // partners and pets under the id of the one they follow.
      GameCenter.instance.joinGroup(role.id, role);
      return true;
    case PLAYER:
      enterPlayer(role);
      GameCenter.instance.joinGroup(role.id, role);
      return true;
    case MONSTER:
      enterMonster(role);
      return true;
    case NPC:
      enterNpc(role);
      return true;
    case PARTNER:
    case PET:
      // The only case that can answer false; the other kinds depend on nobody else.
      return enterFollower(role);
    default:
      // An unknown type fails here, before the role is entered or announced.
      throw new Error(`no role has the type ${role.type}`);
  }
}

/**
 * Differs from the own role in having no skill component, no zombie variants and no
 * type_pay_title. Its locomotor gets false where the own role's gets true.
 */
function enterPlayer(role: Role): void {
  const { type_name_pk, type_title, type_hp_bar } = TitleComponent;
  role.addComponent(SceneUtil.isBathingParty ? SwimsuitAvatarComponent : AvatarComponent, 6);
  role.addComponent(TitleComponent, type_name_pk + type_title + type_hp_bar);
  role.addComponent(HurtComponent);
  role.addComponent(BuffTipComponet);
  role.addComponent(LocomotorComponent, false);
  role.addComponent(CombatComponent);
  // Only the component depends on the bomb game; the argument true goes to either.
  role.addComponent(SceneUtil.isBombGame ? FamilyBrainComponentPlayer : CommonBrainComponent, true);
  if (!SceneUtil.isBathingParty) role.addComponent(PetProxyComponent);
  role.addComponent(ShowCheckComponent);
}

function enterMonster(role: Role): void {
  role.addComponent(MonsterAvatarComponent, 5);
  role.addComponent(HurtComponent);
  role.addComponent(BuffTipComponet);
  // An occ that the table doesn't know, or a row whose kind is 0 or empty, leaves the monster
  // without a bubble.
  if (MonsterResCfg.instance.getCfgById(role.property.get("occ") ?? 0)?.kind) role.addComponent(MonsterBubbleComponent);
  role.addComponent(LocomotorComponent, false);
  role.addComponent(CombatComponent);
  role.addComponent(CommonBrainComponent);
  role.addComponent(ShowCheckComponent);
}

function enterNpc(role: Role): void {
  role.addComponent(NpcAvatarComponent, 9);
  role.addComponent(LocomotorComponent, false);
  const occ = role.property.get("occ") ?? 0;
  const row = NpcCfg.instance.getCfgById(occ);
  if (!row) throw new Error(`NPC类型${occ}不存在！`);
  // Only an NPC with a name in its row gets a title, and with it the hurt and buff parts. The name
  // is stored first, so that it is there when the title component is added.
  if (row.name) {
    role.property.set("name", row.name);
    role.addComponent(TitleComponent, TitleComponent.type_name_pk);
    role.addComponent(HurtComponent);
    role.addComponent(BuffTipComponet);
  }
  // A result of 0 or less means that no map is unlocked by this NPC, so it needs no bubble.
  if (SceneCfg.instance.getUnlockMapIdByNpc(row.id) > 0) role.addComponent(NpcBubbleComponent);
  if (row.funcId) role.addComponent(FeatureComponent);
  role.addComponent(ShowCheckComponent);
}

/**
 * Has no CombatComponent, unlike enterMonster, and takes the zombie versions of avatar, hurt and
 * brain.
 */
function enterZombieMonster(role: Role): void {
  const { type_name_pk, type_hp_bar } = TitleComponent;
  role.addComponent(ZombieMonsterAvatarComponent, 5);
  role.addComponent(ZombieHurtComponent);
  role.addComponent(BuffTipComponet);
  // Name and life bar appear only for a kind whose facts have a type other than 0; an unknown occ
  // gets neither.
  if (zombieFacts.monster(role.property.get("occ") ?? 0)?.type) {
    role.addComponent(TitleComponent, type_name_pk + type_hp_bar);
  }
  role.addComponent(LocomotorComponent, false);
  role.addComponent(ZombieMonsterBrainComponent);
  role.addComponent(ShowCheckComponent);
}

/**
 * The owner is looked up before the first component is added, so false means an untouched role.
 * The owner is also handed to the avatar and gives the group its id.
 */
function enterZombiePartner(role: Role): boolean {
  const owner = GameCenter.instance.ownerOf(role);
  if (!owner) return false;
  role.addComponent(PartnerAvatarComponent, owner, 6, ModelType.partner);
  role.addComponent(LocomotorComponent, false);
  role.addComponent(ZombieSkillComponent);
  role.addComponent(ZombieHumanCombatComponent);
  role.addComponent(ZombiePartnerBrainComponent);
  role.addComponent(ShowCheckComponent);
  GameCenter.instance.joinGroup(owner.id, role);
  return true;
}

/**
 * Serves partners and pets alike; only the model type passed to the avatar tells them apart.
 */
function enterFollower(role: Role): boolean {
  const { type_name_pk, type_hp_bar, type_parter_type } = TitleComponent;
  const owner = GameCenter.instance.ownerOf(role);
  if (!owner) return false;
  role.addComponent(PartnerAvatarComponent, owner, 6, role.isPet() ? ModelType.pet : ModelType.partner);
  role.addComponent(LocomotorComponent, false);
  role.addComponent(CombatComponent);
  role.addComponent(CommonBrainComponent, false, false);
  role.addComponent(TitleComponent, type_name_pk + type_hp_bar + type_parter_type);
  role.addComponent(HurtComponent);
  role.addComponent(BuffTipComponet);
  role.addComponent(ShowCheckComponent);
  // Joining comes last, when the follower has all its components.
  GameCenter.instance.joinGroup(owner.id, role);
  return true;
}
