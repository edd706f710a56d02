/*
 * Completes one record and begins the next by sending a client's messages to a new role. The role
 * is made again before each test, while the steps within the test build on each other, so their
 * order matters.
 */
import { beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/shenqi/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import "./artefactRecords";
import { onGate } from "./gates";
import { amountOf } from "./purse";

const INGOT = 90240001;
const [REFUSED, NOT_READY] = [10001, 12601];
let player: Player;

/**
 * Sends a message and picks one kind of reply out of all that it caused.
 */
const answered = <T extends Body>(message: MessageId<T>, body: T, reply: MessageId): unknown =>
  ask(player, message, body).get(reply as never);
const place = (id: number): unknown => answered(messages.placeFragment, [id], messages.fragmentPlaced);
const activate = (): unknown => answered(messages.activateRecord, null, messages.recordActivated);
const take = (id: number): unknown => answered(messages.takeReward, [id], messages.rewardTaken);

// Record 0 has fragments 1 and 2, both free from the start. Record 1 has 11 and 12, and 12 needs
// gate 10.
beforeEach(async () => {
  await useTables(
    {
      action_open: [{ id: 123 }],
      shenqi: [0, 1].map((id) => ({
        id,
        fragments: [10 * id + 1, 10 * id + 2],
        tombs: [0, 10 * id],
        attrs: [
          [1, 5, 2, 7],
          [1, 5, 3, 1],
        ],
        rewards: [[INGOT, 9]],
      })),
    },
    attributes,
  );
  player = newRole();
});

it("fragments make one record after the other whole, and each pays once", () => {
  // Fragment 11 belongs to a later record, and the second try with 1 finds it already placed.
  expect([place(11), activate(), place(1), place(1), activate(), place(2)]).toEqual(
    [REFUSED, NOT_READY, 0, REFUSED, NOT_READY, 0].map((code) => [code]),
  );
  // The reward can't be taken before the record has been activated.
  expect([take(0), activate()]).toEqual([[REFUSED], [0]]);
  const before = amountOf(player, INGOT);
  expect([take(0), take(0), amountOf(player, INGOT) - before]).toEqual([[0], [REFUSED], 9]);
  // The second fragment of the next one still lies behind a gate.
  expect([place(11), place(12)]).toEqual([[0], [REFUSED]]);
  const told = ask(player, messages.askRecords, null);
  // Attribute 1 stands in both rows with 5, which adds up to 10.
  expect(told.get(messages.records)).toMatchObject([[0], [0], expect.arrayContaining([[1, 10]]), expect.any(Number)]);
  expect(told.get(messages.fragments)).toEqual([[], [11]]);
  const send = vi.spyOn(player, "send");
  // Calls the gate listeners directly, as if a gate had just been passed.
  for (const hear of onGate) hear(player, 1);
  expect(send).toHaveBeenCalledWith(messages.fragments, [[], [11]]);
});
