/*
 * Plays the beast requests through the real handlers, on small tables made for the purpose. Before
 * each test a new role buys one level of the formation, and that change of strength opens slot 1.
 * The tests then check the reply codes step by step, so the order of calls within each list
 * matters: earlier calls use up the items and levels that later ones meet.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/shenshou/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give } from "./bag";
import "./beasts";

const [ESSENCE, TOKEN, PEARL] = [17830001, 17840001, 17850001];
const [PLAIN, STARRED, FINE] = [80130011, 80131011, 80140011];
const [REFUSED, SHORT, NOT_READY, GONE] = [10001, 12003, 12601, 17004];
let player: Player;

/**
 * Sends one request and returns the body of the reply with the given id, or undefined if none
 * came.
 */
const answered = <T extends Body>(message: MessageId<T>, body: T, reply: MessageId): Body | undefined =>
  ask(player, message, body).get(reply);
const codeOf = (body: Body | undefined): unknown => (body as readonly unknown[])[0];
const wear = (id: number): unknown => codeOf(answered(messages.wear, [1, id], messages.worn));
const strengthen = (): unknown => codeOf(answered(messages.strengthen, [1], messages.strengthened));
const deploy = (beast: number): unknown => codeOf(answered(messages.deploy, [1, beast], messages.deployed));
const awaken = (beast: number): unknown => codeOf(answered(messages.awaken, [1, beast], messages.awakened));
const buy = (slot: number): unknown => codeOf(answered(messages.buySlot, [slot], messages.slotAdded));
const raise = (type: number): unknown => codeOf(answered(messages.raiseRefine, [type], messages.refineRaised));

beforeEach(async () => {
  // Beast 1 needs a piece of quality 3 and beast 2 one of quality 4. The strength row for level 1
  // has no cost and marks the top level.
  await useTables(
    {
      action_open: [{ id: 91000 }, { id: 91030 }, { id: 901513 }],
      item_material: [ESSENCE, TOKEN, PEARL].map((id) => ({ id, stack: 99 })),
      item_beast: [PLAIN, STARRED, FINE].map((id) => ({ id, quality: id === FINE ? 4 : 3, inlayNumber: 1 })),
      beast_group: [1, 2].map((beastId) => ({
        beastId,
        needQuality: [[beastId + 2, 1] as const],
        riseStage: beastId,
        riseCost: [[PEARL, 5] as const],
      })),
      beast_position: [{ id: 1 }, { id: 2, itemCost: [[TOKEN, 3]] }, { id: 3, eraLimit: 3 }],
      beast_refine: [{ type: 1, items: [[ESSENCE, 2]], blessing: 1, attrs: [[1, 5]] }],
      beast_strength: [
        { part: 1, level: 0, cost: [[ESSENCE, 4]] },
        { part: 1, level: 1 },
      ],
    },
    attributes,
  );
  player = newRole();
  // Any change of strength opens the slots that cost nothing.
  raise(0);
  // Exactly the price of one formation level, so each test starts without ESSENCE.
  give(player, [[ESSENCE, 2]], 0);
  raise(1);
});

it("a slot wears, is strengthened, and gets the beasts that its gear allows", () => {
  // Nothing lies in the bag or is worn yet, and slot 3 has no price, so it can't be bought.
  expect([wear(PLAIN), strengthen(), deploy(1), buy(3)]).toEqual([GONE, REFUSED, NOT_READY, REFUSED]);
  give(
    player,
    [PLAIN, STARRED, FINE].map((id) => [id, 1] as const),
    0,
  );
  // PLAIN has quality 3: enough for beast 1, too little for beast 2. Beast 9 has no row and gets
  // the same code.
  expect([wear(PLAIN), deploy(1), deploy(2), deploy(9)]).toEqual([0, 0, NOT_READY, NOT_READY]);
  expect(strengthen()).toBe(SHORT);
  give(
    player,
    [
      [ESSENCE, 9],
      [PEARL, 5],
      [TOKEN, 3],
    ],
    0,
  );
  // The first strengthening takes 4 of 9 ESSENCE. The second would be affordable with the 5 left,
  // but there is no row for level 2. Beast 2 is refused until beast 1 is awakened, and then fails
  // for want of quality 4.
  expect([strengthen(), strengthen(), awaken(2), awaken(1), awaken(2)]).toEqual([0, REFUSED, REFUSED, 0, NOT_READY]);
  // The second purchase is refused because the slot is owned, before any payment is tried.
  expect([buy(2), buy(2)]).toEqual([0, REFUSED]);
  expect(codeOf(answered(messages.wearAll, [1], messages.allWorn))).toBe(0);
  // The best piece is worn at the level of its part; the old one lies in the bag again.
  expect([countOf(player, PLAIN), countOf(player, FINE)]).toEqual([1, 0]);
  const [[first, second]] = answered(messages.askSlots, null, messages.slots) as readonly [
    readonly messages.BeastSlot[],
  ];
  // A slot record holds its id, parts, beast, power and awakened beast, in this order; a part
  // holds its number, item and level.
  expect([first?.[1][0], first?.[2], first?.[4], second?.[0]]).toEqual([[1, FINE, 1], 1, 1, 2]);
});

it("the formation rises to its highest level", () => {
  // The setup has already raised type 1 to its limit of 1, and type 2 has no row.
  expect([raise(1), raise(2)]).toEqual([REFUSED, REFUSED]);
  expect(answered(messages.askRefine, null, messages.refine)).toEqual([[[1, 1]]]);
});
