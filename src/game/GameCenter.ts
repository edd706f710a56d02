import { timer } from "../engine/time/Timer";
import { PlayerModel } from "../modules/player/PlayerModel";
import { TraceUtils } from "../utils/TraceUtils";
import type { RoleAvatar } from "./avatar/RoleAvatar";
import { isEnemy } from "./enemies";
import type { Entity } from "./entity/Entity";
import { PLAYER, Role } from "./entity/Role";
import type { Cell } from "./map/cells";
import { type MapGrid, MapUtils } from "./map/MapUtils";
import { DamageManager } from "./roles/DamageManager";
import { SceneModel } from "./scene/SceneModel";
import { SceneRoleModel } from "./scene/SceneRoleModel";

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

  /** The map that the roles walk on. */
  readonly map: MapGrid = MapUtils;
  readonly damage = new DamageManager(this);
  /** Everybody in it is always seen: it has no crowds. */
  readonly isQtm: boolean = false;
  playerNumber = 0;
  private _world: Entity | undefined;
  protected readonly roles = new Map<number, Role>();
  private readonly groups = new Map<number, Set<Role>>();
  /** Partners and pets who have come before their player. */
  private readonly ownerCache = new Map<number, number[]>();
  private hidden: readonly number[] = [];
  private deltaTime = 0;

  /** Made once, by `createWorld`. */
  set world(world: Entity) {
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
    this.clear();
    SceneModel.instance.leaveScene();
  }

  /** Nobody stays, and the time stands still. */
  protected clear(): void {
    timer.clear(this, this.onUpdate);
    TraceUtils.log("GameCenter leaveScene");
    for (const role of this.roles.values()) {
      role.publish("leave");
      role.property.set("destroyed", true);
      role.destory();
    }
    this.roles.clear();
    this.ownerCache.clear();
    this.groups.clear();
    this.playerNumber = 0;
    this._world?.publish("follow", null);
  }

  protected get followers(): SceneRoleModel {
    return SceneRoleModel.instance;
  }

  // ---- coming and going

  createRole(id: number, type: number): Role {
    const role = new Role(id, this);
    role.property.set("id", id);
    role.property.set("type", type);
    this.roles.set(id, role);
    if (type === PLAYER) this.playerNumber++;
    return role;
  }

  leaveRole(id: number): void {
    this.ownerCache.delete(id);
    const role = this.roles.get(id);
    if (!role) return;
    const group = role.isPartner() || role.isPet() ? role.getOwnID() : id;
    if (role.isPartner()) this.followers.deletePlayerPartners(group, id);
    if (role.isPet()) this.followers.deletePlayerPet(group);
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
      const cell = this.map.getPosition(place.x, -place.y);
      return this.map.isInArea(cell.x, cell.y, FILTERED_AREA);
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
  protected onUpdate(): void {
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

  // ---- players and their followers

  /** A player's group holds himself and those who follow him. */
  joinGroup(ownerId: number, role: Role): void {
    const group = this.groups.get(ownerId) ?? new Set();
    this.groups.set(ownerId, group.add(role));
  }

  /** A follower whose player isn't there yet waits for him. */
  ownerOf(role: Role): Role | undefined {
    const ownerId = role.getOwnID();
    const owner = this.roles.get(ownerId);
    if (!owner) this.ownerCache.set(ownerId, [...(this.ownerCache.get(ownerId) ?? []), role.id]);
    return owner;
  }

  /** Those who have waited for a player; he is there now. */
  takeFollowers(ownerId: number): readonly number[] {
    const waiting = this.ownerCache.get(ownerId) ?? [];
    this.ownerCache.delete(ownerId);
    return waiting;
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
