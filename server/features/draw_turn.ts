/*
 * Runs two prize wheels that go through rounds. For each wheel a role keeps the round, a wish and
 * how often each unit of the round was won; the units on offer, the end of a round and the allowed
 * wishes all follow from that record. A spin draws first, then checks room and price, and only
 * then writes the record and pays out. Moving on to the next round is a step of its own, which
 * clears the wish and the wins. Big prizes also enter a log that players of the same server share.
 */
import type { RowOf } from "../../content/table";
import { DrawTurnCfg } from "../../src/modules/config/DrawTurnCfg";
import { DrawTurnUnitCfg } from "../../src/modules/config/DrawTurnUnitCfg";
import * as messages from "../../src/modules/draw_turn/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people } from "../game/people";
import { NO_ROOM, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { countOf, give, hasRoom, spend } from "./bag";
import { deed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { DRAWN } from "./gains";
import { pick } from "./lottery";

type Unit = RowOf<"draw_turn_unit">;

const [ROUNDS, PETS] = [1, 3];
/**
 * Doubles as the list of wheels that exist: the handlers ignore or refuse a turn id without an
 * entry here.
 */
const FUNCTIONS: Readonly<Record<number, number>> = { [ROUNDS]: 902517, [PETS]: 902518 };
/**
 * A factor on the weight, not a promise: a showrate of 300 counts as 390 for the wished unit.
 */
const WISH_FAVOUR = 1.3;
const COUNTS = [1, 10];
const HOUR = 3_600_000;
const KEPT = 25;

const spun = deed("spin");
const turns = rolePart(
  "drawTurns",
  (): Record<number, { round: number; wish: number; won: Record<number, number> }> => ({}),
);
/**
 * The first look at a wheel creates its record and stores it, so callers may change what they get.
 */
const turnOf = (player: Player, turnId: number) => (turns(player)[turnId] ??= { round: 1, wish: 0, won: {} });
const unitsOf = (player: Player, turnId: number): readonly Unit[] =>
  DrawTurnUnitCfg.instance.getCfg(turnId, turnOf(player, turnId).round) ?? [];

function tell(player: Player, turnId: number): void {
  const { round, wish, won } = turnOf(player, turnId);
  const counts = Object.entries(won).map(([unitId, count]) => [Number(unitId), count] as const);
  player.send(messages.turnRecord, [turnId, round, wish, counts]);
}

const isFull = (player: Player, turnId: number): boolean => {
  const { won } = turnOf(player, turnId);
  const big = unitsOf(player, turnId).filter(({ isDrop }) => isDrop > 0);
  // The length check matters because every is true for an empty list: a round without big prizes
  // would otherwise count as finished.
  return big.length > 0 && big.every(({ unitId }) => (won[unitId] ?? 0) > 0);
};

/** After the last round the first begins anew. */
function goOn(player: Player, turnId: number): void {
  const rounds = DrawTurnUnitCfg.instance.getRounds(turnId);
  const turn = turnOf(player, turnId);
  // With rounds 1, 2, 3 the one after 3 is undefined, so the first is taken. A round no longer in
  // the list has index -1 and also leads to the first.
  const next = rounds[rounds.indexOf(turn.round) + 1] ?? rounds[0] ?? 1;
  Object.assign(turn, { round: next, wish: 0, won: {} });
}

keepsTold((player) => {
  for (const turnId of DrawTurnUnitCfg.instance.getTurnIds()) {
    // Who left before the wheel went on finds the next round.
    if (turnId === PETS && isFull(player, turnId)) goOn(player, turnId);
    tell(player, turnId);
  }
});
answer(messages.askTurn, (player, [turnId]) => {
  if (FUNCTIONS[turnId]) tell(player, turnId);
});

/** Big prizes come once a round, and with pets there is nothing else. The wish comes more often than the others. */
function drawUnits(player: Player, turnId: number, count: number): Unit[] {
  const { won, wish } = turnOf(player, turnId);
  // A working copy of the wins. The draw leaves the record alone, so a spin refused afterwards has
  // no effect on it.
  const gone = new Set(Object.keys(won).map(Number));
  return Array.from({ length: count }, () => {
    const unit = pick(
      unitsOf(player, turnId)
        .filter(({ unitId, isDrop }) => isDrop === 0 || !gone.has(unitId))
        .map((row) => ({ ...row, weight: row.showrate * (row.unitId === wish ? WISH_FAVOUR : 1) })),
    );
    // Needed within a draw of ten, or the same big prize could come twice. Plain units are added
    // too, but the filter lets them through.
    if (unit) gone.add(unit.unitId);
    return unit;
  }).filter((unit) => unit !== null);
}

function rollOnce(player: Player, turnId: number, count: number): messages.Roll {
  const funcId = FUNCTIONS[turnId];
  // The wheel of pets allows single spins only.
  const isFair = COUNTS.includes(count) && (turnId !== PETS || count === 1);
  if (!funcId || !isFair || !isFunctionOpen(player, funcId)) return [REFUSED, [], []];
  const turn = turnOf(player, turnId);
  const units = drawUnits(player, turnId, count);
  const rewards = units.flatMap(({ item }) => item);
  // Fewer units than asked for means the round ran out, as with pets once all are won. It is
  // refused before any payment.
  if (units.length < count) return [REFUSED, [], []];
  if (!hasRoom(player, rewards)) return [NO_ROOM, [], []];
  const { oneItem, oneCount, tenCount } = DrawTurnCfg.instance.getCost(turnId, turn.round);
  // The last check, since from here on the spin is paid and must go through.
  if (!spend(player, [[oneItem, count === 1 ? oneCount : tenCount]])) return [TOO_POOR, [], []];
  for (const { unitId } of units) turn.won[unitId] = (turn.won[unitId] ?? 0) + 1;
  // One hit is enough to use up the wish, whatever else the same ten brought.
  if (units.some(({ unitId }) => unitId === turn.wish)) turn.wish = 0;
  give(player, rewards, DRAWN);
  spun(player, count);
  const big = units.filter(({ isDrop }) => isDrop > 0).flatMap(({ item }) => item);
  if (big.length > 0) logOf(player, turnId).push([player.role.serverId, player.id, player.role.name, big, clock.now()]);
  // Asked after the wins are recorded, so it is true for the very spin that takes the last pet.
  // That reply names no units but still lists the rewards, and the round stays until a jump or the
  // next time the state is told.
  const isLast = turnId === PETS && isFull(player, turnId);
  return [0, isLast ? [] : units.map(({ unitId }) => unitId), rewards];
}
answer(messages.roll, (player, [turnId, count]) => {
  const result = rollOnce(player, turnId, count);
  // The new record goes out ahead of the result; a refused spin sends the result alone.
  if (result[0] === 0) tell(player, turnId);
  player.send(messages.rolled, result);
});

answer(messages.jump, (player, [turnId]) => {
  const isDone = FUNCTIONS[turnId] !== undefined && isFull(player, turnId);
  if (isDone) goOn(player, turnId);
  player.send(messages.jumped, [isDone ? 0 : REFUSED]);
  if (isDone) tell(player, turnId);
});

answer(messages.chooseWish, (player, [turnId, unitId]) => {
  const unit = FUNCTIONS[turnId] ? unitsOf(player, turnId).find((row) => row.unitId === unitId) : undefined;
  // Plain units can be wished for even if won before; a big one only while it is left in this
  // round.
  const isLeft = unit !== undefined && (unit.isDrop === 0 || !turnOf(player, turnId).won[unitId]);
  if (isLeft) turnOf(player, turnId).wish = unitId;
  player.send(messages.wishChosen, [isLeft ? 0 : REFUSED]);
  if (isLeft) tell(player, turnId);
});

// ---- who has won

const logs = new Map<string, messages.Win[]>();

/** The latest great prizes on the player's server; sample people have begun. */
function logOf({ role: { serverId } }: Player, turnId: number): messages.Win[] {
  // Logs live in memory, one per server and wheel, and are filled with samples on first use.
  const key = `${serverId} ${turnId}`;
  let log = logs.get(key);
  if (!log) {
    const prizes = (DrawTurnUnitCfg.instance.getCfg(turnId, 1) ?? []).filter(({ isDrop }) => isDrop > 0);
    const winners = prizes.length > 0 ? people(serverId).slice(0, 8) : [];
    log = winners.map(({ id, role }, i) => {
      const item = prizes[i % prizes.length]?.item ?? [];
      // The first winner is set 8 hours back and the eighth 1 hour back, so the list runs from
      // oldest to newest, as later pushes continue it.
      return [serverId, id, role.name, item, clock.now() - (8 - i) * HOUR] as const;
    });
    logs.set(key, log);
  }
  // Cuts from the old end: 27 entries lose 2. With fewer than 25 the count is negative, which
  // splice takes as 0. A win pushed afterwards stays over the limit until the next call.
  log.splice(0, log.length - KEPT);
  return log;
}
answer(messages.askWins, (player, [turnId]) => {
  if (FUNCTIONS[turnId]) player.send(messages.wins, [logOf(player, turnId)]);
});

/** One big prize of the first wheel is left, and he wishes for it; so is one pet. */
veteran((player) => {
  for (const turnId of [ROUNDS, PETS]) {
    const units = unitsOf(player, turnId);
    const big = units.filter(({ isDrop }) => isDrop > 0);
    // The first big prize in the table is the one held back; the rest are marked as won.
    const [last, ...won] = big;
    if (!last) continue;
    Object.assign(turnOf(player, turnId), {
      wish: turnId === ROUNDS ? last.unitId : 0,
      won: Object.fromEntries(won.map(({ unitId }) => [unitId, 1])),
    });
    const { oneItem } = DrawTurnCfg.instance.getCost(turnId, 1);
    // Adds a full 30 to whatever is there, so 12 become 42.
    if (countOf(player, oneItem) < 30) give(player, [[oneItem, 30]], 0);
  }
});
