import { DataCfg } from "../../src/modules/config/DataCfg";
import { SoaringRankCfg } from "../../src/modules/config/SoaringRankCfg";
import * as messages from "../../src/modules/soaring_rank/messages";
import { BY_POINTS_FROM, rankedLines } from "../../src/modules/sprint_rank/types";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World, worldPart } from "../game/World";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { onSpent } from "./purse";
import { rankings } from "./rankedBy";
import { tellsWithActivities } from "./schedule";
import { onTurnEnd, turnOf } from "./serverTurns";
import { standingsOf } from "./standings";
import { sendUnclaimed } from "./unclaimed";

const SOARING = 164;
const POINTS_EACH = 10;
const LISTED = 50;
const [RUNNING, OVER] = [0, 1];

/** What a role has earned in a turn, named by when that ends. */
const parts = rolePart("soaringRank", () => ({
  until: 0,
  points: 0,
  claimed: [] as number[],
  /** How the type has ended in which the role was placed last, until it has heard it. */
  ended: null as [type: number, score: number, time: number] | null,
}));

/** The type that runs; 0 while the sprints do. */
function runningFor(player: Pick<Player, "role">): number {
  const { byPower, type } = turnOf(player);
  return byPower ? 0 : type;
}

function own(player: Player) {
  const part = parts(player);
  const { end } = turnOf(player);
  return part.until === end ? part : Object.assign(part, { until: end, points: 0, claimed: [] });
}

/** Sample people are there in every turn alike; the last places stay free. */
const habits = rolePart("soaringHabits", () => ({ points: 0 }));
eachPerson((person, place) => {
  habits(person).points = Math.round(480 * 0.9 ** place) * POINTS_EACH;
});
for (const type of rankedLines.keys()) {
  if (type > 0) rankings.set(BY_POINTS_FROM + type, (player) => habits(player).points || own(player).points);
}

const nodesOf = (serverId: number, type: number): messages.SoaringNode[] =>
  standingsOf(BY_POINTS_FROM + type, [serverId])
    .filter(({ place }) => place <= LISTED)
    .map(({ place, value, person }) => {
      return [place, person.role.name, value, person.id, SoaringRankCfg.instance.getGradeByRank(place) ?? 0];
    });

// ---- what is told

function stateOf(player: Player, nodes: readonly messages.SoaringNode[]) {
  const type = runningFor(player);
  const [first] = nodes;
  const left = type > 0 ? turnOf(player).end - clock.now() : 0;
  return [type > 0 ? 1 : 0, type, left, first?.[0] === 1 ? first[1] : ""] as const;
}
const listFor = (player: Player): messages.SoaringNode[] =>
  runningFor(player) > 0 ? nodesOf(player.role.serverId, runningFor(player)) : [];
const flagOf = (player: Player): number => (isFunctionOpen(player, SOARING) && runningFor(player) > 0 ? RUNNING : OVER);

const tellRanks = (player: Player): void => {
  const nodes = listFor(player);
  player.send(messages.soaringRank, [...stateOf(player, nodes), nodes, flagOf(player)]);
};
answer(messages.askSoaringRank, tellRanks);
answer(messages.askSoaring, (player) => player.send(messages.soaring, stateOf(player, listFor(player))));

/** The first whose reward isn't taken; the last one when all are. */
function taskOf(player: Player) {
  const rows = DataCfg.rows("soaring_task");
  const { claimed, points } = own(player);
  const row = rows.find(({ id }) => !claimed.includes(id)) ?? rows.at(-1);
  if (!row || claimed.includes(row.id)) return { row, state: ClaimState.claimed };
  return { row, state: points >= (row.target[0] ?? 0) ? ClaimState.ready : ClaimState.notYet };
}

function scoreTask(player: Player): messages.ScoreTask {
  const { row, state } = taskOf(player);
  return [runningFor(player), row?.id ?? 0, state, own(player).points, flagOf(player)];
}
answer(messages.askScoreTask, (player) => player.send(messages.scoreTask, scoreTask(player)));

answer(messages.claimScoreTask, (player) => {
  const { row, state } = taskOf(player);
  const isDue = row && flagOf(player) === RUNNING && state === ClaimState.ready;
  const code = !isDue ? REFUSED : hasRoom(player, row.rewards) ? 0 : NO_ROOM;
  if (row && code === 0) {
    own(player).claimed.push(row.id);
    give(player, row.rewards, TOLD);
    player.send(messages.scoreTaskChanged, scoreTask(player));
  }
  player.send(messages.scoreTaskClaimed, [code]);
});

// ---- points

onSpent.push((player, costs) => {
  const type = runningFor(player);
  if (type === 0 || !isFunctionOpen(player, SOARING)) return;
  const item = SoaringRankCfg.instance.getCfgsByGrade(type, 0)?.scoreItem;
  const count = costs.reduce((sum, [id, spent]) => (id === item ? sum + spent : sum), 0);
  if (count === 0) return;
  own(player).points += count * POINTS_EACH;
  player.send(messages.scoreTaskChanged, scoreTask(player));
  tellRanks(player);
});

// ---- when a type ends

const kept = worldPart("soaringRanks", () => ({
  last: {} as Record<number, { type: number; nodes: messages.SoaringNode[] }>,
}));

onTurnEnd((serverId, { byPower, type }, end) => {
  if (byPower) return;
  const nodes = nodesOf(serverId, type);
  kept().last[serverId] = { type, nodes };
  for (const role of World.instance.store.roles) {
    if (role.serverId !== serverId) continue;
    const player = World.instance.take(role);
    const part = own(player);
    // Only the last ranking is kept: whoever was away for longer hears nothing of those before.
    part.ended = nodes.some((node) => node[3] === player.id) ? [type, part.points, end] : null;
    const due = DataCfg.rows("soaring_task").filter(
      ({ id, target }) => !part.claimed.includes(id) && part.points >= (target[0] ?? 0),
    );
    part.claimed.push(...due.map(({ id }) => id));
    const rewards = due.flatMap((row) => row.rewards);
    sendUnclaimed(player, "积分冲榜", rewards);
  }
});

answer(messages.askYesterday, (player) => {
  const { type = 0, nodes = [] } = kept().last[player.role.serverId] ?? {};
  player.send(messages.yesterday, [0, type, 0, "", nodes]);
});

tellsWithActivities(SOARING, (player) => {
  player.send(messages.soaringChanged, stateOf(player, listFor(player)));
  tellRanks(player);
  player.send(messages.scoreTaskChanged, scoreTask(player));
});
keepsTold((player) => {
  const { ended } = parts(player);
  if (!ended || !player.session) return;
  parts(player).ended = null;
  player.send(messages.endedSoaring, [...ended, kept().last[player.role.serverId]?.nodes ?? []]);
});

/** He is just short of the second task. */
veteran((player) => {
  Object.assign(own(player), { points: 480, claimed: [1001] });
});
