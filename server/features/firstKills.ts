/*
 * Keeps for each player when he first killed a boss and which rewards he took, and derives the
 * first killer of a server from these times instead of storing him. A fallen boss writes the
 * record and refreshes those online on that server; a claim reads it, checks room and marks what
 * is paid. A second listener rewards the last blow at a boss owned by another, up to a daily
 * limit.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/firstKill/messages";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, people } from "../game/people";
import { dayPart } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { servers } from "../servers";
import { give, hasRoom } from "./bag";
import { isOutgrown, onFallen } from "./bossFights";
import { LISTED, TOLD } from "./gains";
import { shownVips } from "./vip_new";

type Item = readonly [itemId: number, count: number];

const LAST_HITS_A_DAY = 10;
const lastHits = dayPart("lastHits", () => ({ count: 0 }));

/** What the last blow at a boss brings that belongs to somebody else. */
const lastHitBrings = (level: number): Item[] => [
  [COPPER, 1000 * level],
  [BOUND_INGOT, level],
];

/** When the player has first killed each boss, and which kinds of rewards he has taken for it. */
const record = rolePart("firstKills", () => ({
  killed: {} as Record<number, number>,
  taken: {} as Record<number, number[]>,
}));

/**
 * Puts an empty list into the record at the first look, so a caller that pushes into the answer
 * changes what is kept.
 */
const takenOf = (player: Player, bossId: number): number[] => (record(player).taken[bossId] ??= []);

/** Of everybody on the server the one who was the first. */
function firstKiller({ role: { serverId } }: Player, bossId: number): Player | null {
  const roles = World.instance.store.roles.filter((role) => role.serverId === serverId);
  const all = [...people(serverId), ...roles.map((role) => World.instance.take(role))];
  // Whoever hasn't killed the boss must go before the sort, or the fallback time of 0 would make
  // him the first.
  const killers = all.filter((person) => record(person).killed[bossId] !== undefined);
  const timeOf = (person: Player): number => record(person).killed[bossId] ?? 0;
  // With equal times the one who stands earlier in the list stays ahead; without any killer the
  // answer is null.
  return killers.sort((a, b) => timeOf(a) - timeOf(b))[0] ?? null;
}

/**
 * A list of one record or none, so that flatMap leaves out bosses that still stand unbeaten.
 */
function signOf(player: Player, bossId: number): messages.FirstKillRecord[] {
  const killer = firstKiller(player, bossId);
  if (!killer) return [];
  const { id, name, sex, serverId } = killer.role;
  const { headIcon = 0, headShot = 0 } = looksOf(killer);
  const sign = `${servers.find(({ server_id }) => server_id === serverId)?.name ?? ""}.${name}`;
  const time = record(killer).killed[bossId] ?? 0;
  return [[0, bossId, id, sign, Number(headIcon), Number(headShot), sex, time, ...shownVips(killer)]];
}

function tell(player: Player): void {
  const ids = DataCfg.rows("first_kill").map(({ bossId }) => bossId);
  const claims = ids.map((bossId): messages.FirstKillClaims => {
    const has = (kind: number): boolean => takenOf(player, bossId).includes(kind);
    return [bossId, has(messages.AS_KILLER), has(messages.OWN), has(messages.OF_SERVER)];
  });
  const killed = ids.filter((bossId) => record(player).killed[bossId] !== undefined);
  player.send(messages.firstKills, [[ids.flatMap((bossId) => signOf(player, bossId)), claims, killed]]);
}

answer(messages.askFirstKills, tell);

onFallen.push(({ boss, owner, killer }) => {
  const winner = owner ?? killer;
  // A later kill must not replace the time, or the first killer could lose his place by killing
  // the boss again.
  if (!DataCfg.getCfgById("first_kill", boss.occ) || record(winner).killed[boss.occ] !== undefined) return;
  record(winner).killed[boss.occ] = clock.now();
  // The first kill on a server opens the common reward for the others too, so everybody online
  // there hears of it and not just the winner.
  for (const player of World.instance.online) if (player.role.serverId === winner.role.serverId) tell(player);
});

/** Whoever has struck the last blow at somebody else's boss goes home with something too. */
onFallen.push(({ boss, owner, killer, room }) => {
  if (!owner || owner.id === killer.id || !room.fighters.has(killer.id) || isOutgrown(killer, boss)) return;
  // Counts before it compares: the tenth blow of a day is still paid, the eleventh isn't. Blows
  // that the line above turns away use up nothing.
  if (++lastHits(killer).count > LAST_HITS_A_DAY) return;
  // A boss of level 200 brings 200000 copper and 200 bound ingots.
  const rewards = lastHitBrings(boss.monster.level);
  give(killer, rewards, LISTED);
  killer.send(messages.lastHitAward, [rewards]);
});

/** The first killer gets both rewards of the server together, so that none of them is left behind. */
function claim(player: Player, bossId: number, kind: number): number {
  const row = DataCfg.getCfgById("first_kill", bossId);
  if (!row) return REFUSED;
  const taken = takenOf(player, bossId);
  const killer = firstKiller(player, bossId);
  // An empty list stands for a reward that the player has no right to, and the filter below treats
  // it like one without items.
  const rewards = new Map([
    [messages.OWN, record(player).killed[bossId] === undefined ? [] : row.personalKill],
    [messages.AS_KILLER, killer?.id === player.id ? row.killAward : []],
    [messages.OF_SERVER, killer ? row.serviceKill : []],
  ]);
  // For the first killer a claim of OF_SERVER becomes both kinds, with room needed for the two
  // together. If he took AS_KILLER before, the filter drops it and the other is paid alone.
  const kinds = kind === messages.OF_SERVER && killer?.id === player.id ? [messages.AS_KILLER, kind] : [kind];
  const due = kinds.filter((each) => !taken.includes(each) && (rewards.get(each)?.length ?? 0) > 0);
  // The kind that was asked for must itself be due; another one that is due doesn't make up for
  // it.
  if (!due.includes(kind)) return REFUSED;
  const items = due.flatMap((each) => rewards.get(each) ?? []);
  // Room is checked before anything is marked, so a full bag leaves the claim open for another
  // try.
  if (!hasRoom(player, items)) return NO_ROOM;
  taken.push(...due);
  give(player, items, TOLD);
  return 0;
}

answer(messages.claimFirstKill, (player, [bossId, kind]) => {
  const code = claim(player, bossId, kind);
  tell(player);
  player.send(messages.firstKillClaimed, [code, bossId, kind]);
});

/** The strongest of a server have killed some of them. */
eachPerson((person, place) => {
  const ids = DataCfg.rows("first_kill").map(({ bossId }) => bossId);
  // Place 1 gets the boss at index 3, place 2 the one at index 5. Past the end of the table there
  // is no id, and nothing is written.
  const bossId = ids[place * 2 + 1];
  if (bossId) record(person).killed[bossId] = person.role.createdAt;
});

/** One boss with everything taken, one to claim, one where he was the first of all. */
veteran((player) => {
  // The gap in the pattern skips the fourth boss, which gets no kill here.
  const [first = 0, second = 0, third = 0, , fifth = 0] = DataCfg.rows("first_kill").map(({ bossId }) => bossId);
  const { killed, taken } = record(player);
  for (const id of [first, second, third, fifth]) killed[id] = clock.now();
  taken[second] = [messages.OWN, messages.OF_SERVER];
  taken[first] = [messages.OWN];
});
