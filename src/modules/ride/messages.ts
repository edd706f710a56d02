import { int, type MessageId, none, reply, request, tuple } from "../../net/message";

/** Points above 0: the skill can be raised now. */
export type RankSkill = readonly [skill: number, level: number, points: number];
export type RankRecord = readonly [star: number, blessing: number, skills: readonly RankSkill[]];
export type RefineRecord = readonly [kind: number, level: number, blessing: number];
/** Stars count from 1. */
export type SkinRecord = readonly [showId: number, star: number, power: number, refines: readonly RefineRecord[]];

/** All that the server knows of one appearance system of a player. */
export type AppearanceRecord = readonly [
  rank: RankRecord,
  skins: readonly [worn: number, records: readonly SkinRecord[]],
  worn: number,
  power: number,
];

/** What one appearance system says to the server and hears from it. */
export interface AppearanceMessages {
  readonly askInfo: MessageId<null>;
  readonly info: MessageId<AppearanceRecord>;
  readonly changed: MessageId<AppearanceRecord>;
  readonly rankUp: MessageId<readonly [buysMissing: number, oneKey: number]>;
  readonly rankedUp: MessageId<readonly [code: number]>;
  readonly refine: MessageId<readonly [showId: number, kind: number]>;
  readonly refined: MessageId<readonly [code: number]>;
  /** Activates a skin or gives it one more star. */
  readonly raise: MessageId<readonly [showId: number]>;
  readonly raised: MessageId<readonly [code: number]>;
  readonly show: MessageId<readonly [showId: number]>;
  readonly shown: MessageId<readonly [code: number, worn: number]>;
}

type Ids = Readonly<Record<keyof AppearanceMessages, number>>;

const messagesWith = (ids: Ids): AppearanceMessages => ({
  askInfo: request(ids.askInfo, none),
  info: reply(ids.info),
  changed: reply(ids.changed),
  rankUp: request(ids.rankUp, tuple(int, int)),
  rankedUp: reply(ids.rankedUp),
  refine: request(ids.refine, tuple(int, int)),
  refined: reply(ids.refined),
  raise: request(ids.raise, tuple(int)),
  raised: reply(ids.raised),
  show: request(ids.show, tuple(int)),
  shown: reply(ids.shown),
});

export const mountMessages = messagesWith({
  askInfo: 2097452,
  info: 16777716,
  changed: 16777718,
  rankUp: 2097454,
  rankedUp: 16777720,
  refine: 2097459,
  refined: 16777724,
  raise: 2097460,
  raised: 16777725,
  show: 2097461,
  shown: 16777726,
});

const REQUESTS = 2138552;
const REPLIES = 16818616;
const EACH = 10;

/** The other systems have ten numbers each, in the same order. */
export function messagesOf(place: number): AppearanceMessages {
  const [ask, hear] = [REQUESTS + place * EACH, REPLIES + place * EACH];
  return messagesWith({
    askInfo: ask,
    info: hear,
    rankUp: ask + 1,
    rankedUp: hear + 1,
    refine: ask + 2,
    refined: hear + 2,
    raise: ask + 3,
    raised: hear + 3,
    show: ask + 4,
    shown: hear + 4,
    changed: hear + 5,
  });
}
