import type { Value } from "../../net/codec";
import { anything, int, listOf, none, reply, request, text, tuple } from "../../net/message";
import type { TalismanRecord } from "../fight_talisman/messages";
import type { WornPart } from "../player/messages";

export const ChatChannel = {
  server: 0,
  cross: 2,
  own: 3,
  system: 4,
  guild: 5,
  marriage: 6,
  world: 7,
  enemy: 8,
} as const;

export const Kind = { text: 0, phrase: 1, face: 2, broadcast: 4 } as const;

/** [item id, count, uid, extra]; all 0 for none. */
export type ItemLink = readonly [itemId: number, count: number, uid: number, extra: Value];
export const virtualItem: ItemLink = [0, 0, 0, [null, null, null, null, [0, null], 0, 0, 0, 0]];

/** Who has said something. */
export type ChatSender = readonly [
  id: number,
  unused1: Value,
  name: string,
  occ: number,
  level: number,
  svip: number,
  rankTitle: number,
  cultivation: number,
  fight: number,
  serverId: number,
  vip: number,
  headIcon: number,
  headFrame: number,
  /** The frame around what he says. */
  chatFrame: number,
  unused14: Value,
  /** The group of servers that he plays on. */
  zone: number,
  title: number,
];

export type ChatContent = readonly [
  channel: number,
  kind: number,
  /** Of a phrase, a face or a broadcast. */
  id: number,
  text: string,
  item: ItemLink | null,
  numbers: readonly number[],
  texts: readonly string[],
];

/** Tips that the client makes have no sender. */
export type ChatMessage = readonly [sender: ChatSender | null, content: ChatContent];

export type Blocked = readonly [id: number, name: string];
export type Enemy = readonly [id: number, name: string, defeats: number];

const link = tuple(int, int, int, anything);
export const sendChat = request(2138862, tuple(int, int, int, text, link, listOf(int, 20), listOf(text, 20)));
export const chatSent = reply<readonly [code: number]>(16779917);
/** Everybody who may read the channel gets it. */
export const chatPush = reply<readonly [ChatMessage]>(16779916);

export const askChatRecord = request(2138863, none);
export const chatRecord = reply<readonly [messages: readonly ChatMessage[]]>(16779918);

export const askBlackList = request(2138864, none);
export const blackList = reply<readonly [list: readonly Blocked[]]>(16779919);
export const enemyList = reply<readonly [list: readonly Enemy[]]>(16807011);
export const Block = { add: 1, remove: 2 } as const;
export const changeBlackList = request(2138865, tuple(tuple(int, text), int));
export const blackListChanged = reply<readonly [code: number]>(16779920);
/** The whole list, whenever it is another one. */
export const newBlackList = reply<readonly [list: readonly Blocked[]]>(16779921);

export const askChatInfo = request(2138866, none);
/** How many of the better faces the player has sent today. */
export const chatInfo = reply<readonly [facesSent: number]>(16779923);
export const chatInfoChanged = reply<readonly [facesSent: number]>(16779924);

/** [request id, arguments] of testers. */
export const gmAnswer = reply<readonly Value[]>(16777319);

export const askCard = request(2138867, tuple(int));
/** Comes before the card of the same player. */
export const isOnline = reply<readonly [id: number, online: boolean]>(16806144);

export type CardBase = readonly [
  id: number,
  name: string,
  occ: number,
  level: number,
  rebirth: number,
  unused5: Value,
  unused6: Value,
  /** "" for none. */
  guild: string,
  fight: number,
  svip: number,
  unused10: Value,
  title: number,
  headFrame: number,
  headIcon: number,
  vip: number,
];
type Shown = readonly [showId: number, stars: number, levels: number];
export type Owned = readonly (readonly [id: number, level: number])[];

/** All that others may know of a player. What is null has no feature, or he has none of it. */
export type CardTuple = readonly [
  unused0: Value,
  base: CardBase,
  /** Power, level, tomb, rebirth. */
  ranks: readonly number[] | null,
  /** By the positions in battle; 0 for none. */
  partners: readonly number[] | null,
  equipment: readonly WornPart[] | null,
  pet: number | null,
  worth: number | null,
  /** By kind: 1 divine weapon, 2 wing, 3 clothes, 4 tattoo, 5 mount, 6 sky eye. */
  skins: readonly (Shown | null)[] | null,
  spirits: readonly [shown: number, star: number, showIds: readonly number[]] | null,
  children: readonly [unused0: Value, unused1: Value, list: Owned] | null,
  unused10: Value,
  moneyCat: Value,
  fightTalismans: readonly TalismanRecord[] | null,
  gauntlet: readonly (readonly [kind: number, jewel: number])[] | null,
  dragon: number | null,
  marriage: readonly [unused0: Value, name: string] | null,
  /** What the systems of growth are worth: their functions with count and power. */
  systems: readonly (readonly [funcId: number, count: number, fight: number])[] | null,
  attributes: readonly (readonly [id: number, value: number])[] | null,
  unused18: Value,
  unused19: Value,
  rings: readonly [unused0: Value, list: Owned] | null,
  unused21: Value,
  runes: readonly (readonly [slot: number, rune: number])[] | null,
  /** 1: he carries a badge. */
  flag: number | null,
  unused24: Value,
  /** In seconds. */
  lastLogout: number,
];
export const card = reply<CardTuple>(16779922);

/** By the same kinds as the skins: all that somebody has collected, with its star. */
export type Collected = readonly (Owned | null)[];
export const askCollected = request(2138868, tuple(int));
export const collected = reply<readonly [id: number, collected: Collected]>(16794368);
