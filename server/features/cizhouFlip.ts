/*
 * Runs a weekly board of cards on which a player looks for one big reward per layer. The board's
 * state lies in `boards`: `choose` sets the big reward while no card is open, and `flip` draws,
 * charges and opens cards. `flip` leaves the layer alone; the handler of `messages.flip` moves on
 * to the next one after a hit, once the result has been sent. `tellBoard` then sends the state
 * anew, and the bigger numbers of cards on later layers make a hit rarer per turn.
 */
import { festivalItems } from "../../content/festivals";
import type { RowOf } from "../../content/table";
import * as messages from "../../src/modules/cizhouFlip/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import type { Player } from "../game/Player";
import { weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { countOf, give, hasRoom, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { LISTED } from "./gains";
import { luck, pick } from "./lottery";
import { editionOf, tellsWithActivities } from "./schedule";

const FLIP = 86001;
/** Cards of the first layers; all behind them have as many as the last of these. */
const CARDS = [9, 16, 25, 36, 49];
/** How likely a card brings three times or twice as much. */
const [TRIPLE, DOUBLE] = [0.01, 0.06];

/**
 * `big` is 0 until something is chosen. `open` keeps each turned cell with its item and multiple,
 * in the form in which the board message sends it.
 */
const boards = weekPart("cardBoard", () => ({
  layer: 1,
  /** The chosen one of the layer, and those of the layers before. */
  big: 0,
  taken: [] as number[],
  open: [] as messages.OpenCell[],
}));

/**
 * Null means that the player's edition has no such layer, which is how the end of the layers is
 * noticed.
 */
const rowOf = (player: Player, layer = boards(player).layer): RowOf<"operation_game_card"> | null =>
  DataCfg.getCfgByKeys("operation_game_card", editionOf(player), layer);

/**
 * Layers count from 1: layer 2 has 16 cards, and layer 7 falls back to the fifth entry, 49.
 */
const cardsOf = (layer: number): number => CARDS[Math.min(layer, CARDS.length) - 1] ?? 0;

/**
 * Looks the chosen id up in the current layer's row, so the result is null until a choice is made
 * there.
 */
const bigOf = (player: Player): readonly [number, number] | null =>
  rowOf(player)?.bigAward.find(([id]) => id === boards(player).big) ?? null;

function tellBoard(player: Player): void {
  const { layer, taken, open } = boards(player);
  player.send(messages.board, [editionOf(player), layer, 0, weeks().end, bigOf(player), open, taken, cardsOf(layer)]);
}
tellsWithActivities(FLIP, tellBoard);
answer(messages.askBoard, (player) => isFunctionOpen(player, FLIP) && tellBoard(player));

function choose(player: Player, itemId: number): number {
  const board = boards(player);
  const isOffered = rowOf(player)?.bigAward.some(([id]) => id === itemId) ?? false;
  // A choice may be changed as often as wished until the first card is open. After that it is
  // fixed for the layer.
  if (!isOffered || board.open.length > 0 || !isFunctionOpen(player, FLIP)) return REFUSED;
  board.big = itemId;
  tellBoard(player);
  return 0;
}
answer(messages.chooseBig, (player, [itemId]) => player.send(messages.bigChosen, [choose(player, itemId)]));

/** What lies under a card that hides no big reward. */
function under(cell: number, { rewards }: RowOf<"operation_game_card">): messages.OpenCell {
  // Draws one reward by weight. Should nothing be drawn, the cell holds item 0 with a count of 0.
  const found = pick(rewards.map(([id, count, weight]) => ({ id, count, weight })));
  const chance = luck.roll();
  // The bounds add up: a roll below 0.01 triples, one from 0.01 up to 0.06 doubles, and the rest
  // stay single. A roll of 0.03 turns a count of 5 into 10.
  const multiple = chance < TRIPLE ? 3 : chance < DOUBLE ? 2 : 1;
  return [cell, [found?.id ?? 0, (found?.count ?? 0) * multiple], multiple];
}

/** Whoever has too few cards may pay the rest. */
function costsOf(player: Player, row: RowOf<"operation_game_card">, buysRest: boolean) {
  const [card = 0, count = 0] = row.costItem[0] ?? [];
  const [currency = 0, price = 0] = row.costGold;
  // For a price of 3 cards at 10 each, a player holding 1 pays that card and 20 of the currency.
  // Without `buysRest` the full 3 cards are asked, and `spend` has to turn that down.
  const held = Math.min(count, countOf(player, card));
  if (held === count || !buysRest) return [[card, count]] as const;
  return [[card, held] as const, [currency, (count - held) * price] as const];
}

function flip(player: Player, cell: number, buysRest: boolean): readonly [number, messages.OpenCell[], number] {
  const board = boards(player);
  const row = rowOf(player);
  const big = bigOf(player);
  const all = cardsOf(board.layer);
  const isOpen = board.open.some(([known]) => known === cell);
  if (!row || !big || isOpen || cell < 0 || cell >= all || !isFunctionOpen(player, FLIP)) return [REFUSED, [], 0];
  const closed = Array.from({ length: all }, (_, i) => i).filter((i) => !board.open.some(([known]) => known === i));
  // The chance is one in the number of closed cards: with 9 closed a roll below 1/9 hits. With a
  // single card left, every roll below 1 does, so the big reward turns up at the latest there.
  const isHit = luck.roll() * closed.length < 1;
  // A hit opens the whole rest of the layer for the price of one turn, with the big reward under
  // the cell that was asked for.
  const cells = isHit
    ? closed.map((i): messages.OpenCell => (i === cell ? [i, big, 1] : under(i, row)))
    : [under(cell, row)];
  const items = cells.map(([, item]) => item);
  // Luck isn't lost to a full bag: what finds no room comes later.
  if (!isHit && !hasRoom(player, items)) return [NO_ROOM, [], 0];
  // The last of the refusals, and the first step that changes anything. Up to here the drawn cells
  // are merely local and are dropped when the player can't pay.
  if (!spend(player, costsOf(player, row, buysRest))) return [TOO_FEW, [], 0];
  board.open.push(...cells);
  give(player, items, LISTED);
  return [0, cells, isHit ? 1 : 0];
}

answer(messages.flip, (player, [cell, buysRest]) => {
  const answered = flip(player, cell, buysRest);
  player.send(messages.flipped, answered);
  // The third value is 1 just on a hit. After an ordinary card the reply above is enough, and the
  // board isn't sent again.
  if (!answered[2]) return;
  const board = boards(player);
  // Has to come before the next layer sets `big` back to 0. On the last layer the full `open` list
  // makes `flip` refuse every further cell.
  board.taken.push(board.big);
  // Behind the last layer there is no other: its cards stay open.
  if (rowOf(player, board.layer + 1)) Object.assign(board, { layer: board.layer + 1, big: 0, open: [] });
  tellBoard(player);
});

veteran((player) => {
  give(player, [[festivalItems.card, 30]], 0);
  const board = boards(player);
  const isBachelor = player.role.account === BACHELOR;
  const layers = DataCfg.rows("operation_game_card").filter(({ templateId }) => templateId === editionOf(player));
  // The number of rows serves as the last layer's number, which needs layers numbered from 1
  // without gaps.
  board.layer = isBachelor ? layers.length : 2;
  const row = rowOf(player);
  if (!row) return;
  board.big = row.bigAward[0]?.[0] ?? 0;
  const count = isBachelor ? cardsOf(board.layer) : 6;
  // Steps of 5 around 16 cards give the cells 0, 5, 10, 15, 4 and 9, none of them twice.
  board.open = Array.from({ length: count }, (_, i) => under(isBachelor ? i : (i * 5) % 16, row));
  const [first] = board.open;
  if (first) board.open[0] = [first[0], [first[1][0], first[1][1] * 2], 2];
});
