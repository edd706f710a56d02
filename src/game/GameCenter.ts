import { battleNumbers } from "../../content/battleNumbers";
import { dropIcons } from "../../content/dropIcons";
import { CommonConfig } from "../base/CommonConfig";
import { GlobalData } from "../base/GlobalData";
import { timer } from "../engine/time/Timer";
import { MonsterResCfg } from "../modules/config/MonsterResCfg";
import { NpcCfg } from "../modules/config/NpcCfg";
import { SceneCfg } from "../modules/config/SceneCfg";
import { zombieFacts } from "../modules/mini_game_unit2/facts";
import { PlayerModel } from "../modules/player/PlayerModel";
import { TraceUtils } from "../utils/TraceUtils";
import { FamilyBrainComponentPlayer } from "./ai/brains/FamilyBrainComponentPlayer";
import { ZombieMonsterBrainComponent } from "./ai/brains/ZombieMonsterBrainComponent";
import { ZombiePartnerBrainComponent } from "./ai/brains/ZombiePartnerBrainComponent";
import { ModelType } from "./avatar/AvatarConst";
import type { RoleAvatar } from "./avatar/RoleAvatar";
import { isEnemy } from "./enemies";
import { Entity } from "./entity/Entity";
import { MASTER, MONSTER, NPC, PARTNER, PET, PLAYER, Role } from "./entity/Role";
import { HurtComponent } from "./hurt/HurtComponent";
import { LiteralComponent } from "./hurt/LiteralComponent";
import { ZombieHurtComponent } from "./hurt/ZombieHurtComponent";
import type { Cell } from "./map/cells";
import { MapUtils } from "./map/MapUtils";
import { AvatarComponent } from "./roles/AvatarComponent";
import { CombatComponent } from "./roles/CombatComponent";
import { CommonBrainComponent } from "./roles/CommonBrainComponent";
import { enterMaster } from "./roles/enterMaster";
import { FeatureComponent } from "./roles/FeatureComponent";
import { LocomotorComponent } from "./roles/LocomotorComponent";
import { MonsterAvatarComponent } from "./roles/MonsterAvatarComponent";
import { NpcAvatarComponent } from "./roles/NpcAvatarComponent";
import { PartnerAvatarComponent } from "./roles/PartnerAvatarComponent";
import { PetProxyComponent } from "./roles/PetProxyComponent";
import { ShowCheckComponent } from "./roles/ShowCheckComponent";
import { SwimsuitAvatarComponent } from "./roles/SwimsuitAvatarComponent";
import { ZombieHumanCombatComponent } from "./roles/ZombieHumanCombatComponent";
import { ZombieMonsterAvatarComponent } from "./roles/ZombieMonsterAvatarComponent";
import { ZombieSkillComponent } from "./roles/ZombieSkillComponent";
import { SceneModel } from "./scene/SceneModel";
import { SceneRoleModel } from "./scene/SceneRoleModel";
import { SceneUtil } from "./scene/SceneUtil";
import { BuffTipComponet } from "./title/BuffTipComponet";
import { MonsterBubbleComponent } from "./title/MonsterBubbleComponent";
import { NpcBubbleComponent } from "./title/NpcBubbleComponent";
import { TitleComponent } from "./title/TitleComponent";
import { BulletComponent } from "./world/BulletComponent";
import { CameraComponent } from "./world/CameraComponent";
import { CloudComponent } from "./world/CloudComponent";
import { EffectComponent } from "./world/EffectComponent";
import { HUDComponent } from "./world/HUDComponent";
import { LayerComponent } from "./world/LayerComponent";
import { PackageComponent } from "./world/PackageComponent";
import { PhysicsComponent } from "./world/PhysicsComponent";
import { ShadowComponent } from "./world/ShadowComponent";

const LONGEST_STEP = 1000;
const MONSTERS = 1;
const PLAYERS = 2;
const FILTERED_AREA = 4;
/** The first boss. It is hidden until its entrance, which shows it. */
export const GUIDE_BOSS = 110001;

const squared = (a: { readonly x: number; readonly y: number }, x: number, y: number): number =>
  (a.x - x) ** 2 + (a.y - y) ** 2;

/** The scene: its world, and every role in it. */
export class GameCenter {
  private static _instance: GameCenter | null = null;
  /** Roles may enter. */
  static isInScene = false;
  /** The map is there. */
  static isLoadScene = false;
  /** The player has been in the world in this run. */
  static isEnter = false;

  static get instance(): GameCenter {
    GameCenter._instance ??= new GameCenter();
    return GameCenter._instance;
  }

  static hasWorld(): boolean {
    return GameCenter._instance?._world !== undefined;
  }

  static reLoginReset(): void {
    GameCenter.isInScene = GameCenter.isLoadScene = false;
  }

  playerNumber = 0;
  private _world: Entity | undefined;
  private readonly roles = new Map<number, Role>();
  private readonly groups = new Map<number, Set<Role>>();
  /** Partners and pets who have come before their player. */
  private readonly ownerCache = new Map<number, number[]>();
  private hidden: readonly number[] = [];
  private deltaTime = 0;

  createWorld(): void {
    if (this._world) return;
    const world = new Entity();
    const camera = world.addComponent(CameraComponent, CommonConfig.viewWidth, CommonConfig.viewHeight);
    world.addComponent(LayerComponent, camera);
    world.addComponent(ShadowComponent, "resources/batch_image/shadow.png");
    world.addComponent(CloudComponent, "resources/batch_image/cloud.png");
    world.addComponent(PackageComponent, dropIcons);
    world.addComponent(LiteralComponent, battleNumbers);
    world.addComponent(HUDComponent, camera);
    world.addComponent(EffectComponent, camera);
    world.addComponent(BulletComponent);
    world.addComponent(PhysicsComponent);
    world.enter();
    this._world = world;
  }

  get world(): Entity {
    if (!this._world) throw new Error("there is no world yet");
    return this._world;
  }

  enterScene(): void {
    GameCenter.isInScene = GameCenter.isEnter = true;
    timer.eachFrame(this, this.onUpdate);
  }

  leaveScene(): void {
    GameCenter.reLoginReset();
    timer.clear(this, this.onUpdate);
    TraceUtils.log("GameCenter leaveScene");
    for (const role of this.roles.values()) {
      role.publish("leave");
      role.destory();
    }
    this.roles.clear();
    this.ownerCache.clear();
    this.groups.clear();
    this.playerNumber = 0;
    this._world?.publish("follow", null);
    SceneModel.instance.leaveScene();
  }

  // ---- coming and going

  createRole(id: number, type: number): Role {
    const role = new Role(id);
    role.property.set("id", id);
    role.property.set("type", type);
    this.roles.set(id, role);
    if (type === PLAYER) this.playerNumber++;
    return role;
  }

  enterRole(id: number, showError = true): void {
    if (!GameCenter.isInScene) return;
    const role = this.roles.get(id);
    if (!role) {
      if (showError) throw new Error(`role is null ${id}`);
      TraceUtils.log("role is null ", id);
      return;
    }
    if (role.isEnter) {
      TraceUtils.log("role is enter", id);
      return;
    }
    if (!this.dress(role)) return;
    const { x = 0, y = 0 } = role.property.get("pos") ?? {};
    role.enter();
    role.publish("setCoordinate", x, y);
    if (role.isMaster()) {
      this.world.publish("enterMaster", role);
      this.world.publish("follow", role.getComponent(LocomotorComponent), false, SceneUtil.cameraPos);
    }
    if (role.isMaster() || role.isPlayer()) this.createRoleCache(id);
    GlobalData.dispatcher.event("ENTER_ROLE", role);
  }

  /** Who fights in the zombie game beside the player's role comes without the server. */
  enterZombieRole(id: number, showError = true): void {
    const role = this.roles.get(id);
    if (role?.type !== MONSTER && role?.type !== PARTNER) {
      this.enterRole(id, showError);
      return;
    }
    if (role.type === MONSTER) this.enterZombieMonster(role);
    else if (!this.enterZombiePartner(role)) return;
    const { x = 0, y = 0 } = role.property.get("pos") ?? {};
    role.enter();
    role.publish("setCoordinate", x, y);
    GlobalData.dispatcher.event("ENTER_ROLE", role);
  }

  leaveRole(id: number): void {
    this.ownerCache.delete(id);
    const role = this.roles.get(id);
    if (!role) return;
    const group = role.isPartner() || role.isPet() ? role.getOwnID() : id;
    if (role.isPartner()) SceneRoleModel.instance.deletePlayerPartners(group, id);
    if (role.isPet()) SceneRoleModel.instance.deletePlayerPet(group);
    if (role.isPlayer()) this.playerNumber--;
    this.groups.get(group)?.delete(role);
    role.property.set("destroyed", true);
    role.publish("leave");
    role.destory();
    this.roles.delete(id);
  }

  // ---- who is there

  get roleIds(): number[] {
    return [...this.roles.keys()];
  }

  getRole(id: number): Role | undefined {
    return this.roles.get(id);
  }

  getMyRole(): Role | undefined {
    return this.roles.get(PlayerModel.instance.actorId);
  }

  getMyRoleAvatar(): RoleAvatar | undefined {
    return this.getMyRole()?.property.get("avatar");
  }

  getRoleAvatar(id: number): RoleAvatar | undefined {
    return this.roles.get(id)?.property.get("avatar");
  }

  getRoleByOcc(occ: number): Role | undefined {
    return this.find((role) => role.property.get("occ") === occ);
  }

  getRoleByName(name: string): Role | undefined {
    return this.find((role) => role.property.get("name") === name);
  }

  findRoleCountByType(type: number): number {
    return [...this.roles.values()].filter((role) => role.type === type).length;
  }

  existPlayer(x: number, y: number): boolean {
    return this.find((role) => (role.isPlayer() || role.isMaster()) && isOn(role, x, y)) !== undefined;
  }

  isRoleEnemy(role: Role | null | undefined): boolean {
    return isEnemy(this.getMyRole(), role);
  }

  /** Of a player and his followers the one to attack first. */
  getRoleTargetFromGroup(ownerId: number): Role | undefined {
    const group = this.groups.get(ownerId);
    if (!group?.size) return this.roles.get(ownerId);
    return firstTarget(group);
  }

  /**
   * The enemy to fight next. Players come before monsters where both are asked for, and the radius doesn't hold them
   * off. The place is that of a transform: y runs up.
   */
  findNearbyRole(
    x: number,
    y: number,
    radius: number,
    kind: number,
    occ = 0,
    skipId = 0,
    skipBossKind = -1,
  ): Role | undefined {
    if ((kind & PLAYERS) !== 0) {
      const found = this.findNearbyPlayer(x, y, skipId);
      if (found || (kind & MONSTERS) === 0) return found;
    }
    return this.nearest(x, y, radius, (role) => {
      if (role.id === skipId || !role.isMonster() || !role.canAttack()) return false;
      if (occ !== 0 && role.property.get("occ") !== occ) return false;
      if (skipBossKind !== -1 && role.property.get("bossType") === skipBossKind) return false;
      return this.isRoleEnemy(role);
    });
  }

  filterNearbyRole(
    x: number,
    y: number,
    radius: number,
    type: number,
    filter: (role: Role) => boolean,
  ): Role | undefined {
    return this.nearest(x, y, radius, (role) => role.type === type && !role.isDeath() && filter(role));
  }

  /** The last of those who stand on ground of the fourth class, whatever area is named. */
  filterRoleInArea(_area: number, type: number, filter: (role: Role) => boolean): Role | undefined {
    return [...this.roles.values()].findLast((role) => {
      const place = role.property.get("transform");
      if (!place || role.type !== type || role.isDeath() || !filter(role)) return false;
      const cell = MapUtils.getPosition(place.x, -place.y);
      return MapUtils.isInArea(cell.x, cell.y, FILTERED_AREA);
    });
  }

  hideUnitOccIds(list: readonly number[]): void {
    for (const occ of this.hidden) if (occ !== GUIDE_BOSS) this.setUnitVisibleByOcc(occ, true);
    for (const occ of list) this.setUnitVisibleByOcc(occ, false);
    this.hidden = list;
  }

  checkUnitVisibleByOcc(occ: number): boolean {
    return !this.hidden.includes(occ);
  }

  setUnitVisibleByOcc(occ: number, visible: boolean): void {
    for (const role of this.roles.values()) if (role.property.get("occ") === occ) role.publish("visible", visible);
  }

  getDeltaTime(): number {
    return this.deltaTime;
  }

  /** The camera comes last, or it would trail behind the role that it follows. */
  private onUpdate(): void {
    this.deltaTime = Math.min(LONGEST_STEP, timer.delta);
    for (const role of this.roles.values()) role.update();
    this._world?.update();
  }

  private findNearbyPlayer(x: number, y: number, skipId: number): Role | undefined {
    const own = PlayerModel.instance.actorId;
    const near = [...this.groups].flatMap(([owner, group]) => {
      if (owner === own || owner === skipId || group.size === 0) return [];
      const roles = [...group];
      const place = roles.at(-1)?.property.get("transform");
      if (!place || !roles.every((role) => this.isRoleEnemy(role))) return [];
      return [{ group, distance: squared(place, x, y) }];
    });
    for (const { group } of near.sort((a, b) => a.distance - b.distance)) {
      const target = firstTarget(group);
      if (target) return target;
    }
    return undefined;
  }

  private nearest(x: number, y: number, radius: number, passes: (role: Role) => boolean): Role | undefined {
    let found: Role | undefined;
    let least = radius ** 2;
    for (const role of this.roles.values()) {
      const place = role.property.get("transform");
      if (!place) continue;
      const distance = squared(place, x, y);
      if (distance >= least || !passes(role)) continue;
      least = distance;
      found = role;
    }
    return found;
  }

  private find(passes: (role: Role) => boolean): Role | undefined {
    for (const role of this.roles.values()) if (passes(role)) return role;
    return undefined;
  }

  // ---- what roles are made of

  /** False for a follower whose player isn't there yet. */
  private dress(role: Role): boolean {
    switch (role.type) {
      case MASTER:
        enterMaster(role);
        this.addGroupRole(role.id, role);
        return true;
      case PLAYER:
        this.enterPlayer(role);
        this.addGroupRole(role.id, role);
        return true;
      case MONSTER:
        this.enterMonster(role);
        return true;
      case NPC:
        this.enterNpc(role);
        return true;
      case PARTNER:
      case PET:
        return this.enterFollower(role);
      default:
        throw new Error(`no role has the type ${role.type}`);
    }
  }

  private enterPlayer(role: Role): void {
    const { type_name_pk, type_title, type_hp_bar } = TitleComponent;
    role.addComponent(SceneUtil.isBathingParty ? SwimsuitAvatarComponent : AvatarComponent, 6);
    role.addComponent(TitleComponent, type_name_pk + type_title + type_hp_bar);
    role.addComponent(HurtComponent);
    role.addComponent(BuffTipComponet);
    role.addComponent(LocomotorComponent, false);
    role.addComponent(CombatComponent);
    role.addComponent(SceneUtil.isBombGame ? FamilyBrainComponentPlayer : CommonBrainComponent, true);
    if (!SceneUtil.isBathingParty) role.addComponent(PetProxyComponent);
    role.addComponent(ShowCheckComponent);
  }

  private enterMonster(role: Role): void {
    role.addComponent(MonsterAvatarComponent, 5);
    role.addComponent(HurtComponent);
    role.addComponent(BuffTipComponet);
    if (MonsterResCfg.instance.getCfgById(role.property.get("occ") ?? 0)?.kind)
      role.addComponent(MonsterBubbleComponent);
    role.addComponent(LocomotorComponent, false);
    role.addComponent(CombatComponent);
    role.addComponent(CommonBrainComponent);
    role.addComponent(ShowCheckComponent);
  }

  private enterNpc(role: Role): void {
    role.addComponent(NpcAvatarComponent, 9);
    role.addComponent(LocomotorComponent, false);
    const occ = role.property.get("occ") ?? 0;
    const row = NpcCfg.instance.getCfgById(occ);
    if (!row) throw new Error(`NPC类型${occ}不存在！`);
    if (row.name) {
      role.property.set("name", row.name);
      role.addComponent(TitleComponent, TitleComponent.type_name_pk);
      role.addComponent(HurtComponent);
      role.addComponent(BuffTipComponet);
    }
    if (SceneCfg.instance.getUnlockMapIdByNpc(row.id) > 0) role.addComponent(NpcBubbleComponent);
    if (row.funcId) role.addComponent(FeatureComponent);
    role.addComponent(ShowCheckComponent);
  }

  private enterZombieMonster(role: Role): void {
    const { type_name_pk, type_hp_bar } = TitleComponent;
    role.addComponent(ZombieMonsterAvatarComponent, 5);
    role.addComponent(ZombieHurtComponent);
    role.addComponent(BuffTipComponet);
    if (zombieFacts.monster(role.property.get("occ") ?? 0)?.type) {
      role.addComponent(TitleComponent, type_name_pk + type_hp_bar);
    }
    role.addComponent(LocomotorComponent, false);
    role.addComponent(ZombieMonsterBrainComponent);
    role.addComponent(ShowCheckComponent);
  }

  private enterZombiePartner(role: Role): boolean {
    const owner = this.ownerOf(role);
    if (!owner) return false;
    role.addComponent(PartnerAvatarComponent, owner, 6, ModelType.partner);
    role.addComponent(LocomotorComponent, false);
    role.addComponent(ZombieSkillComponent);
    role.addComponent(ZombieHumanCombatComponent);
    role.addComponent(ZombiePartnerBrainComponent);
    role.addComponent(ShowCheckComponent);
    this.addGroupRole(owner.id, role);
    return true;
  }

  private enterFollower(role: Role): boolean {
    const { type_name_pk, type_hp_bar, type_parter_type } = TitleComponent;
    const owner = this.ownerOf(role);
    if (!owner) return false;
    role.addComponent(PartnerAvatarComponent, owner, 6, role.isPet() ? ModelType.pet : ModelType.partner);
    role.addComponent(LocomotorComponent, false);
    role.addComponent(CombatComponent);
    role.addComponent(CommonBrainComponent, false, false);
    role.addComponent(TitleComponent, type_name_pk + type_hp_bar + type_parter_type);
    role.addComponent(HurtComponent);
    role.addComponent(BuffTipComponet);
    role.addComponent(ShowCheckComponent);
    this.addGroupRole(owner.id, role);
    return true;
  }

  /** A follower whose player isn't there yet waits for him. */
  private ownerOf(role: Role): Role | undefined {
    const owner = this.roles.get(role.getOwnID());
    if (!owner) this.addOwnerCache(role.getOwnID(), role.id);
    return owner;
  }

  private addGroupRole(ownerId: number, role: Role): void {
    const group = this.groups.get(ownerId) ?? new Set();
    this.groups.set(ownerId, group.add(role));
  }

  private addOwnerCache(ownerId: number, roleId: number): void {
    this.ownerCache.set(ownerId, [...(this.ownerCache.get(ownerId) ?? []), roleId]);
  }

  private createRoleCache(ownerId: number): void {
    const waiting = this.ownerCache.get(ownerId) ?? [];
    this.ownerCache.delete(ownerId);
    for (const id of waiting) this.enterRole(id, false);
  }
}

const firstTarget = (group: ReadonlySet<Role>): Role | undefined =>
  [...group].sort((a, b) => b.getSortValue() - a.getSortValue()).find((role) => role.canAttack());

function isOn(role: Role, x: number, y: number): boolean {
  const place = role.property.get("transform");
  if (!place) return false;
  const cell: Cell = MapUtils.getPosition(place.x, -place.y);
  return cell.x === x && cell.y === y;
}
