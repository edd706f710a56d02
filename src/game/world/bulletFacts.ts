/** How a skill of the shooting game launches its bullets. */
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

/** What bullets ask of the game that they are shot in; it sets its own. */
export const bulletFacts = {
  skill: (_skillId: number): BulletSkill | null => null,
  missile: (_missileId: number): Missile | null => null,
  /** How many bullets the attacker's skill launches at once. */
  bulletNumber: (_skillId: number, _attackerId: number): number => 1,
  addHurt: (_targetId: number, _attackerId: number, _skillId: number): void => {},
};
