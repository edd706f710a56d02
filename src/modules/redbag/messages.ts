/*
 * Gives the numbers and tuple shapes of the messages that RedBagCtrl sends and subscribes to. The
 * fields go by position, so their names are for the reader alone, and a slot can't be dropped
 * without moving those after it.
 */
import { int, reply, request, tuple } from "../../net/message";

/**
 * The unused slots hold the places: left is index 4, openers 6 and guildId 7. uid names one
 * packet, kind a row of redEnvelopeCfg.
 */
export type Packet = readonly [
  uid: number,
  givers: readonly (readonly [name: string])[],
  kind: number,
  unused3: 0,
  left: number,
  unused5: 0,
  openers: readonly (readonly [0, roleId: number])[],
  guildId: string,
];
type RoleRow = readonly [name: string, occ: number, icon: number, frame: number, vip: number, vip2: number];
export type Opener = readonly [role: RoleRow, unused: 0, ingots: number];

export const askPackets = request(2118401, tuple());
export const packets = reply<readonly [packets: readonly Packet[], openingsLeft: number]>(16803329);
export const openPacket = request(2118402, tuple(int));
/**
 * Code 0 means success. Here givers is one string with & between the names, unlike the list in
 * Packet.
 */
export type Opened = readonly [
  code: number,
  awards: readonly (readonly [itemId: number, count: number])[],
  openers: readonly Opener[],
  kind: number,
  givers: string,
  occ: number,
];
export const packetOpened = reply<Opened>(16803330);
export const askLog = request(2118403, tuple());
export type LogLine = readonly [0, name: string, kind: number, ingots: number];
export const log = reply<readonly [lines: readonly LogLine[]]>(16803331);

/** The rain: which one falls now and until when, 0 for none; what the player can still catch of it, and has. */
export const askRain = request(2118404, tuple());
export type Rain = readonly [
  now: readonly [uid: number, end: number, giver: string],
  own: readonly [left: number, got: number],
];
export const rain = reply<Rain>(16803332);
export const catchPacket = request(2118405, tuple());
export const packetCaught = reply<readonly [code: number, ingots: number]>(16803333);

/**
 * Takes the id of an item, where openPacket takes the uid of a packet.
 */
export const givePacket = request(2118406, tuple(int));
export const packetGiven = reply<readonly [code: number]>(16803334);
/** The packets have changed. */
export const packetsChanged = reply<readonly []>(16803335);
