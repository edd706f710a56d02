import type { Place } from "../avatar/Place";
import type { RoleAvatar } from "../avatar/RoleAvatar";
import type { Cell } from "../map/cells";
import type { ShadowRecord } from "../world/ShadowComponent";
import { MessageDispatcher } from "./MessageDispatcher";
import type { Role } from "./Role";

/** What the world knows of a role, by name. */
export interface RoleProperties {
  id: number;
  /** 1 monster, 2 pet, 3 player, 4 the player's own role, 6 NPC, 7 partner. */
  type: number;
  /** The kind: a profession, or the id in the table of its type. */
  occ: number;
  name: string;
  /** Six parts of the look; most roles have only the first. */
  exterior: readonly number[];
  pet: readonly number[];
  level: number;
  rise: number;
  desgnation: number;
  factionName: string;
  factionId: number;
  familyKeyId: string;
  familyName: string;
  coupleName: string;
  organizationId: number;
  pgId: number;
  crossId: number;
  fight: number;
  headIcon: number;
  headShot: number;
  psychicId: number;
  psychicEndTime: number;
  sourObjId: number;
  groupType: number;
  bossType: number;
  showType: number;
  /** Server time in ms. */
  liveTime: number;
  /** What a partner casts in a game of the client. */
  clinetSkill: number;
  own: number;
  pos: Cell;
  desPos: Cell;
  /** Degrees, clockwise from east. */
  direction: number;
  /** Pixels a second. */
  speed: number;
  /** 0 walk, 2 sprint, 4 stop. */
  moveType: number;
  isRide: boolean;
  status: number;
  actorState: number;
  battle: readonly [targetId: number, skillId: number];
  died: boolean;
  hp: readonly [current: number, maximum: number];
  lastEnemy: number;
  listEnemy: readonly number[];
  spawnpoint: number;
  visible: boolean;
  petContext: Role;
  destroyed: boolean;
  avatar: RoleAvatar;
  transform: Place;
  shadow: ShadowRecord;
}

export type PropertyName = keyof RoleProperties;

/** Named values that tell whoever watches them when they change. */
export class PropertyBag {
  private readonly values: Partial<RoleProperties> = {};
  private readonly watchers = new MessageDispatcher();

  get<K extends PropertyName>(name: K): RoleProperties[K] | undefined {
    return this.values[name];
  }

  has(name: PropertyName): boolean {
    return name in this.values;
  }

  set<K extends PropertyName>(name: K, value: RoleProperties[K]): void {
    if (this.values[name] === value) return;
    this.values[name] = value;
    this.watchers.publish(name, value);
  }

  /** Calls the watchers again, for a value that means something new each time. */
  event<K extends PropertyName>(name: K, value: RoleProperties[K]): void {
    this.watchers.publish(name, value);
  }

  on<K extends PropertyName, T extends object>(
    name: K,
    caller: T,
    handler: (this: T, value: RoleProperties[K]) => unknown,
  ): this {
    this.watchers.on(name, caller, handler as (...args: never[]) => unknown);
    return this;
  }

  off<K extends PropertyName, T extends object>(
    name: K,
    caller: T,
    handler: (this: T, value: RoleProperties[K]) => unknown,
  ): this {
    this.watchers.off(name, caller, handler as (...args: never[]) => unknown);
    return this;
  }
}
