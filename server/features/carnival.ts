/*
 * Runs a weekly event of packs, tasks in rounds, boxes and rebates. What a player has done is kept
 * in own, while packs sold are counted by server in sold and decide which rebates are ready.
 * Claims and purchases paid with items check their conditions, go through take, and change the
 * records only when it returns 0; packs bought by recharge are recorded through sells. Tasks and
 * boxes bring points, which count for a ranking. Two editions of the messages share the same
 * functions.
 */
import type { RowOf } from "../../content/table";
import * as messages from "../../src/modules/carnival/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { worldPart } from "../game/World";
import { give, hasRoom, spend } from "./bag";
import { EventTasks } from "./eventTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { sells } from "./recharge";
import { tellsWithActivities } from "./schedule";
import { ALL_SERVERS } from "./standings";
import { sendsUnclaimed, sendUnclaimed } from "./unclaimed";

type Items = readonly (readonly [itemId: number, count: number])[];
const [CARNIVAL, LATER_EDITION] = [902440, 902446];
const [RANKING, CYCLE] = [33554432, 1];
const POINTS = { task: 10, box: 30 } as const;
const SECOND = 1000;

/** The carnival begins anew with each week. */
const own = weekPart("carnival", () => ({
  packs: {} as Record<number, number>,
  box: 0,
  points: 0,
  rebates: [] as number[],
}));

const isRunning = (player: Player): boolean => isFunctionOpen(player, CARNIVAL);
const tasks = new EventTasks<RowOf<"carnival_task">>(
  "carnivalTasks",
  () => DataCfg.rows("carnival_task"),
  (player) => (isRunning(player) ? weeks().name : ""),
  (player, due, _, claimed) => {
    // A round in which something is missing is the last one that could be claimed from.
    const missing = DataCfg.rows("carnival_task").filter((row) => !claimed.includes(row.id) && !due.includes(row));
    // If a task of round 2 is neither claimed nor due, due rewards of rounds 1 and 2 are sent, but
    // not those of round 3. With nothing missing the minimum is Infinity, so all that is due is
    // sent.
    const last = Math.min(...missing.map(({ round }) => round));
    const rewards = due.filter(({ round }) => round <= last).flatMap((row) => row.rewards);
    sendUnclaimed(player, "寻访嘉年华", rewards);
  },
);

/** The first that has something left to claim; the last one when all is done. */
function roundOf(player: Player): number {
  const left = DataCfg.rows("carnival_task").filter((row) => tasks.recordOf(player, row)[1] !== ClaimState.claimed);
  const rounds = DataCfg.rows("carnival_task").map(({ round }) => round);
  // With unclaimed tasks in rounds 2 and 3 this gives 2. The empty case is handled apart, because
  // a minimum of nothing would be Infinity.
  return left.length > 0 ? Math.min(...left.map(({ round }) => round)) : Math.max(...rounds);
}

function tell(player: Player): void {
  const { packs, box, points } = own(player);
  const round = roundOf(player);
  const records = DataCfg.rows("carnival_task")
    .filter((row) => row.round === round)
    .map((row): messages.CarnivalTask => {
      // The record has the state before the progress, the message has them the other way round.
      const [id, state, progress] = tasks.recordOf(player, row);
      return [id, progress, state];
    });
  const isLater = isFunctionOpen(player, LATER_EDITION);
  // The end goes out in whole seconds, whereas the time left is sent in milliseconds.
  const end = Math.floor(weeks().end / SECOND);
  player.send(messages.editions[isLater ? 1 : 0].data, [
    Object.entries(packs).map(([id, times]) => [Number(id), times] as const),
    records,
    [box],
    CYCLE,
    round,
    weeks().end - clock.now(),
    end,
    points,
    isLater ? RANKING : end,
  ]);
}

// ---- packs, which count for the whole server

const sold = worldPart("carnivalSold", () => ({ week: 0, packs: {} as Record<number, number> }));
/** So many the server's own people buy in an hour. */
const BY_OTHERS = 6;

/**
 * Starts the counts afresh when the week has changed, then adds sales that depend only on the time
 * gone by and are not stored. With 2 packs recorded, 10.5 hours into the week, it gives 2 + 63 =
 * 65.
 */
function soldOn(serverId: number): number {
  const part = sold();
  const { begin } = weeks();
  if (part.week !== begin) Object.assign(part, { week: begin, packs: {} });
  return (part.packs[serverId] ?? 0) + Math.floor(((clock.now() - begin) / 3_600_000) * BY_OTHERS);
}

function boughtPack(player: Player, id: number): void {
  const { packs } = own(player);
  packs[id] = (packs[id] ?? 0) + 1;
  const { serverId } = player.role;
  // Called for its reset, not its result. Without it the first pack of a new week would be added
  // to the old counts and then wiped by the next call.
  soldOn(serverId);
  sold().packs[serverId] = (sold().packs[serverId] ?? 0) + 1;
}

/**
 * A pack whose buyLimit has no second entry has a limit of 0 and is never left.
 */
const isLeft = (player: Player, { id, buyLimit }: RowOf<"carnival_gift_pack">): boolean =>
  (own(player).packs[id] ?? 0) < (buyLimit[1] ?? 0);

/**
 * Room is checked before anything is spent, so a full bag costs the player nothing. An empty cost
 * skips the spending; callers record the claim or purchase only after a 0.
 */
function take(player: Player, cost: Items, rewards: Items): number {
  if (!hasRoom(player, rewards)) return NO_ROOM;
  if (cost.length > 0 && !spend(player, cost)) return TOO_FEW;
  give(player, rewards, TOLD);
  return 0;
}

function buyPack(player: Player, id: number): number {
  const row = DataCfg.getCfgById("carnival_gift_pack", id);
  // A pack with a rechargeId can't be had for items here; it is sold through the recharge handlers
  // below.
  if (!row || row.rechargeId > 0 || !isRunning(player)) return REFUSED;
  if (!isLeft(player, row)) return SOLD_OUT;
  const code = take(player, row.costItem, row.award);
  if (code === 0) boughtPack(player, id);
  return code;
}

/**
 * Without the check for a positive product, 0 would match a pack whose rechargeId is 0.
 */
const packBy = (product: number) =>
  DataCfg.rows("carnival_gift_pack").find(({ rechargeId }) => product > 0 && rechargeId === product);
sells((index) => packBy(index) !== undefined, {
  // Returns 0 when the purchase may go ahead. The limit is checked here, since bought counts the
  // pack without checking again.
  refusal(player, index) {
    const row = packBy(index);
    return !row || !isRunning(player) ? REFUSED : isLeft(player, row) ? 0 : SOLD_OUT;
  },
  bought(player, index) {
    boughtPack(player, packBy(index)?.id ?? 0);
    // The purchase is recorded even when the player has no session; only the message is left out.
    if (player.session) tell(player);
  },
});

// ---- tasks and boxes

function claimTask(player: Player, id: number): number {
  const row = tasks.dueOf(player, id);
  // Tasks of later rounds have to wait, even when they are due. Claiming the last open task of a
  // round makes roundOf move on to the next.
  if (!row || row.round !== roundOf(player) || !isRunning(player)) return REFUSED;
  const code = take(player, [], row.rewards);
  if (code !== 0) return code;
  // Marked only after take has succeeded, so a full bag leaves the task open to claim later.
  tasks.claim(player, row);
  own(player).points += POINTS.task;
  return 0;
}

function exchangeBox(player: Player, id: number): number {
  const row = DataCfg.getCfgById("carnival_wubox", id);
  // Boxes go strictly one by one: after box 1 only id 2 passes, and its row must also name 1 as
  // its condition.
  if (!row || row.condition !== own(player).box || id !== own(player).box + 1 || !isRunning(player)) return REFUSED;
  const code = take(player, row.cost, row.award);
  if (code !== 0) return code;
  own(player).box = id;
  own(player).points += POINTS.box;
  return 0;
}

// Results go back in the edition that asked, but tell picks its message by the edition open to the
// player.
for (const edition of messages.editions) {
  answer(edition.ask, tell);
  answer(edition.buyPack, (player, [id]) => player.send(edition.packBought, [buyPack(player, id)]));
  answer(edition.claimTask, (player, [id]) => player.send(edition.taskClaimed, [claimTask(player, id)]));
  answer(edition.exchangeBox, (player, [id]) => player.send(edition.boxExchanged, [exchangeBox(player, id)]));
}
tasks.onProgress((player, [id]) => {
  // Progress in a round that isn't on show sends nothing, as tell lists the tasks of the current
  // round alone.
  const isShown = DataCfg.getCfgById("carnival_task", id)?.round === roundOf(player);
  if (player.session && isShown && isRunning(player)) tell(player);
});

// ---- the rebate

function rebateState(player: Player, { id, need }: RowOf<"carnival_rebate">): ClaimState {
  // Claimed is looked at first, because the sales still meet the need after the claim. With a need
  // of 50, the rebate is ready from the 50th pack on.
  if (own(player).rebates.includes(id)) return ClaimState.claimed;
  return soldOn(player.role.serverId) >= need ? ClaimState.ready : ClaimState.notYet;
}
function tellRebate(player: Player): void {
  const rows = DataCfg.rows("carnival_rebate").map((row) => [row.id, rebateState(player, row)] as const);
  player.send(messages.rebate, [soldOn(player.role.serverId), rows]);
}
answer(messages.askRebate, tellRebate);

/** All that waits. */
answer(messages.claimRebate, (player) => {
  // The list is fixed before anything is given, so the ids recorded afterwards are those that were
  // paid. All awards go through one take: if they don't fit together, none is claimed.
  const due = DataCfg.rows("carnival_rebate").filter((row) => rebateState(player, row) === ClaimState.ready);
  const code =
    due.length === 0 || !isRunning(player)
      ? REFUSED
      : take(
          player,
          [],
          due.flatMap(({ award }) => award),
        );
  // Recorded before tellRebate, so that the rows sent next already show these as claimed.
  if (code === 0) own(player).rebates.push(...due.map(({ id }) => id));
  tellRebate(player);
  player.send(messages.rebateClaimed, [code]);
});

/** For all who have taken part. */
sendsUnclaimed(weeks(), "寻访嘉年华", (player) => {
  const { points, packs } = own(player);
  // Sales of the whole server can make rebates ready for somebody who did nothing himself; without
  // points or packs he gets none of them.
  if (points === 0 && Object.keys(packs).length === 0) return [];
  const due = DataCfg.rows("carnival_rebate").filter((row) => rebateState(player, row) === ClaimState.ready);
  return due.flatMap(({ award }) => award);
});

tellsWithActivities(CARNIVAL, (player) => {
  tell(player);
  tellRebate(player);
});

// ---- the ranking

const habits = rolePart("carnivalHabits", () => ({ points: 0 }));
// Place 10 gives 270 points and place 30 gives 10; from place 31 on the result would be negative
// and is held at 0.
eachPerson((person, place) => {
  habits(person).points = Math.max(0, 400 - 13 * place);
});
// Points from habits come first; a person's own points count only where those are 0.
rankings.set(RANKING, (player) => habits(player).points || own(player).points);
paysPlaces({ rankType: RANKING, period: weeks(), together: [ALL_SERVERS] });

/** He has exchanged a box and bought some packs. */
veteran((player) => {
  // Written straight into his record, not through boughtPack, so the server's sales don't rise.
  // With box at 1, the next he can exchange is 2.
  Object.assign(own(player), { packs: { 2: 1 }, box: 1, points: 130 });
  give(player, [[18242403, 120]], 0);
});
