import { int, none, reply, request, text, tuple } from "../../net/message";

const [ASKED, TOLD] = [2138952, 16819016];
export const Result = { won: 0, lost: 1, open: 2 } as const;

export type Team = readonly [
  guildId: string,
  name: string,
  banner: number,
  pattern: number,
  surname: number,
  /** Guesses that others have placed on it. */
  votes: number,
  score: number,
  result: number,
  serverId: number,
];
/** The second team is missing where one has nobody to fight. */
export type Pairing = readonly [matchId: number, teams: readonly (Team | null)[]];
export type Guess = readonly [guildId: string, count: number];

export const askLeague = request(ASKED + 30, none);
/** Nothing where there is no league. */
export const league = reply<
  readonly [] | readonly [number: number, pairings: readonly Pairing[], guesses: readonly Guess[]]
>(TOLD + 30);
/** The pairings of an earlier match; 6 asks for all finals. */
export const askLog = request(ASKED + 31, tuple(int));
export const log = reply<readonly [matches: readonly (readonly [number: number, pairings: readonly Pairing[]])[]]>(
  TOLD + 31,
);

export type ScoreRow = readonly [guildId: string, name: string, serverId: number, points: number];
export const askScores = request(ASKED + 32, none);
export const scores = reply<readonly [rows: readonly ScoreRow[]]>(TOLD + 32);

export const guess = request(ASKED + 33, tuple(text, int));
export const guessed = reply<readonly [code: number]>(TOLD + 33);
/** One of the guild's three skills. */
export const useGuildSkill = request(ASKED + 34, tuple(int));
export const guildSkillAnswered = reply<readonly [code: number]>(TOLD + 34);

// ---- in the match

export type GuildRow = readonly [
  base: number,
  guildId: string,
  name: string,
  serverId: number,
  score: number,
  /** Pays the guild's skills. */
  rage: number,
];
export type Holder = readonly [areaId: number, guildId: string];
export type Taker = readonly [areaId: number, guildId: string, roleId: number];
export type Snapshot = readonly [
  guilds: readonly GuildRow[],
  holders: readonly Holder[],
  /** Where boxes stand now. */
  boxes: readonly number[],
  takers: readonly Taker[],
  scores: readonly (readonly [guildId: string, score: number])[],
];
export const snapshot = reply<Snapshot>(TOLD + 35);
export const guildSkillUsed = reply<readonly [type: number]>(TOLD + 36);
export type Kill = readonly [
  isAnnounced: number,
  killer: string,
  killerGuild: string,
  fallen: string,
  fallenGuild: string,
  streak: number,
];
export const killed = reply<Kill>(TOLD + 37);
/** Kind 1: a box was opened. */
export type Capture = readonly [kind: number, areaId: number, player: string, guild: string, score: number];
export const captured = reply<Capture>(TOLD + 38);
export const ownState = reply<readonly [spirit: number, carriers: readonly number[]]>(TOLD + 39);
export const boxComes = reply<readonly [areaId: number]>(TOLD + 40);
