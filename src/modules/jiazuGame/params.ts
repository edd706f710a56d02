/** Numbers of the league in the table of global parameters. */
export const P = {
  /** Buffs of the guild's three skills: strength, armour, life. */
  buffs: [270001, 270018, 270019],
  rage: 270002,
  bomb: 270003,
  spirit: 270004,
  preparation: 270005,
  guessCost: 270008,
  guesses: 270009,
  guessReward: 270010,
  guessLead: 270011,
  scoreRewards: 270012,
  stages: 270013,
  terrain: 270025,
} as const;

export const [LEAGUE, LEAGUE_MAP, LEAGUE_SCENE] = [85050, 30001, 61] as const;
/** What stands on the strongholds, and what the boxes are, for who gathers there. */
export const [STRONGHOLD, TREASURE] = [16, 17] as const;
export const BASES = [1, 7] as const;
/** The strongholds in the order of their buttons; boxes come up on two of them. */
export const AREAS = [2, 3, 4, 5, 6, 9, 10] as const;
export const BOX_AREAS: readonly number[] = [2, 6];
export const LARGE_AREA = 4;
export const [FIRST_FINAL, FINAL, OVER, NO_LEAGUE] = [4, 6, 7, 8] as const;
