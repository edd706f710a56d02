/*
 * Runs the sprints, in which the players of a server are ranked by their power in one type of
 * growth at a time. turnOf tells which type runs; the places come live from standingsOf while it
 * does, and from the kept lists once it is over. Changed attributes lead to new tasks and, where
 * the order has moved, to messages for the whole server. When a turn ends, its list is frozen,
 * unclaimed tasks are paid by letter, and each placed role keeps a note of the result until it can
 * be told.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { rankChanged } from "../../src/modules/rankingList/messages";
import * as messages from "../../src/modules/sprint_rank/messages";
import { BY_POWER_FROM, rankedLines, SPIRIT, sprintPages } from "../../src/modules/sprint_rank/types";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { World, worldPart } from "../game/World";
import { onAttributes, powerFrom } from "./attributes";
import { give, hasRoom } from "./bag";
import { doneSince } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { rankings } from "./rankedBy";
import { onTurnEnd, turnOf } from "./serverTurns";
import { standingsOf } from "./standings";
import { sendUnclaimed } from "./unclaimed";

const SPRINTS = 125;
const LISTED = 20;
const types = sprintPages.map(([type]) => type);

const powerIn = (player: Player, type: number): number => {
  const part = rankedLines[type]?.part;
  return part ? powerFrom(player, part) : 0;
};
for (const type of rankedLines.keys()) {
  // standingsOf finds nobody for a type that isn't registered here, so this has to stand before
  // any list is asked for.
  if (type > 0) rankings.set(BY_POWER_FROM + type, (player) => powerIn(player, type));
}

// ---- who stands where

/** How the types have ended that are over, by server. */
const kept = worldPart("sprintRanks", () => ({ ended: {} as Record<number, Record<number, messages.RankNode[]>> }));

/**
 * Places can be skipped when the best miss the value asked for them. If the first place stays
 * empty, twenty people stand on 2 to 21, and the filter drops the last of them although the slice
 * let him through.
 */
const nodesOf = (serverId: number, type: number): messages.RankNode[] =>
  standingsOf(BY_POWER_FROM + type, [serverId])
    .slice(0, LISTED)
    .filter(({ place }) => place <= LISTED)
    .map(({ place, value, person }) => [place, person.role.name, value, person.id, 0]);

/** Types that were over before anybody looked stand as people did then. */
function endedNodes(serverId: number, type: number): readonly messages.RankNode[] {
  const ended = (kept().ended[serverId] ??= {});
  // The list is worked out once and stored; later growth no longer moves anybody in it.
  return (ended[type] ??= nodesOf(serverId, type));
}

/** Types that are still to come have nobody. */
function ranksOf(player: Player): messages.RankTuple[] {
  const { serverId } = player.role;
  const { byPower, type: running } = turnOf(player);
  // Once ranking by power has ended, all types count as over, whatever type the turn names.
  const isOver = (type: number): boolean => !byPower || type < running;
  return types
    .filter((type) => isOver(type) || type === running)
    .map((type) => [type, null, null, isOver(type) ? endedNodes(serverId, type) : nodesOf(serverId, type), 0]);
}

/** The type that runs; 0 when the sprints are over. */
function runningFor(player: Player): number {
  const { byPower, type } = turnOf(player);
  return byPower ? type : 0;
}

function tellState(player: Player): void {
  const type = runningFor(player);
  const [first] = type > 0 ? nodesOf(player.role.serverId, type) : [];
  const left = type > 0 ? turnOf(player).end - clock.now() : 0;
  // The leader's name is sent only if the first place is really taken; the best player may stand
  // on a later one.
  player.send(messages.sprint, [type > 0 ? 1 : 0, type, left, first?.[0] === 1 ? first[1] : ""]);
}
answer(messages.askSprint, tellState);

function tellRanks(player: Player, ranks = ranksOf(player)): void {
  const type = runningFor(player);
  player.send(messages.sprintRanks, [type > 0 ? 1 : 0, type, ranks]);
}
// Wrapped because a handler is also given the request's content, which would otherwise land in
// ranks.
answer(messages.askSprintRanks, (player) => tellRanks(player));

// ---- tasks

const own = rolePart("sprintRank", () => ({
  claimed: [] as number[],
  /** How the type has ended in which the role was placed last, until it has heard it. */
  ended: null as [type: number, power: number, time: number] | null,
}));

const rowOf = (type: number) => DataCfg.rows("sprint_rank_task").find((row) => row.type === type);

/** Spirits are ranked by their power alone; all others have ranks. */
const progressIn = (player: Player, type: number): number =>
  type === SPIRIT ? powerIn(player, type) : doneSince(player, `rank of ${rankedLines[type]?.part}`);

function taskOf(player: Player, type: number): messages.SprintTask {
  const { id = 0, target: [target = 0] = [] } = rowOf(type) ?? {};
  const progress = progressIn(player, type);
  // With a target of 10, a progress of 9 is notYet and 10 is ready. A claimed id outweighs both.
  const reached = progress >= target ? ClaimState.ready : ClaimState.notYet;
  const state = own(player).claimed.includes(id) ? ClaimState.claimed : reached;
  return [type, id, state, progress, type === runningFor(player) ? 0 : 1, powerIn(player, type)];
}

function tellTasks(player: Player): void {
  if (!isFunctionOpen(player, SPRINTS)) return;
  player.send(messages.sprintTasks, [runningFor(player), types.map((type) => taskOf(player, type))]);
}
answer(messages.askSprintTasks, tellTasks);

answer(messages.claimSprintTask, (player) => {
  const type = runningFor(player);
  const row = rowOf(type);
  // The row is tested first: without one, taskOf falls back to a target of 0 and would call the
  // task ready.
  const isDue = row && isFunctionOpen(player, SPRINTS) && taskOf(player, type)[2] === ClaimState.ready;
  const code = !isDue ? REFUSED : hasRoom(player, row.rewards) ? 0 : NO_ROOM;
  if (row && code === 0) {
    // Marked as claimed before the message is built, so that taskOf reports the new state and a
    // second claim is refused.
    own(player).claimed.push(row.id);
    give(player, row.rewards, TOLD);
    player.send(messages.sprintTasksChanged, [type, [taskOf(player, type)]]);
  }
  player.send(messages.sprintTaskClaimed, [code]);
});

// ---- what changes while it runs

const lastTask = new WeakMap<Player, string>();
/** Who stood where when it was looked at last, by server. */
const order = new Map<number, { readonly type: number; readonly ids: readonly number[] }>();

/** Everybody of the server hears that somebody has overtaken another, and who has moved also where he is now. */
function tellMoves(serverId: number, type: number): void {
  const nodes = nodesOf(serverId, type);
  const ids = nodes.map((node) => node[3]);
  const before = order.get(serverId);
  order.set(serverId, { type, ids });
  // The first look at a type only notes the order, as there is nothing to compare it with. The
  // note above is renewed in any case, so the next call compares with the latest order.
  if (before?.type !== type || before.ids.join() === ids.join()) return;
  for (const player of World.instance.online) {
    if (player.role.serverId !== serverId || !isFunctionOpen(player, SPRINTS)) continue;
    // Positions count from 1, and 0 means not listed, since indexOf gives -1. If the ids go from
    // [7, 9] to [9, 7], player 7 was 1 and is 2.
    const [was, is] = [before.ids, ids].map((list) => list.indexOf(player.id) + 1) as [number, number];
    tellRanks(player, [[type, null, null, nodes, 0]]);
    // The state names the leader, so it is sent again only when the leader has changed.
    if (before.ids[0] !== ids[0]) tellState(player);
    if (was !== is) player.send(rankChanged, [[[type, was, is]]]);
  }
}

onAttributes.push((player) => {
  const type = runningFor(player);
  if (type === 0 || !player.session || !isFunctionOpen(player, SPRINTS)) return;
  const task = taskOf(player, type);
  const known = lastTask.get(player);
  lastTask.set(player, `${task}`);
  // The task holds the power in the type, so any change of that power makes another text. An
  // unchanged one ends here and spares the server a new ranking.
  if (known === `${task}`) return;
  // At the first look there is no earlier task, so no change is told, but the order is still
  // compared.
  if (known) player.send(messages.sprintTasksChanged, [type, [task]]);
  tellMoves(player.role.serverId, type);
});

// ---- when a type ends

onTurnEnd((serverId, { byPower, type }, end) => {
  if (!byPower || type === 0) return;
  const nodes = nodesOf(serverId, type);
  // Taken before the loop and stored, so that lists shown later agree with the places used below.
  (kept().ended[serverId] ??= {})[type] = nodes;
  const row = rowOf(type);
  // Goes through all stored roles and not just those online, as the others have results and
  // rewards coming too.
  for (const role of World.instance.store.roles) {
    if (role.serverId !== serverId) continue;
    const player = World.instance.take(role);
    if (!isFunctionOpen(player, SPRINTS)) continue;
    if (nodes.some((node) => node[3] === player.id)) own(player).ended = [type, powerIn(player, type), end];
    const isDue = row && !own(player).claimed.includes(row.id) && progressIn(player, type) >= (row.target[0] ?? 0);
    if (!isDue) continue;
    // Noted as claimed along with the letter, so the reward can't be claimed again by request.
    own(player).claimed.push(row.id);
    sendUnclaimed(player, rankedLines[type]?.name ?? "", row.rewards);
  }
});

function tellEnded(player: Player): void {
  const { ended } = own(player);
  if (!ended || !player.session) return;
  // The session is checked first, so the note survives until somebody is there to hear it;
  // clearing it makes the result heard once.
  own(player).ended = null;
  player.send(messages.endedSprint, [...ended, endedNodes(player.role.serverId, ended[0])]);
}

keepsTold((player) => {
  if (!isFunctionOpen(player, SPRINTS)) return;
  tellState(player);
  tellRanks(player);
  tellTasks(player);
  tellEnded(player);
});
