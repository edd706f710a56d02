/*
 * Checks the way from one rebirth level to the next: claiming tasks, taking the pill, advancing,
 * and the messages sent on the way. The player's send is replaced by a recorder that keeps the
 * last body of each message id, and requests go straight to dispatch. Each ask clears the record
 * first, so what is read afterwards belongs to the last request.
 */
import { beforeEach, expect, it, vi } from "vitest";
import bornRows from "../../content/rows/born";
import * as messages from "../../src/modules/born/messages";
import { fightValue } from "../../src/modules/player/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { countOf, give } from "./bag";
import "./born";
import { deed } from "./deeds";
import { growth } from "./player";

const PILL = 13240001;
const INGOTS = 90240001;
const { DONE, CLAIMED } = messages;
let player: Player;
let told: Map<number, Body>;

beforeEach(async () => {
  const blend = [10001, 10002].map((id) => ({ id, numbers: [99] }));
  await useTables({ blend }, bornRows);
  player = World.open(null).take(World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  growth(player).level = 21;
  told = new Map();
  vi.spyOn(player, "send").mockImplementation((id, body) => {
    // A Map keeps the first place of a key that is set again. Deleting it first moves it to the
    // end, so the keys stand in the order of the last sending.
    told.delete(id);
    told.set(id, body);
  });
});

/** Answers the last message about it. */
function ask<T extends Body>(id: MessageId<T>, body: T, reply: MessageId): Body | undefined {
  told.clear();
  dispatch({ player } as Session, id, body as Body);
  return told.get(reply);
}

/**
 * The states of the tasks as last told, or an empty list if no change was told since the last ask.
 */
const states = (): unknown[] =>
  (told.get(messages.eraChanged) as messages.EraInfo | undefined)?.[1].map(([, state]) => state) ?? [];

it("leads to the next level by four tasks, each with its reward", () => {
  give(player, [[PILL, 1]], 0);
  const before = countOf(player, INGOTS);
  // At level 21 the first task is done and the second is not, so only the claim of task 1
  // succeeds.
  expect(ask(messages.claimEraTask, [2], messages.eraTaskClaimed)).toEqual([10001]);
  expect(ask(messages.claimEraTask, [1], messages.eraTaskClaimed)).toEqual([0]);
  expect([countOf(player, INGOTS) - before, states()]).toEqual([30, [CLAIMED, 0, 0, 0]]);
  // Three tasks are still unclaimed.
  expect(ask(messages.advance, null, messages.advanced)).toEqual([10001]);
  expect(ask(messages.takePill, null, messages.pillTaken)).toEqual([0]);
  // The pill completes the tasks that were open, but they still have to be claimed; the claimed
  // one stays as it was.
  expect([countOf(player, PILL), states()]).toEqual([0, [CLAIMED, DONE, DONE, DONE]]);
  for (const task of [2, 3, 4]) expect(ask(messages.claimEraTask, [task], messages.eraTaskClaimed)).toEqual([0]);
  expect(ask(messages.advance, null, messages.advanced)).toEqual([0]);
  expect(growth(player).rebirth).toBe(101);
  // The order counts: the new tasks and the new fight value reach the client before the answer.
  expect([...told.keys()].filter((id) => [messages.eraChanged, fightValue, messages.advanced].includes(id))).toEqual([
    messages.eraChanged,
    fightValue,
    messages.advanced,
  ]);
});

it("tells of every kill", () => {
  const killed = deed("kill");
  // News goes only to players who have been told their tasks before, so without this request the
  // kills would bring no message.
  ask(messages.askEraInfo, null, messages.eraInfo);
  killed(player, 6);
  // Six kills are counted, yet task 3 is still under way.
  expect((told.get(messages.eraChanged) as messages.EraInfo)[1][2]).toEqual([3, 0, 6]);
});
