/*
 * Drives the sects through their requests with the real content rows: opening and wearing, raising
 * and skills, advancement, and conversion. The helpers send a request and pick the code out of its
 * reply, or read the sects back as the client would get them. Tables and player are new before
 * each test, but within a test each expectation relies on what earlier lines spent, wore or left
 * in the bag.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import rows from "../../content/rows/sects";
import { ComposeCfg } from "../../src/modules/config/ComposeCfg";
import * as messages from "../../src/modules/sixsects/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give, itemsIn } from "./bag";
import { growth } from "./player";
import "./sects";

const [TOKEN, LETTER, IRON, SAND] = [16550001, 16550002, 16530001, 16540001];
const BAG = 11;
/** Gear of the first sect: a plain weapon and a better one, a seal; and seals of others. */
const [WEAPON, STARRED, GOOD, SEAL, FOREIGN_SEAL] = [62030111, 62031111, 62050111, 62030112, 62030122];
/**
 * `GONE` answers when no fitting piece can be taken from the bag, `SHORT` when the price can't be
 * paid.
 */
const [REFUSED, SHORT, GONE] = [10001, 12003, 17004];
let player: Player;

/**
 * The code is the first number of the reply in each message used here.
 */
const answered = <T extends Body>(message: MessageId<T>, body: T, reply: MessageId): number =>
  (ask(player, message, body).get(reply as never) as [number])[0];
const own = (...itemIds: readonly number[]): void =>
  give(
    player,
    itemIds.map((id) => [id, 1]),
    0,
  );
/**
 * A piece that isn't in the bag gives 0, and `wear` with 0 takes off what the position wears.
 */
const uidOf = (itemId: number): number => itemsIn(player, BAG).find(([id]) => id === itemId)?.[2] ?? 0;
const unlock = (type: number): number => answered(messages.unlock, [type], messages.unlocked);
const wear = (type: number, position: number, itemId: number): number =>
  answered(messages.wear, [type, position, uidOf(itemId)], messages.worn);
const sects = (): readonly messages.Sect[] =>
  (ask(player, messages.askSects, null).get(messages.sects) as [messages.Sect[]])[0];
/**
 * A sect that isn't open gives an empty list, an open one a 0 for each bare position.
 */
const wornBy = (type: number): number[] =>
  sects()
    .find(([id]) => id === type)?.[1]
    .map(([, , itemId]) => itemId) ?? [];

beforeEach(async () => {
  await useTables(rows, attributes, bag);
  player = newRole();
  growth(player).level = 70;
});

it("opens a sect for a token, and its positions wear what was made for them", () => {
  expect(unlock(1)).toBe(SHORT);
  own(TOKEN, TOKEN);
  // The second token isn't spent: an open sect and an unknown number 7 are refused before payment.
  expect([unlock(1), unlock(1), unlock(7)]).toEqual([0, REFUSED, REFUSED]);
  own(SEAL, FOREIGN_SEAL, GOOD);
  // The weapon came with the unlocking. The seal of sect 2 doesn't fit sect 1, and sect 2 isn't
  // open at all.
  expect([wear(1, 1, WEAPON), wear(1, 2, FOREIGN_SEAL), wear(2, 2, FOREIGN_SEAL)]).toEqual([0, GONE, REFUSED]);
  expect(answered(messages.wearAll, [1], messages.allWorn)).toBe(0);
  // The better weapon pushes the plain one back into the bag, hence one of it there.
  expect([wornBy(1).slice(0, 3), countOf(player, WEAPON)]).toEqual([[GOOD, SEAL, 0], 1]);
  // Item 0 has no uid, so this request takes the seal off.
  expect([wear(1, 2, 0), wornBy(1)[1], countOf(player, SEAL)]).toEqual([0, 0, 1]);
});

it("raises the cheapest position, and skills as far as there are pieces", () => {
  own(TOKEN, GOOD, SEAL);
  unlock(1);
  const raise = (): number => answered(messages.raise, [1], messages.raised);
  // The gift weapon still lies in the bag. With nothing worn there is no step to pay for.
  expect(raise()).toBe(REFUSED);
  answered(messages.wearAll, [1], messages.allWorn);
  expect(raise()).toBe(SHORT);
  give(player, [[IRON, 10]], 0);
  expect([raise(), raise(), raise()]).toEqual([0, 0, SHORT]);
  // Ten iron pay for two steps, one on each position that wears something; bare positions stay at
  // 1.
  expect(sects()[0]?.[1].map(([, level]) => level)).toEqual([2, 2, 1, 1, 1, 1]);
  const learn = (kind: number): number => answered(messages.raiseSkill, [1, kind], messages.skillRaised);
  // Two pieces allow two levels of the first skill and one of the second; a third skill doesn't
  // exist.
  expect([learn(1), learn(1), learn(1), learn(2), learn(2), learn(3)]).toEqual([0, 0, REFUSED, 0, REFUSED, REFUSED]);
  const claim = (): number => answered(messages.claimRewards, null, messages.rewardsClaimed);
  expect([claim(), claim()]).toEqual([0, REFUSED]);
  wear(1, 1, 0);
  // Without the weapon the record shows lower skills, though the levels learned, 2 and 1, stay
  // stored.
  expect(sects()[0]?.[3]).toEqual([1, 0]);
});

it("makes a better piece of pieces of the same kind only, and only once", () => {
  const id = ComposeCfg.instance.getSixData()[WEAPON]?.id ?? 0;
  const advance = (...itemIds: number[]): number => answered(messages.advance, [id, itemIds], messages.advanced);
  own(WEAPON, FOREIGN_SEAL, GOOD);
  // The good weapon doesn't fit the second slot, one piece doesn't fill two slots, and the same
  // weapon twice would need two of them.
  expect([advance(WEAPON, GOOD), advance(WEAPON), advance(WEAPON, WEAPON)]).toEqual([REFUSED, REFUSED, SHORT]);
  // A seal of another sect fits; what is short now is the sand.
  expect(advance(WEAPON, FOREIGN_SEAL)).toBe(SHORT);
  give(player, [[SAND, 100]], 0);
  expect([advance(WEAPON, FOREIGN_SEAL), advance(WEAPON, FOREIGN_SEAL)]).toEqual([0, SHORT]);
  expect([WEAPON, FOREIGN_SEAL, STARRED].map((itemId) => countOf(player, itemId))).toEqual([0, 0, 1]);
});

it("turns a sect into another one with all that it has; two open ones change places", () => {
  own(TOKEN, TOKEN, GOOD);
  unlock(1);
  answered(messages.wearAll, [1], messages.allWorn);
  const convert = (from: number, to: number): number => answered(messages.convert, [from, to], messages.converted);
  expect(convert(1, 3)).toBe(SHORT);
  give(player, [[LETTER, 2]], 0);
  expect([convert(1, 1), convert(2, 3), convert(1, 3)]).toEqual([REFUSED, REFUSED, 0]);
  // Sect 1 is closed by the move. Its weapon became that of sect 3: 62050111 turned into 62050131.
  expect([wornBy(1), wornBy(3)[0]]).toEqual([[], GOOD + 20]);
  unlock(1);
  // Sect 1 was opened anew and wears nothing, so after the exchange sect 3 stands there bare.
  expect([convert(3, 1), wornBy(1)[0], wornBy(3)[0]]).toEqual([0, GOOD, 0]);
});
