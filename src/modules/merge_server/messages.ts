/*
 * Declares the messages of the merged-server activities: a request number with the shape of its
 * body, or a reply number with the type of its fields. Gifts, turn, hunt and guild challenge each
 * form a group. Replies are typed as plain tuples, so a value is known by its position alone; the
 * labels and types are gone at run time and check nothing that arrives.
 */
import { int, listOf, none, reply, request, tuple } from "../../net/message";

/**
 * A reply with a single field is still a tuple, so a handler unpacks it as [code].
 */
type Code = readonly [code: number];
type Items = readonly (readonly [itemId: number, count: number])[];
type States = readonly (readonly [rowId: number, state: number])[];

export const askGifts = request(2139580, none);
export const gifts =
  reply<readonly [leftMs: number, bought: readonly (readonly [packId: number, times: number])[]]>(16806952);
export const buyGift = request(2139581, tuple(int));
export const giftBought = reply<Code>(16806953);

/** The item that the player wishes for; 0 for none. */
export const askTurn = request(2139582, none);
export const turn = reply<readonly [leftMs: number, wish: number]>(16806954);
/** How often. */
export const drawTurn = request(2139583, tuple(int));
/**
 * Fields and prizes are both lists, so one reply can carry the outcome of several draws.
 */
export const turnDrawn = reply<readonly [code: number, fields: readonly number[], prizes: Items]>(16806955);
export const chooseWish = request(2139597, tuple(int));

/**
 * The order of the fields is what counts: leftMs, special and luck are all numbers, so a handler
 * that mixes them up still compiles.
 */
export type Hunt = readonly [
  leftMs: number,
  special: number,
  big: readonly number[],
  luck: number,
  won: readonly (readonly [itemId: number, times: number])[],
];
export const askHunt = request(2139584, none);
export const hunt = reply<Hunt>(16806956);
export const drawHunt = request(2139585, tuple(int));
export const huntDrawn = reply<readonly [code: number, prizes: Items]>(16806957);
export const chooseSpecial = request(2139586, tuple(int));
export const specialChosen = reply<Code>(16806958);
/**
 * The body has one field, which is itself a list, so the choices go out nested and not as separate
 * ints.
 */
export const chooseBig = request(2139587, tuple(listOf(int, 2)));
export const bigChosen = reply<Code>(16806959);
export const askHuntRebate = request(2139590, none);
/**
 * The whole list is the only field, hence the deep nesting: [[[7, 1], [8, 0]]] gives row 7 the
 * state 1 and row 8 the state 0.
 */
export const huntRebate = reply<readonly [rows: States]>(16806962);
export const claimHuntRebate = request(2139591, tuple(int));
export const huntRebateClaimed = reply<Code>(16806963);
export const askHuntLog = request(2139596, none);
export const huntLog = reply<readonly [wins: readonly (readonly [name: string, itemId: number])[]]>(16806968);

export type Challenge = readonly [
  leftMs: number,
  guild: string,
  points: number,
  claimed: readonly number[],
  tasks: readonly (readonly [taskId: number, count: number])[],
];
export const askChallenge = request(2139592, none);
export const challenge = reply<Challenge>(16806964);
export const askGuildPlaces = request(2139593, none);
/**
 * The name stands at index 1 here but at index 2 in a MemberPlace, so code for one kind of row
 * can't read the other by position.
 */
export type GuildPlace = readonly [place: number, name: string, points: number];
export const guildPlaces = reply<readonly [places: readonly GuildPlace[]]>(16806965);
/** [player, unused, name, unused, rank, points] */
export type MemberPlace = readonly [
  id: number,
  unused1: number,
  name: string,
  unused3: number,
  rank: number,
  points: number,
];
export const askMemberPlaces = request(2139594, none);
export const memberPlaces = reply<readonly [places: readonly MemberPlace[]]>(16806966);
export const claimChallenge = request(2139595, tuple(int));
export const challengeClaimed = reply<Code>(16806967);
