/*
 * Keeps the ranking of the latest fall of each cross-server boss in memory and sends it on
 * request, with a made-up one until there is a real one. It also lets items and privileges bring
 * more boss fights, by booking a negative number of used ones.
 */
import { CROSS_BOSS_TICKET, STAMINA_PILL } from "../../src/modules/bossDungeon/bossItems";
import { SceneCrossBossCfg } from "../../src/modules/config/bossTables";
import { CLOUD_DREAM, CLOUD_DREAM_MAP, CROSS_BOSSES, HOLY_DOMAIN } from "../../src/modules/dungeon/bossPlaces";
import { askBossRecord, type BossRank, type BossRankRecord, bossRecord } from "../../src/modules/threeWorlds/messages";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { spend, uses } from "./bag";
import { onFallen } from "./bossFights";
import { useBossTimes } from "./bossTimes";
import { timedCopies } from "./copyTimes";
import { sales } from "./vip";

const SEA = 2111;
const SHOWN = 20;

/** Who had done most when a boss fell the last time. */
const records = new Map<number, BossRankRecord>();

function recordOf(bossId: number, ranked: readonly (readonly [person: Player, damage: number])[]): BossRankRecord {
  // Rewards go by position: the first entry gets the first row's items, and places without a row
  // get an empty list.
  const rewards = SceneCrossBossCfg.instance.getCfgByBossId(bossId)?.rankRewards ?? [];
  const entries = ranked
    .slice(0, SHOWN)
    .map(([{ id, role }, damage], i): BossRank => [[id, role.name, i + 1], damage, rewards[i]?.[1] ?? []]);
  return [bossId, entries];
}

onFallen.push(({ boss, ranked }) => {
  // Other kinds of bosses are ignored; a later fall replaces the ranking before it.
  if (boss.sceneType === CROSS_BOSSES) records.set(boss.occ, recordOf(boss.occ, ranked));
});

/** Before anybody has fought it the people of the server have. */
function sampleOf(bossId: number, { role }: Player): BossRankRecord {
  const ranked = people(role.serverId).slice(0, 8);
  return recordOf(
    bossId,
    ranked.map((person, i) => [person, Math.round(2_400_000 / (i + 1.4))] as const),
  );
}

answer(askBossRecord, (player, [bossId]) => {
  // An unknown boss gets no answer at all.
  if (!SceneCrossBossCfg.instance.getCfgByBossId(bossId)) return;
  player.send(bossRecord, [records.get(bossId) ?? sampleOf(bossId, player)]);
});

// ---- more fights than a day brings

for (const [item, sceneType] of [
  [CROSS_BOSS_TICKET, CROSS_BOSSES],
  [STAMINA_PILL, HOLY_DOMAIN],
] as const) {
  uses.set(item, (player, count) => {
    if (!spend(player, [[item, count]])) return REFUSED;
    useBossTimes(player, sceneType, -count);
    return 0;
  });
}

for (const [privilege, mapId, sceneType] of [
  [67, SEA, CROSS_BOSSES],
  [70, CLOUD_DREAM_MAP, CLOUD_DREAM],
] as const) {
  // The sale names the map, and the entry in timedCopies under the same map turns granted attempts
  // into boss fights.
  sales.set(privilege, [mapId]);
  timedCopies.set(mapId, {
    // Fixed values, the same for every player and after every grant.
    row: () => [mapId, 1, 0, 0, 0, 0, 0, 0, 0, false, 0],
    grant: (player, count) => useBossTimes(player, sceneType, -count),
  });
}
