import type { humansShown } from "../../game/scene/messages";
import type { Replied } from "../../net/message";

type Humans = Replied<typeof humansShown>;

export interface Zombie {
  readonly name: string;
  /** Not 0: its name and a bar show. */
  readonly type: number;
  readonly res: number;
  readonly speed: number;
  readonly unitScale: number;
  /** ms between two hits. */
  readonly interval: number;
  /** Folders of what shows when it is hit and when it dies. */
  readonly hitEffect: string;
  readonly dieEffect: string;
}

export interface ZombieSkill {
  readonly skillId: number;
  /** ms from one cast to the next. */
  readonly frequency: number;
}

/** How a skill launches its bullets. */
export interface BulletSkill {
  readonly missile: number;
  /** Degrees between the bullets of a fan. */
  readonly bullet_angle: number;
}

export interface Missile {
  readonly res: string;
  readonly width: number;
  readonly height: number;
  /** 0: the hit is decided on arrival; 1: tested at the end of the flight; else: during the flight. */
  readonly hit_check: number;
  /** Pixels a second. */
  readonly fly_speed: number;
  /** 2 flies straight to the aim; 3 shows there and stays. */
  readonly path_type: number;
  /** 1: turns to where it flies. */
  readonly rotate_type: number;
  /** ms; 0 sets no limit. */
  readonly live_time: number;
  readonly delay_time: number;
  readonly offset_x: number;
  readonly offset_y: number;
  /** 0: ends at its first hit. */
  readonly penetrate: number;
}

/** The game against zombies; this client alone knows its fights. */
export const zombieFacts = {
  monster: (_occ: number): Zombie | null => null,
  /** The model of a partner. */
  avatar: (_id: number): { readonly res: number } | null => null,
  belongMap: (_mapId: number): boolean => false,
  /** The player takes the look and the life that the game gives him. */
  convertHumanShowReply: (record: Humans): Humans => record,
  addHurt: (_targetId: number, _attackerId: number, _skillId?: number): void => {},
  /** What a unit can cast; null as long as nobody knows. */
  skills: (_unitId: number): readonly ZombieSkill[] | null => null,
  isSkillInCD: (_skillId: number): boolean => false,
  setClientCD: (_skillId: number, _ms: number): void => {},
  skill: (_skillId: number): BulletSkill | null => null,
  missile: (_missileId: number): Missile | null => null,
  /** How many bullets the attacker's skill launches at once. */
  bulletNumber: (_skillId: number, _attackerId: number): number => 1,
};
