import { anything, int, listOf, none, num, reply, request, text, tuple } from "../../net/message";

/** The player's own role as the login hands it over, by place. */
export type BaseTuple = readonly [
  name: string,
  sex: number,
  unused2: 0,
  unused3: 0,
  level: number,
  exp: number,
  ingot: number,
  boundIngot: number,
  copper: number,
  skillCurrency: number,
  ladderHonour: number,
  serverGroupId: number,
  ownGroupId: number,
  createdAt: number,
  unused14: 0,
  unused15: 0,
  serverName: string,
  starGlow: number,
  crossId: number,
  /** 0 the story, 1 the bronze gate, 2 the zombies. */
  openingGame: number,
];

/** [user id, channel, server, sign, tick, package, sdk data, login parameters, whether a login is resumed] */
export const authenticate = request(
  1048576,
  tuple(text, anything, anything, anything, anything, anything, anything, listOf(anything, 14), anything),
);

export type LoggedIn = readonly [
  code: 0,
  actorId: number,
  base: BaseTuple,
  unused: null,
  serverId: number,
  previousLogin: number,
  oldServerId: number,
];
/** Refusals are [code] and, for a ban, [code, its end in ms or 0]. */
export type Authenticated = LoggedIn | readonly [code: number, ...banEnd: readonly number[]];
export const authenticated = reply<Authenticated>(16777216);

export const createRole = request(1048577, tuple(text, int));
export type CreatedRole = readonly [code: 0, actorId: number, base: BaseTuple];
export type RoleCreated = CreatedRole | readonly [code: number];
export const roleCreated = reply<RoleCreated>(16777218);

export const visibility = request(1048676, tuple(int));
export const heartbeat = request(1048677, tuple(num));
export const askTime = request(1048678, tuple(num));
export const serverTime = reply<readonly [time: number]>(16777338);

/** 9: logged in elsewhere; any other code: forced offline. */
export const kick = reply<readonly [code: number]>(16777217);
export const LOGGED_IN_ELSEWHERE = 9;

export const mapLoaded = request(1048578, none);
export const clientReady = request(1048579, none);
