/*
 * Takes a new role through the life of a title: paying for it, raising it, wearing it and losing
 * it. Two titles are set up in the tables, one without an end and one that lasts an hour, each
 * paid with an item whose id is derived from its own. The clock is fake, so the hour passes at
 * once.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/player_title/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { looksOf } from "../scene/showRecord";
import { give } from "./bag";
import "./titles";

const [FOR_EVER, FOR_AN_HOUR] = [101, 108];
const [REFUSED, TOO_FEW] = [10001, 12003];
const HOUR = 3_600_000;
let player: Player;

beforeEach(async () => {
  vi.useFakeTimers();
  await useTables(
    {
      designation: [FOR_EVER, FOR_AN_HOUR].map((id) => ({
        id,
        cost: [14_840_000 + id, 1],
        topLevel: 2,
        hours: id === FOR_EVER ? 0 : 1,
      })),
      item_material: [FOR_EVER, FOR_AN_HOUR].map((id) => ({ id: 14_840_000 + id, stack: 99 })),
      action_open: [{ id: 11 }],
    },
    attributes,
  );
  player = newRole();
});
afterEach(() => vi.useRealTimers());

it("a title is paid for, raised as far as it goes, worn before all and taken off", () => {
  const activate = (): unknown => ask(player, messages.activate, [FOR_EVER]).get(messages.activated as never);
  const wear = (): unknown => ask(player, messages.wear, [FOR_EVER]).get(messages.worn as never);
  expect([wear(), activate()]).toEqual([
    [REFUSED, FOR_EVER],
    [TOO_FEW, FOR_EVER],
  ]);
  give(player, [[14_840_000 + FOR_EVER, 3]], 0);
  expect([activate(), activate(), activate(), wear()].map((reply) => (reply as number[])[0])).toEqual([
    0,
    0,
    REFUSED,
    0,
  ]);
  expect(looksOf(player).title).toBe(FOR_EVER);
  ask(player, messages.takeOff, [FOR_EVER]);
  expect(looksOf(player).title).toBe(0);
});

it("a title that has come to its end is gone by itself", () => {
  give(player, [[14_840_000 + FOR_AN_HOUR, 1]], 0);
  ask(player, messages.activate, [FOR_AN_HOUR]);
  ask(player, messages.wear, [FOR_AN_HOUR]);
  const send = vi.spyOn(player, "send");
  vi.advanceTimersByTime(HOUR + 10);
  expect(send).toHaveBeenCalledWith(messages.titlesChanged, [expect.arrayContaining([[FOR_AN_HOUR, 1, 0, 0]]), 0]);
});
