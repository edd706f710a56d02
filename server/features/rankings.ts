import { askRank, type RankRow, rank } from "../../src/modules/rankingList/messages";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { vipLevel } from "./vip";

const LISTED = 50;
const THIS_SERVER = 0;

/** What each ranking of this server ranks players by; features add theirs. Who has 0 isn't listed. */
export const rankings = new Map<number, (player: Player) => number>();

function rowOf(player: Player, value: number, before: number): RankRow {
  const { id, sex, name } = player.role;
  const { headShot = 0, headIcon = 0 } = looksOf(player);
  return [id, sex, name, vipLevel(player), before + 1, value, 0, Number(headIcon), Number(headShot), 0];
}

answer(askRank, (player, [rankType, serverType]) => {
  const ranked = serverType === THIS_SERVER ? rankings.get(rankType) : undefined;
  const { serverId } = player.role;
  const players = World.instance.store.roles.filter((role) => role.serverId === serverId);
  const all = ranked ? [...people(serverId), ...players.map((role) => World.instance.take(role))] : [];
  const rows = all
    .map((person) => [person, ranked?.(person) ?? 0] as const)
    .filter(([, value]) => value > 0)
    .sort(([, a], [, b]) => b - a)
    .slice(0, LISTED);
  player.send(rank, [rankType, serverType, rows.map(([person, value], i) => rowOf(person, value, i))]);
});
