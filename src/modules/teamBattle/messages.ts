import type { Value } from "../../net/codec";
import { bool, int, none, reply, request, tuple } from "../../net/message";
import type { ShowRow } from "../marriage/messages";

/** One of a team. What the team's views dress him with stands in his look. */
export type Member = readonly [
  id: number,
  name: string,
  occ: number,
  unused3: Value,
  unused4: Value,
  power: number,
  unused6: Value,
  unused7: Value,
  isLeader: boolean,
  look: ShowRow,
];
/** Where guild and marriage stand in a look. */
export const [GUILD_ID, GUILD_LEVEL, MARRIAGE_ID] = [29, 30, 31] as const;

/** The client writes the time when it came into the first element. */
export type Invitation = readonly [
  time: number,
  teamId: number,
  inviterId: number,
  inviter: string,
  mapId: number,
  occ: number,
  headIcon: number,
  headFrame: number,
];
/** Somebody asks to join. */
export type Request = readonly [
  id: number,
  occ: number,
  name: string,
  power: number,
  headIcon: number,
  headFrame: number,
];
/** Somebody whom one may invite, read by `MemberInfoFields`. */
export type Invitable = readonly [
  kind: number,
  id: number,
  occ: number,
  name: string,
  power: number,
  headIcon: number,
  headFrame: number,
  vip: number,
  svip: number,
  left: number,
];
export type WaitingTeam = readonly [id: number, members: readonly Member[]];

type Code = readonly [code: number];

// ---- a team

export const createTeam = request(2139053, tuple(int, int));
export const teamCreated = reply<Code>(0x1000bbc);
export const disbandTeam = request(2139054, none);
export const teamDisbanded = reply<Code>(0x1000bbd);
export const disbanded = reply<readonly []>(0x1000bc3);
export const leaveTeam = request(2139055, none);
export const teamLeft = reply<Code>(0x1000bc0);
export const kickMember = request(2139056, tuple(int));
export const memberKicked = reply<Code>(0x1000bc1);
/** All of the team, the leader first. Nobody at all: the player is in no team. */
export const members = reply<readonly [rows: readonly Member[]]>(0x1000bba);
export const [LEFT, JOINED, KICKED] = [0, 1, 2] as const;
export const memberMoved =
  reply<readonly [of: readonly [name: string, move: typeof LEFT | typeof JOINED | typeof KICKED]]>(0x1000bc4);

// ---- coming together

export const invite = request(2139057, tuple(int, int));
export const invited = reply<readonly [code: number, id: number]>(0x1000bbe);
export const invitationsLeft = reply<readonly [left: number]>(0x1000bce);
export const invitation = reply<Invitation>(0x1000bc2);
export const acceptInvitation = request(2139058, tuple(int, int));
export const invitationAccepted = reply<readonly [code: number, mapId: number]>(0x1000bbf);
export const answerRequest = request(2139059, tuple(bool, int));
export const requestAnswered = reply<Code>(0x1000bca);
export const requests = reply<readonly [code: number, rows: readonly Request[]]>(0x1000bc9);
export const askToJoin = request(0x200a31, tuple(int, int, int));
export const askedToJoin = reply<readonly [code: number, mapId: number]>(0x1000bc6);
export const askTeams = request(2139062, tuple(int, int));
export const waitingTeams = reply<readonly [rows: readonly WaitingTeam[]]>(0x1000bc5);
export const [OF_SERVER, OF_GUILD, SPOUSE] = [1, 2, 3] as const;
export const askInvitables = request(2139064, tuple(int, int));
export const invitables = reply<readonly [kind: number, rows: readonly Invitable[]]>(16819128);
export const setSwitches = request(2139066, tuple(bool, bool));
export const switches = reply<readonly [autoJoin: boolean, autoAccept: boolean]>(0x1000bc7);

// ---- on the way

export const changeTarget = request(2139060, tuple(int, int));
export const targetChanged = reply<readonly [code: number, mapId: number, level: number]>(0x1000bc8);
export const beginMatch = request(2139061, tuple(int, int));
export const startMatch = request(2139063, tuple(int));
export const matchRefused = reply<Code>(0x1000bb8);
export const [SEEKS, STARTS, IDLE] = [0, 1, 2] as const;
/** The team is filled up; it is about to start; it does neither. */
export type MatchState = typeof SEEKS | typeof STARTS | typeof IDLE;
export const matchState = reply<readonly [state: MatchState]>(0x1000bbb);
export const stopMatch = request(2139065, none);
export const matchStopped = reply<Code>(0x1000bb9);

// ---- the copy of waves

export type WaveTimes = readonly [total: number, left: number, unused: Value, best: number];
export const askWaveTimes = request(0x20000f, none);
export const waveTimes = reply<WaveTimes>(0x10000e4);
export const waveTimesChanged = reply<WaveTimes>(0x10000e5);
export const askWaveRecord = request(0x7000cb, none);
/** Whose team has come furthest of all, how far, and his server and name with a point between. */
export const waveRecord =
  reply<readonly [holder: readonly [id: number, occ: number, name: string] | null, waves: number, name: string]>(
    0x10000e6,
  );
/** The team is at a wave; whoever kills its lord in time comes to a later one. -1 is no deadline. */
export const wave =
  reply<readonly [now: number, done: number, last: number, skipsTo: number, deadline: number]>(16819131);
