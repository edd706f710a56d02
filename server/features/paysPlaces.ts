import type { EndedRank } from "../../src/modules/activity_cizhou/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { RankEmailCfg } from "../../src/modules/config/RankEmailCfg";
import type { Period } from "../game/periods";
import { World, worldPart } from "../game/World";
import { servers } from "../servers";
import { sendLetter } from "./mail";
import { rankRow, type Standing, standingsOf } from "./standings";

const LETTER = 2;
const SHOWN = 10;
const TOLD = 1;

interface Prizes {
  /** Also by when the period began, where rankings take turns. */
  readonly rankType: number | ((begin: number) => number);
  readonly period: Period;
  /** Groups of servers that are ranked together; without a word each server by itself. */
  readonly together?: readonly (readonly number[])[];
  /** Who stands where, in rankings that know more than the value of each player. */
  readonly places?: (rankType: number, serverIds: readonly number[]) => readonly Standing[];
}

/** The last end of each ranking whose winners all players hear of. */
interface Ended {
  readonly end: number;
  readonly rows: EndedRank[2];
  readonly own: Readonly<Record<number, readonly [place: number, value: number]>>;
}
const ended = worldPart("endedRanks", () => ({ ranks: {} as Record<number, Ended> }));

export const endedRanksFor = (id: number): EndedRank[] =>
  Object.entries(ended().ranks).map(([rankType, { end, rows, own }]) => {
    return [Number(rankType), end, rows, ...(own[id] ?? ([0, 0] as const))];
  });

/** Hears when players have to be told of a ranking that is over. */
export const onRanksEnded: (() => void)[] = [];

/**
 * Pays the places of a ranking by letter when its period ends: once, also to who is away, and after a time without
 * server. What each place brings stands in the table of places.
 */
export function paysPlaces({ rankType, period, together, places = standingsOf }: Prizes): void {
  period.onEnd(({ begin, end }) => {
    const type = typeof rankType === "number" ? rankType : rankType(begin);
    const groups = together ?? servers.map(({ server_id }) => [server_id]);
    const standings = groups.flatMap((ids) => places(type, ids));
    const { name = "", lastRank } = DataCfg.getCfgById("rank_type", type) ?? {};
    if (lastRank === TOLD && standings.length > 0) keep(type, end, standings);
    for (const { person, place } of standings) {
      const rewards = RankEmailCfg.instance.getRankItem(type, place);
      const isPlayer = World.instance.store.roles.includes(person.role);
      if (isPlayer && rewards.length > 0) sendLetter(person, LETTER, [place, name], rewards);
    }
  });
}

function keep(type: number, end: number, standings: readonly Standing[]): void {
  const rows = standings.slice(0, SHOWN).map((standing) => rankRow(type, standing));
  const own = Object.fromEntries(standings.map(({ person, place, value }) => [person.id, [place, value] as const]));
  ended().ranks[type] = { end, rows, own };
  for (const tell of onRanksEnded) tell();
}
