/*
 * Drives the marriage handlers by dispatched requests and checks the codes and data that come
 * back. Three players get sessions that write what they are sent into heard, from where the tests
 * read it by message id. World, tables and timers are set up anew before each test, so a wedding
 * in one test leaves no trace in the next.
 */
import { beforeEach, expect, it, vi } from "vitest";
import childRows from "../../content/rows/children";
import marriageRows from "../../content/rows/marriage";
import ringRows from "../../content/rows/rings";
import { DEW, PROPOSAL_TOKEN } from "../../src/modules/marriage/items";
import * as messages from "../../src/modules/marriage/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId, Replied } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { dispatch, entered } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { showRecord } from "../scene/showRecord";
import { countOf, give } from "./bag";
import { deed } from "./deeds";
import "./marriage";
import { growth } from "./player";

const SERVER = 3;
const STONE = 11340001;
/**
 * A later body with the same id replaces the earlier one, so a test sees just the latest message
 * of a kind.
 */
const heard = new Map<Player, Map<number, Body>>();

/** Somebody who listens. */
function somebody(account: string, level = 70): Player {
  const player = World.instance.take(World.instance.store.create({ account, serverId: SERVER, name: account, sex: 1 }));
  const told = new Map<number, Body>();
  heard.set(player, told);
  player.session = { player, send: (id: number, body: Body) => void told.set(id, body) } as unknown as Session;
  growth(player).level = level;
  return player;
}

/**
 * The reply is read right after dispatch, so it must have been sent by then. If a handler stays
 * silent, the body of an earlier reply with this id comes back instead.
 */
function ask<T extends Body, R extends Body>(player: Player, id: MessageId<T>, body: T, reply: MessageId<R>): R {
  dispatch(player.session as Session, id, body);
  return heard.get(player)?.get(reply) as R;
}

const dataOf = (player: Player): Replied<typeof messages.marriageData> =>
  ask(player, messages.askMarriage, null, messages.marriageData);
const partnerOf = (player: Player): number | undefined => dataOf(player)[1]?.[0];

let [one, other, third]: Player[] = [];

// The world must be open before somebody is called, as that takes players from World.instance.
// Vitest runs the returned function after each test, which brings the real timers back.
beforeEach(async () => {
  vi.useFakeTimers();
  await useTables(
    { blend: [10001, 10002].map((id) => ({ id, numbers: [99] })), item_material: [{ id: STONE, stack: 999 }] },
    marriageRows,
    childRows,
    ringRows,
  );
  World.open(null);
  [one, other, third] = ["甲", "乙", "丙"].map((name) => somebody(name));
  return () => vi.useRealTimers();
});

it("makes a couple of two who agree, tells both before all others, and drops their other proposals", () => {
  if (!one || !other || !third) return;
  for (const suitor of [one, third]) ask(suitor, messages.propose, [other.id, false], messages.proposed);
  expect(ask(third, messages.propose, [other.id, false], messages.proposed)).toEqual([17103]);
  expect(dataOf(other)[8].map(([id]) => id)).toEqual([one.id, third.id]);
  expect(ask(other, messages.answerProposal, [1, one.id], messages.proposalAnswered)).toEqual([0]);
  expect([partnerOf(one), partnerOf(other), dataOf(other)[8]]).toEqual([other.id, one.id, []]);
  expect(heard.get(third)?.get(messages.newCouple)).toBeDefined();
  expect(showRecord(one)).toContain(other.role.name);
  // The third player has no token and still hears 17102, not 12020: whether the other is free is
  // checked before the token is spent.
  expect(ask(third, messages.propose, [other.id, true], messages.proposed)).toEqual([17102]);
  // The wedding struck the third player off the list of suitors, so agreeing to him now is
  // outdated.
  expect(ask(other, messages.answerProposal, [1, third.id], messages.proposalAnswered)).toEqual([17104]);
});

it("gives a token's bearer whom he wants, and lets both go when one leaves, present or not", () => {
  if (!one || !other) return;
  expect(ask(one, messages.propose, [other.id, true], messages.proposed)).toEqual([12020]);
  give(one, [[PROPOSAL_TOKEN, 1]], 0);
  // Without a session the partner hears nothing, but the couple is made and parted in the kept
  // data all the same.
  other.session = null;
  expect(ask(one, messages.propose, [other.id, true], messages.proposed)).toEqual([0]);
  expect([partnerOf(one), countOf(one, PROPOSAL_TOKEN)]).toEqual([other.id, 0]);
  // An id that isn't the partner's ends nothing; the next request can still part the couple.
  expect(ask(one, messages.divorce, [other.id + 1], messages.divorced)).toEqual([17106]);
  expect(ask(one, messages.divorce, [other.id], messages.divorced)).toEqual([0]);
  expect(partnerOf(one)).toBeUndefined();
});

it("lets sample people think for a moment, over an end of the server too, and each has one partner only", () => {
  const [sample] = people(SERVER);
  if (!one || !other || !sample) return;
  for (const suitor of [one, other]) ask(suitor, messages.propose, [sample.id, false], messages.proposed);
  // This stands for the end of the server: the waiting answers are lost, while the proposals stay
  // noted with the suitors. Entering starts the wait anew, so the first to enter marries after
  // 5000 ms, and the second finds the sample taken when his own wait is over.
  vi.clearAllTimers();
  entered(one);
  vi.advanceTimersByTime(5000);
  entered(other);
  vi.advanceTimersByTime(5000);
  expect([partnerOf(one), partnerOf(other)]).toEqual([sample.id, undefined]);
});

it("counts what a couple does from its wedding on, and rewards it once", () => {
  const [sample] = people(SERVER);
  if (!one || !sample) return;
  const [killed, gateWon] = [deed("kill"), deed("gate")];
  // These 5000 become the baseline at the wedding. The 2500 that follow count alone and are cut to
  // the need of 2000, and the sample partner shows the same 2000.
  killed(one, 5000);
  gateWon(one, 3);
  const [daily, lifetime] = [2, 101];
  // The refusal is for want of a partner, which is looked for before the task itself.
  expect(ask(one, messages.claimDailyTask, [daily], messages.dailyTaskClaimed)).toEqual([17106, daily]);
  give(one, [[PROPOSAL_TOKEN, 1]], 0);
  ask(one, messages.propose, [sample.id, true], messages.proposed);
  expect(dataOf(one)[13][0]).toEqual([lifetime, 0, 0, 0]);
  killed(one, 2500);
  expect(dataOf(one)[13][0]).toEqual([lifetime, 1, 2000, 2000]);
  const claims = [1, 2].map(() => ask(one as Player, messages.claimDailyTask, [daily], messages.dailyTaskClaimed)[0]);
  const rewards = [1, 2].map(
    () => ask(one as Player, messages.claimLifetimeTask, [lifetime], messages.lifetimeTaskClaimed)[0],
  );
  expect([claims, rewards]).toEqual([
    [0, 10001],
    [0, 10001],
  ]);
});

it("tells both of a couple when the second has done his share", () => {
  if (!one || !other) return;
  const killed = deed("kill");
  give(one, [[PROPOSAL_TOKEN, 1]], 0);
  ask(one, messages.propose, [other.id, true], messages.proposed);
  const lifeOf = (player: Player) => {
    const told = heard.get(player)?.get(messages.marriageData) as Replied<typeof messages.marriageData> | undefined;
    return told?.[13][0];
  };
  // The first player is told his 2000. The single kill of the second then sets what was last told
  // to him, without which his next deed could not be seen as a change of state and the partner
  // would not be told.
  killed(one, 2000);
  killed(other, 1);
  expect(lifeOf(one)).toEqual([101, 0, 2000, 0]);
  // 1 + 1999 reaches the need of 2000, the state turns to claimable, and both get the data without
  // asking.
  killed(other, 1999);
  expect([lifeOf(one), lifeOf(other)]).toEqual([
    [101, 1, 2000, 2000],
    [101, 1, 2000, 2000],
  ]);
});

it("brings children home, each to one place in battle, and makes the player stronger by each", () => {
  if (!one) return;
  const [child, again] = [44001, 44002];
  const power = (): number => Number(showRecord(one as Player)[13]);
  const raise = (id: number) => ask(one as Player, messages.raiseChild, [id], messages.childRaised);
  const send = (slot: number, id: number) =>
    ask(one as Player, messages.sendChildToWar, [slot, id], messages.childSentToWar)[0];
  // Without the item the child's star stays 0, and the reply still carries child and star.
  expect(raise(child)).toEqual([12020, child, 0]);
  give(
    one,
    [
      [17930101, 2],
      [17930102, 1],
    ],
    0,
  );
  const alone = power();
  expect([raise(child), raise(child), raise(again)]).toEqual([
    [0, child, 1],
    [0, child, 2],
    [0, again, 1],
  ]);
  const atHome = power();
  // The answers in turn: no such slot, a child that isn't raised, success, a child that already
  // has a place, and success in the second slot.
  expect([send(3, child), send(1, 44003), send(1, child), send(2, child), send(2, again)]).toEqual([
    17107, 10001, 0, 17108, 0,
  ]);
  expect([atHome > alone, power() > atHome]).toEqual([true, true]);
  // The message has four slots, and an empty one shows 0 as its child.
  expect(dataOf(one)[2].map(([, , id]) => id)).toEqual([child, again, 0, 0]);
});

it("blesses the ring as far as the dew reaches, and refines a look only as far as its level allows", () => {
  if (!one) return;
  const bless = (way: number) => ask(one as Player, messages.blessRing, [way], messages.ringBlessed)[0];
  give(one, [[DEW, 12]], 0);
  expect([bless(0), bless(1)]).toEqual([0, 0]);
  expect(dataOf(one)[4]?.slice(1, 3)).toEqual([0, 1]);
  // Twelve dew last for three blessings; the fourth is refused.
  expect([bless(1), bless(1)]).toEqual([0, 12020]);
  // The progress is written straight into the role's parts, so the test needn't play it.
  one.role.parts.gates = { passed: 50, waves: 1 };
  const look = 44201;
  const refine = () => ask(one as Player, messages.refineRing, [1, look], messages.ringRefined)[0];
  give(
    one,
    [
      [18130001, 2],
      [STONE, 100],
    ],
    0,
  );
  // Refining fails before the look is raised and again after one success at level 1. The stones
  // fall from 100 to 80, so the one success took 20 and the two refusals took none.
  expect([refine(), ask(one, messages.raiseRingSkin, [look], messages.ringSkinRaised)[0], refine(), refine()]).toEqual([
    10001, 0, 0, 10001,
  ]);
  expect([dataOf(one)[5]?.[1], countOf(one, STONE)]).toEqual([[[look, 1, expect.any(Number), [[1, 1, 20]]]], 80]);
});
