import { int, none, reply, request, tuple } from "../../net/message";

export const SendState = { none: 0, underWay: 1, arrived: 2 } as const;
export type SendState = (typeof SendState)[keyof typeof SendState];

export type Escort = readonly [
  kind: number,
  id: number,
  /** How lucky it has set out: it raises the rewards. */
  luck: number,
  arrival: number,
  ownerName: string,
  assisted: number,
  ownerId: number,
  /** "" for who has no guild. */
  guildId: string,
];

type Items = readonly (readonly [itemId: number, count: number])[];

/** Somebody who has helped with an escort, and what both got. */
export type EscortLog = readonly [
  time: number,
  /** The player is the one who has helped. */
  hasHelped: boolean,
  name: string,
  kind: number,
  helper: Items,
  owner: Items,
];

type Code = readonly [code: number];

export const askEscorts = request(2139042, none);
export const escorts = reply<readonly [readonly Escort[]]>(16819106);
export const assistEscort = request(2139043, tuple(int));
export const escortAssisted = reply<Code>(16819107);
export const askOwnEscort = request(2139044, none);
export const ownEscort =
  reply<readonly [state: SendState, escort: Escort | null, assists: number, sent: number]>(16819108);
export const sendEscort = request(2139045, tuple(int));
export const escortSent = reply<Code>(16819109);
export const claimEscort = request(2139046, none);
export const escortClaimed = reply<Code>(16819110);
export const askEscortLog = request(2139047, none);
export const escortLog = reply<readonly [readonly EscortLog[]]>(16819111);
