import { RankEmailCfg } from "../../src/modules/config/RankEmailCfg";
import type { RankRow } from "../../src/modules/rankingList/messages";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { World } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { servers } from "../servers";
import { rankings, seconds } from "./rankedBy";
import { shownVips } from "./vip_new";

/** Who holds a place of a ranking, and by what. */
export interface Standing {
  readonly person: Player;
  readonly value: number;
  readonly place: number;
}

export const ALL_SERVERS: readonly number[] = servers.map(({ server_id }) => server_id);
const isOpen = (id: number): boolean =>
  servers.some(({ server_id, open_time }) => server_id === id && open_time * 1000 <= clock.now());

/** Players and sample people of these servers, the best first. Who is worth 0 isn't ranked. */
export function standingsOf(rankType: number, serverIds: readonly number[]): readonly Standing[] {
  const worthOf = rankings.get(rankType);
  if (!worthOf) return [];
  const players = World.instance.store.roles.filter((role) => serverIds.includes(role.serverId));
  const all = [...serverIds.filter(isOpen).flatMap(people), ...players.map((role) => World.instance.take(role))];
  const worths = all.map((person) => [person, worthOf(person)] as const);
  return placesOf(rankType, worths).map(([person, value, place]) => ({ person, value, place }));
}

/**
 * The best places ask for a value of their own: who misses it stands behind them, and they stay empty. Lists and letters
 * both go by these places.
 */
export function placesOf<T>(
  rankType: number,
  all: readonly (readonly [one: T, value: number])[],
): (readonly [one: T, value: number, place: number])[] {
  const tiers = RankEmailCfg.instance.getRankCfgByType(rankType);
  const places: (readonly [T, number, number])[] = [];
  let place = 0;
  for (const [one, value] of all.filter(([, worth]) => worth > 0).sort(([, a], [, b]) => b - a)) {
    const tier = tiers.find(({ rankRange: [, last = 0], rankCondition }) => last > place && rankCondition <= value);
    if (tiers.length > 0 && !tier) break;
    place = Math.max(place + 1, tier?.rankRange[0] ?? 0);
    places.push([one, value, place]);
  }
  return places;
}

export function rankRow(rankType: number, { person, value, place }: Standing): RankRow {
  const { id, sex, name } = person.role;
  const { headShot = 0, headIcon = 0 } = looksOf(person);
  const second = seconds.get(rankType)?.(person) ?? 0;
  const [svip, vip] = shownVips(person);
  return [id, sex, name, svip, place, value, vip, Number(headShot), Number(headIcon), second];
}
