import { int, reply, request, tuple } from "../../net/message";

export const [PLAYERS, GUILDS, GROUPS] = [0, 1, 2];

/** How the first looks; what is not named is null. */
export type Look = readonly [
  unused0: null,
  clothes: number,
  weapon: number,
  wing: number,
  sex: number,
  name: string,
  unused6: null,
  unused7: null,
  unused8: null,
  unused9: null,
  unused10: null,
  dragon: number,
  tattoo: number,
];
/** In the list of groups up to four stand in one row. */
export type LeagueRow = readonly [name: string, score: number, others: readonly string[]];

export const askLeague = request(2139127, tuple(int));
export const league =
  reply<readonly [kind: number, rows: readonly LeagueRow[], first: Look | null, ownRank: number]>(16819191);
