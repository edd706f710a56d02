/*
 * Defines the messages that the flower feature exchanges with the server. A request joins a number
 * to the shape of what is sent, a reply joins one to the type of what comes in. The tuples go by
 * position, so the order of their members is what counts and the labels only help the reader.
 */
import { int, listOf, none, reply, request, text, tuple } from "../../net/message";

export const sendFlowers = request(2139362, tuple(int, int));
export const flowersSent = reply<readonly [code: number]>(16819426);

export type ServerEntry = readonly [id: number, name: string];
export const askServers = request(2139363, none);
export const servers = reply<readonly [servers: readonly ServerEntry[]]>(16819427);
export type FoundPlayer = readonly [role: number, name: string];
export const search = request(2139364, tuple(int, text));
export const found = reply<readonly [players: readonly FoundPlayer[]]>(16819428);

export type Gift = readonly [name: string, count: number];
export const askRecords = request(2139365, tuple(int));
export const records = reply<readonly [sent: readonly Gift[], received: readonly Gift[]]>(16819429);

/** Who has received how many. */
export type Receiver = readonly [
  role: number,
  occ: number,
  name: string,
  vip: number,
  place: number,
  flowers: number,
  svip: number,
  headIcon: number,
  headFrame: number,
];
export const askReceivers = request(2139366, none);
export const receivers =
  reply<readonly [receivers: readonly Receiver[], own: number, period: number, end: number]>(16819430);

/**
 * The order differs from Receiver: here the name comes before occ, and svip follows vip directly,
 * so the two cannot be read by the same positions.
 */
type Card = readonly [
  role: number,
  name: string,
  occ: number,
  vip: number,
  svip: number,
  headIcon: number,
  headFrame: number,
];
/**
 * Can be null, so check it before taking it apart.
 */
export type TopHelper = readonly [card: Card, flowers: number] | null;
/** The two who have given a receiver most. */
export type HelperDetails = readonly [receiver: number, first: TopHelper, second: TopHelper, helpers: number];
/**
 * The one member is itself a list, so the argument is nested: [[7, 8]] asks about 7 and 8.
 */
export const askDetails = request(2139367, tuple(listOf(int, 5)));
export const details = reply<readonly [details: readonly HelperDetails[]]>(16819431);

export type Helper = readonly [role: number, name: string, flowers: number, place: number];
/**
 * ActivityCizhouFlowerHelpRankInfo carries this same tuple, so a change of order reaches its
 * listeners too.
 */
export type Helpers = readonly [helpers: readonly Helper[], ownPlace: number, ownFlowers: number];
export const askHelpers = request(2139368, tuple(int));
export const helpers = reply<Helpers>(16819432);

/** Somebody has sent the player some. */
export const flowersCame = reply<null>(16819433);
