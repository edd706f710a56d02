import { int, none, reply, request, tuple } from "../../net/message";

type Code = readonly [code: number];

/** Who has none is shown one without an id. */
export type Demon = readonly [
  id: number | string,
  ownerId: number,
  owner: string,
  level: number,
  kind: number,
  life: number,
];

export const askDemons = request(2139112, none);
export const demons =
  reply<
    readonly [
      own: Demon | null,
      others: readonly Demon[] | null,
      records: readonly string[],
      calls: number,
      ofClan: readonly Demon[] | null,
    ]
  >(16789507);
export const callDemon = request(2139113, none);
export const demonCalled = reply<Code>(16789509);
export const fightDemon = request(2139114, tuple(int));
export const demonFought = reply<readonly [code: number, demon: Demon | null, ownLife: number]>(16789510);
export const takeDemon = request(2139115, tuple(int));
export const demonTaken = reply<Code>(16789511);

/** Times are 0 before the box is dug; the flag says that the clan has been asked for help. */
export type Box = readonly [start: number, end: number, boxId: number, helps: number, isAsked: number];
export const askTreasure = request(2139116, none);
export const treasure =
  reply<readonly [life: number, guardId: number, boxes: readonly Box[], nextTicket: number]>(16789761);
export const attackGuard = request(2139117, none);
/** The last one is 0 while the guard lives. */
export const guardAttacked = reply<readonly [code: number, life: number, nextGuard: number]>(16789762);
export const digBox = request(2139118, tuple(int));
export const boxDug = reply<readonly [code: number, slot: number]>(16789763);
export const askHelp = request(2139119, tuple(int));
export const helpAsked = reply<readonly [code: number, slot: number]>(16789764);
export const openBox = request(2139120, tuple(int));
export const boxOpened = reply<readonly [code: number, slot: number]>(16789765);
/** When the next ticket comes by itself; 0 when there are enough. */
export const ticketTime = reply<readonly [time: number]>(16789769);

export type HelpLog = readonly [owner: string, helper: string, boxId: number];
export type AskedBox = readonly [
  ownerId: number,
  slot: number,
  owner: string,
  boxId: number,
  helps: number,
  end: number,
];
export const askHelps = request(2139121, none);
export const helps = reply<readonly [code: number, log: readonly HelpLog[], boxes: readonly AskedBox[]]>(16789508);
/** 0 and 0 help everybody. */
export const help = request(2139122, tuple(int, int));
export const helped = reply<Code>(16789512);
