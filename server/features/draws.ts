/*
 * Answers draw requests: the units are picked first, then room is checked, the price is spent and
 * the rewards are handed out. A pool with a funcId belongs to a page, and its draws are also
 * counted, bring extras and are passed to listeners; a pool without one only pays its rewards. The
 * counter decides when a special unit is due, so it rises after the picking. The coins that draws
 * bring are reported by a message of their own instead of the general one for items.
 */
import type { RowOf } from "../../content/table";
import { getItemQualityById } from "../../src/modules/common/items";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { DrawPoolCfg, DrawUnitCfg } from "../../src/modules/config/drawTables";
import * as messages from "../../src/modules/draw/messages";
import { favoured, priceOf } from "../../src/modules/draw/price";
import { COPPER } from "../../src/modules/player/currencies";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { countOf, give, hasRoom, spend } from "./bag";
import { deed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { DRAWN } from "./gains";
import { pick } from "./lottery";
import { amountOf, announcedByTotal, ownTotals } from "./purse";

type Unit = RowOf<"draw_unit">;
type Amounts = readonly messages.Reward[];

/** Gains of the first source are shown at once. */
const [AT_ONCE, SILENT] = [1002, 0];
const COUNTS = [1, 10, 100];
const [PARTNERS, SPIRITS] = [391, 460];
const DRAW_COIN = 95430001;
const SPIRIT_JADE = 16740001;
/** What each draw brings beside its card, by the function of the page. */
const BESIDES: Readonly<Record<number, Amounts>> = {
  [PARTNERS]: [
    [COPPER, 10_000],
    [DRAW_COIN, 1],
  ],
  [SPIRITS]: [
    [SPIRIT_JADE, 1],
    [DRAW_COIN, 1],
  ],
};
/** Units of this quality and better can be chosen to come more often. */
const CHOICE_QUALITY = 5;

const kept = rolePart("draws", (): Record<number, { draws: number; chosen: number }> => ({}));
/**
 * Creates the record on first access, so even reading a pool that was never drawn from leaves a
 * zeroed entry with the player.
 */
const stateOf = (player: Player, poolId: number) => (kept(player)[poolId] ??= { draws: 0, chosen: 0 });

const made = deed("draw");
/** Hears of all cards that a page has brought, by its function. */
export const onCards: ((player: Player, funcId: number, units: readonly Unit[]) => void)[] = [];

/**
 * A unit counts as being as good as the first item it pays; later rewards have no say.
 */
export const qualityOfUnit = ({ rewards }: Unit): number => getItemQualityById(rewards[0]?.[0] ?? 0);
export const drawsOf = (player: Player, funcId: number): number =>
  DrawPoolCfg.instance.getPoolsOf(funcId).reduce((sum, { id }) => sum + stateOf(player, id).draws, 0);

function tell(player: Player, poolId = 0): void {
  const all = DataCfg.rows("draw_pool")
    .filter(({ funcId }) => funcId > 0)
    .map(({ id }) => [id, stateOf(player, id).draws, stateOf(player, id).chosen] as const);
  // Pool 0, or a pool without a page, is not found in the list and is told as zeros, while the
  // full list and the sum of all draws still go out.
  const [pool = 0, draws = 0, chosen = 0] = all.find(([id]) => id === poolId) ?? [];
  player.send(messages.poolState, [0, pool, draws, chosen, all, all.reduce((sum, [, count]) => sum + count, 0)]);
}

keepsTold(tell);
answer(messages.askPool, (player, [poolId]) => tell(player, poolId));

answer(messages.draw, (player, [poolId, count]) => {
  const [code, rewards] = drawFrom(player, poolId, count);
  // The new state goes out before the cards, so the counter is already up to date when the answer
  // arrives.
  if (code === 0 && DrawPoolCfg.instance.getConfig(poolId)?.funcId) tell(player, poolId);
  player.send(messages.drawn, [code, poolId, count, rewards]);
});

answer(messages.chooseUnit, (player, [unitId]) => {
  const unit = DrawUnitCfg.instance.getConfig(unitId);
  const isChoice = unit !== null && qualityOfUnit(unit) >= CHOICE_QUALITY;
  // The choice is stored under the unit's own pool, one for each pool, so a later choice replaces
  // the earlier one.
  if (isChoice) stateOf(player, unit.pool).chosen = unitId;
  player.send(messages.unitChosen, [isChoice ? 0 : REFUSED]);
  if (isChoice) tell(player, unit.pool);
});

/** What the pool gives for the player's next draws. */
function unitsFor(player: Player, poolId: number, count: number): Unit[] {
  const { draws, chosen } = stateOf(player, poolId);
  const units = favoured(DrawUnitCfg.instance.getPool(poolId), chosen);
  const special = DataCfg.rows("draw_unit_special").filter((row) => row.poolId === poolId);
  return Array.from({ length: count }, (_, i) => {
    // Special units hang on the exact number of a draw. After 8 draws, a batch of 10 covers
    // numbers 9 to 18, so a row with times 10 takes the place of the pick at i = 1.
    const due = special.find(({ times }) => times === draws + i + 1);
    return (due && DrawUnitCfg.instance.getConfig(due.unitId)) ?? pick(units);
  }).filter((unit) => unit !== null);
}

function drawFrom(player: Player, poolId: number, count: number): [code: number, rewards: Amounts] {
  const pool = DrawPoolCfg.instance.getConfig(poolId);
  // A pool without a function has nothing to open, so it passes here.
  const isOpen = !pool?.funcId || isFunctionOpen(player, pool.funcId);
  if (!pool || !isOpen || !COUNTS.includes(count)) return [REFUSED, []];
  const units = unitsFor(player, poolId, count);
  const rewards = units.flatMap((unit) => unit.rewards);
  // A pool that yields nothing is refused here, before the player has paid.
  if (rewards.length === 0) return [REFUSED, []];
  if (!hasRoom(player, rewards)) return [NO_ROOM, []];
  // Spending is the last check because it takes the price as it succeeds; a refusal after it would
  // leave the player without price or cards.
  if (!spend(player, [priceOf(pool, count, (itemId) => countOf(player, itemId))])) return [TOO_POOR, []];
  give(player, rewards, pool.funcId ? DRAWN : AT_ONCE);
  if (!pool.funcId) return [0, rewards];
  // Extras grow with the batch: ten draws on the partners page bring 100,000 copper and 10 coins.
  const besides = (BESIDES[pool.funcId] ?? []).map(([itemId, each]) => [itemId, each * count] as const);
  give(player, besides, SILENT);
  // Raised before the listeners run, so that drawsOf already includes this batch when one of them
  // asks.
  stateOf(player, poolId).draws += count;
  made(player, count);
  for (const hear of onCards) hear(player, pool.funcId, units);
  return [0, rewards];
}

announcedByTotal.add(DRAW_COIN);
const tellCoins = (player: Player): void => player.send(messages.drawCoins, [amountOf(player, DRAW_COIN), SILENT]);
keepsTold(tellCoins);
ownTotals.push((player, itemId) => {
  if (itemId === DRAW_COIN) tellCoins(player);
  return itemId === DRAW_COIN;
});

/** He has drawn often enough to draw a hundred cards at once, and can pay for them. */
veteran((player) => {
  give(player, [[DRAW_COIN, 133]], SILENT);
  for (const { id, funcId, price } of DataCfg.rows("draw_pool")) {
    if (funcId === 0) continue;
    if (id === PARTNERS) stateOf(player, id).draws = 103;
    // The ticket is the first item of the price. Without a price it is 0, and the pool is passed
    // over.
    const [[ticket = 0] = []] = price;
    if (ticket > 0 && countOf(player, ticket) < 30) give(player, [[ticket, id === PARTNERS ? 112 : 30]], SILENT);
  }
});
