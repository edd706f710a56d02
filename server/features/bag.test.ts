/*
 * Checks how the bags take in, pay out, open and dress, using small tables and a fresh role for
 * each test. Some tests call the bag's functions directly, others send requests through `ask`, and
 * both read the outcome from the bags and from `told`, which collects what the player would have
 * been sent. The tables leave three cells in bag 0 and two in bag 1, so a handful of items is
 * enough to fill either.
 */
import { beforeEach, expect, it, vi } from "vitest";
import {
  bagChanges,
  giftOpened,
  itemsWorn,
  itemUsed,
  openGift,
  useItem,
  wearItems,
} from "../../src/modules/bag/messages";
import { COPPER } from "../../src/modules/player/currencies";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch, entered } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { countOf, give, hasRoom, itemsIn, spend } from "./bag";
import { worn } from "./equipment";
import { mailsOf } from "./mail";

const STONE = 10120001;
const PURSE = 20120001;
const CHOICE = 31850001;
const SWORD = 50111011;
const BETTER_SWORD = 50131011;
const HIGH_SWORD = 50411011;
const TASK = 4;
let player: Player;
let told: [id: number, body: unknown][];

beforeEach(async () => {
  await useTables({
    blend: [
      { id: 10001, numbers: [3] },
      { id: 10002, numbers: [2] },
    ],
    item_material: [
      { id: STONE, stack: 10 },
      { id: PURSE, stack: 10, packages: [PURSE] },
      { id: CHOICE, stack: 10, packages: [PURSE] },
    ],
    package: [
      {
        id: PURSE,
        rewards: [
          [COPPER, 50],
          [STONE, 4],
        ],
      },
    ],
    item_equip: [SWORD, BETTER_SWORD, HIGH_SWORD].map((id) => ({ id, stack: 1, level: id === HIGH_SWORD ? 60 : 1 })),
  });
  player = World.open(null).take(World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  // An empty bag with a known next uid replaces the starter items, so the first new record gets
  // uid 10, the next 11, and so on.
  player.role.parts.bag = { nextUid: 10, items: {}, waiting: {} };
  told = [];
  // Messages are recorded in the order of sending, so `told.at(-1)` is the last answer to a
  // request.
  vi.spyOn(player, "send").mockImplementation((id, body) => void told.push([id, body]));
});

const ask = <T extends Body>(id: MessageId<T>, body: T): boolean => dispatch({ player } as Session, id, body);
const inBag = (bagId: number): [id: number, count: number][] =>
  itemsIn(player, bagId).map(([id, count]) => [id, count]);
/**
 * Searches the bags for items and for equipment; 0 means that neither holds the item.
 */
const uidOf = (itemId: number): number =>
  [...itemsIn(player, 0), ...itemsIn(player, 1)].find(([id]) => id === itemId)?.[2] ?? 0;

it("fills stacks before cells, tells new totals, and lets in later what found no room", () => {
  give(player, [[STONE, 8]], TASK);
  // The 8 stones under uid 10 take 2 more, then 10 and 2 go into new cells under uids 11 and 12.
  // The message carries each record's new total, not what was added.
  give(player, [[STONE, 14]], TASK);
  expect(inBag(0)).toEqual([
    [STONE, 10],
    [STONE, 10],
    [STONE, 2],
  ]);
  expect(told.at(-1)).toEqual([
    bagChanges,
    [
      TASK,
      [
        [0, [STONE, 10, 10, null]],
        [0, [STONE, 10, 11, null]],
        [0, [STONE, 2, 12, null]],
      ],
    ],
  ]);
  // No cell is free, but the last stack of 2 can still take 8.
  expect([hasRoom(player, [[STONE, 8]]), hasRoom(player, [[STONE, 9]])]).toEqual([true, false]);
  give(player, [[PURSE, 2]], TASK);
  expect(countOf(player, PURSE)).toBe(0);
  // Paying takes from the smallest stack first. That empties uid 12, and the waiting purses move
  // into its cell at once.
  expect(spend(player, [[STONE, 2]])).toBe(true);
  expect(countOf(player, PURSE)).toBe(2);
});

it("says in one letter that things wait, and lets in as many as fit", () => {
  // Two of the five swords fit and three wait; the next one makes it four. Both gifts find no
  // room, yet only one letter is sent.
  give(player, [[SWORD, 5]], TASK);
  give(player, [[SWORD, 1]], TASK);
  const letters = mailsOf(player).length;
  expect([countOf(player, SWORD), letters]).toEqual([2, 1]);
  // One cell comes free, so one of the four waiting swords enters and three go on waiting.
  expect(spend(player, [[SWORD, 1]])).toBe(true);
  expect(countOf(player, SWORD)).toBe(2);
});

it("brings coins that lie among an older role's looks to the purse", () => {
  const COIN = 95430001;
  player.role.parts.bag = { nextUid: 10, items: { 8: [[COIN, 7, 5, null]] }, waiting: {} };
  entered(player);
  expect([countOf(player, COIN), itemsIn(player, 8)]).toEqual([7, []]);
});

it("takes all costs or none", () => {
  give(player, [[STONE, 5]], TASK);
  // Costs of the same item are added up first: 3 and 3 make 6, more than the 5 held. Unpayable
  // copper must leave the stones alone, and a negative cost is refused, since it would otherwise
  // hand out items.
  const cases: [costs: [number, number][], isPaid: boolean][] = [
    [
      [
        [STONE, 3],
        [STONE, 3],
      ],
      false,
    ],
    [
      [
        [STONE, 3],
        [COPPER, 1e9],
      ],
      false,
    ],
    [[[STONE, -3]], false],
    [
      [
        [STONE, 3],
        [COPPER, 10],
      ],
      true,
    ],
  ];
  for (const [costs, isPaid] of cases) expect(spend(player, costs)).toBe(isPaid);
  // Only the last case took anything, 5 - 3 = 2, which shows that the refused ones left the stones
  // untouched.
  expect(countOf(player, STONE)).toBe(2);
});

it("opens what the player owns, and nothing else", () => {
  give(player, [[PURSE, 3]], TASK);
  const copper = countOf(player, COPPER);
  const uid = uidOf(PURSE);
  // Too many, a negative count, a uid that nobody holds, and a uid that belongs to another item.
  for (const [id, held, count] of [
    [PURSE, uid, 4],
    [PURSE, uid, -1],
    [PURSE, uid + 1, 1],
    [STONE, uid, 1],
  ] as const) {
    ask(useItem, [id, held, count]);
    expect(told.at(-1)).toEqual([itemUsed, [10001, id, count]]);
  }
  ask(useItem, [PURSE, uid, 2]);
  expect(told.at(-1)).toEqual([itemUsed, [0, PURSE, 2]]);
  // Two purses give 2 × 50 copper and 2 × 4 stones, and one of three is left.
  expect([countOf(player, COPPER) - copper, countOf(player, STONE), countOf(player, PURSE)]).toEqual([100, 8, 1]);
});

it("changes a worn piece for one from the full bag, when the role is fit for it", () => {
  give(
    player,
    [
      [SWORD, 1],
      [HIGH_SWORD, 1],
    ],
    TASK,
  );
  const sword = uidOf(SWORD);
  ask(wearItems, [[sword]]);
  // Wearing the first sword freed a cell, and this piece fills it, so the bag is full when the
  // change comes.
  give(player, [[BETTER_SWORD, 1]], TASK);
  // The piece is held but asks for level 60, which a new role hasn't reached.
  ask(wearItems, [[uidOf(HIGH_SWORD)]]);
  expect(told.at(-1)).toEqual([itemsWorn, [10001]]);
  // The new piece leaves the bag before the old one returns, so the exchange needs no spare cell.
  ask(wearItems, [[uidOf(BETTER_SWORD)]]);
  expect(told.at(-1)).toEqual([itemsWorn, [0]]);
  expect(worn(player)[1]?.[0]).toBe(BETTER_SWORD);
  expect(inBag(1).sort()).toEqual([
    [SWORD, 1],
    [HIGH_SWORD, 1],
  ]);
  // The old sword comes back as the same record, uid included.
  expect(uidOf(SWORD)).toBe(sword);
});

it("gives for each gift one of the things in it, and only what the player has chosen", () => {
  give(player, [[CHOICE, 3]], TASK);
  const uid = uidOf(CHOICE);
  const take = (...choices: [number, number][]): unknown => {
    ask(openGift, [uid, choices]);
    return told.findLast(([id]) => id === giftOpened)?.[1];
  };
  expect(take([SWORD, 1])).toEqual([10001]);
  expect(take([STONE, 4])).toEqual([10001]);
  // The times add up to 1, which alone would pass as one gift for five portions of stones. The
  // negative choice yields no gain, so gains and choices differ in number and all is refused.
  expect(take([STONE, 5], [COPPER, -4])).toEqual([10001]);
  // A gift that asks for a choice can't be opened by plain use, which finds no content for it.
  ask(useItem, [CHOICE, uid, 1]);
  expect([countOf(player, CHOICE), countOf(player, STONE)]).toEqual([3, 0]);
  // Two choices cost two gifts: one gives 4 stones, the other copper.
  expect(take([STONE, 1], [COPPER, 1])).toEqual([0]);
  expect([countOf(player, CHOICE), countOf(player, STONE)]).toEqual([1, 4]);
});
