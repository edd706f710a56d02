/*
 * Plays the card game the way a client would: a `Visitor` asks the messages, and the tests read
 * the last replies and count what is in the bag. Tables, clock and visitor are set up anew before
 * each test, so a board starts on layer 1 with nothing chosen. `luck.roll` is pinned where the
 * outcome matters, because one roll decides whether a card hides the big reward.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { festivalItems } from "../../content/festivals";
import shared from "../../content/rows/activity_cizhou";
import bagRows from "../../content/rows/bag";
import drawRows from "../../content/rows/cizhouDraw";
import flipRows from "../../content/rows/cizhouFlip";
import itemRows from "../../content/rows/festivals";
import * as messages from "../../src/modules/cizhouFlip/messages";
import { askActivities } from "../../src/modules/funcOpen/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import "./cizhouDraw";
import "./cizhouFlip";
import { countOf, give } from "./bag";
import { luck } from "./lottery";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [REFUSED, TOO_FEW, COPPER] = [10001, 12003, 90330001];
const { card } = festivalItems;
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2027, 5, 2, 12) });
  const rows = [shared, drawRows, flipRows, itemRows, bagRows];
  await useTables(...rows, { scene: [{ id: 1001 }] });
  visitor = new Visitor(45);
  visitor.ask(askActivities, null as never);
}, 60_000);
afterEach(() => void vi.useRealTimers());

const flip = (cell: number, buysRest = false) => {
  visitor.ask(messages.flip, [cell, buysRest]);
  return visitor.last(messages.flipped);
};

it("turns each card once and only for its price, and goes on with the next layer when the chosen one turns up", () => {
  // The eighth field of the board message is the number of cards on the layer.
  const [, , , , , , , cells] = visitor.last(messages.board);
  give(visitor.player, [[card, 3]], 1);
  // The cards in the bag don't help yet: without a chosen big reward `flip` refuses.
  expect([cells, flip(0)[0]]).toEqual([9, REFUSED]);
  const big = flipRows.operation_game_card[0]?.bigAward[0]?.[0] ?? 0;
  visitor.ask(messages.chooseBig, [COPPER]);
  expect(visitor.last(messages.bigChosen)).toEqual([REFUSED]);
  visitor.ask(messages.chooseBig, [big]);
  expect(visitor.last(messages.bigChosen)).toEqual([0]);

  const roll = vi.spyOn(luck, "roll").mockReturnValue(0.5);
  // With 9 cards closed a roll of 0.5 gives 4.5, which isn't below 1, so card 4 is an ordinary
  // one. Turning it again is refused, and so is 9, since cells run from 0 to 8. One of the three
  // cards was spent.
  expect([flip(4).slice(0, 1), flip(4)[0], flip(9)[0], countOf(visitor.player, card)]).toEqual([
    [0],
    REFUSED,
    REFUSED,
    2,
  ]);
  roll.mockReturnValue(0);
  // A roll of 0 hits at once and turns the eight cards still closed. Cell 0 comes first among them
  // and holds the big reward.
  const [code, found, isBig] = flip(0);
  expect([code, found.length, isBig, found[0]?.[1][0], countOf(visitor.player, big) > 0]).toEqual([0, 8, 1, big, true]);
  const [, layer, , , chosen, open, taken, more] = visitor.last(messages.board);
  expect([layer, chosen, open, taken, more]).toEqual([2, null, [], [big], 16]);
});

it("takes the missing cards' price where that is wished", () => {
  const big = flipRows.operation_game_card[0]?.bigAward[0]?.[0] ?? 0;
  visitor.ask(messages.chooseBig, [big]);
  vi.spyOn(luck, "roll").mockReturnValue(0.5);
  expect(flip(1)[0]).toBe(TOO_FEW);
  give(visitor.player, [[90240001, 1000]], 1);
  const before = countOf(visitor.player, 90240001);
  // One card is missing, and its price of 10 is taken from the currency.
  expect(flip(1, true)[0]).toBe(0);
  expect(countOf(visitor.player, 90240001)).toBe(before - 10 + 0);
});
