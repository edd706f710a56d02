/*
 * Takes a player through the tasks of two gods: refused too early, paid once, awake, then the
 * second god appears. Tables, deeds and requests are real calls into the server, and the answers
 * are read by message id.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/gushen/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { deed } from "./deeds";
import { amountOf } from "./purse";
import "./gods";

const INGOT = 90240001;
const danced = deed("dance");
let player: Player;

const answered = <T extends Body>(message: MessageId<T>, body: T, reply: MessageId): unknown =>
  ask(player, message, body).get(reply as never);
const info = (): unknown => answered(messages.askGods, null, messages.gods);
const take = (grade: number, task: number): unknown =>
  answered(messages.takeReward, [grade, task], messages.rewardTaken);
const activate = (grade: number): unknown => answered(messages.activateGod, [grade], messages.godActivated);

beforeEach(async () => {
  await useTables(
    {
      action_open: [{ id: 130 }],
      gushen: [1, 2].map((grade) => ({ grade, skill: grade })),
      gushen_task: [1, 2].map((grade) => ({ grade, id: 1, aim: "dance", count: 2 * grade, reward: [[INGOT, 5]] })),
      skill: [1, 2].map((id) => ({ id, tipAttrs: [[1, 10]] })),
    },
    attributes,
  );
  player = newRole();
});

it("a god pays for each task once, wakes up when all are done, and shows the next one", () => {
  expect(info()).toEqual([1, [[1, null, 0, [[1, 0, 0]], 0, 1]]]);
  // The second god is refused for another reason than the first: he has not shown himself yet.
  expect([take(1, 1), activate(1), activate(2)]).toEqual([[REFUSED], [REFUSED], [REFUSED]]);
  // Three dances are enough for the first god, whose count is capped at 2, but not for the second,
  // who needs 4.
  danced(player, 3);
  const before = amountOf(player, INGOT);
  expect([take(1, 1), take(1, 1), take(2, 1)]).toEqual([[0], [REFUSED], [REFUSED]]);
  expect(amountOf(player, INGOT) - before).toBe(5);
  // A god who is awake counts as done, no longer as ready, so waking him again is refused.
  expect([activate(1), activate(1)]).toEqual([[0], [REFUSED]]);
  // The second god shows 3 dances straight away, since those made before he appeared count too.
  expect(info()).toEqual([
    1,
    [
      [1, null, 2, [[1, 2, 2]], 1, 1],
      [2, null, 0, [[1, 0, 3]], 0, 1],
    ],
  ]);
});
