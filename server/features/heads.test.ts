/*
 * One role activates and wears heads through the real requests, on tables with one icon and one
 * frame of two levels each. Every answer holds the code, the kind and the id.
 */
import { expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/player_head/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { looksOf } from "../scene/showRecord";
import { give } from "./bag";
import "./heads";

const PAPER = 14940001;

it("a head is paid for, raised to its top and worn; nobody wears what he hasn't got", async () => {
  await useTables(
    {
      head_icon: [{ id: 1001, type: 1, cost: [PAPER, 1], topLevel: 2 }],
      head_shot: [{ id: 2001, type: 1, cost: [PAPER, 1], topLevel: 2 }],
      item_material: [{ id: PAPER, stack: 99 }],
      action_open: [{ id: 238 }],
    },
    attributes,
  );
  const player = newRole();
  const activate = (): unknown => ask(player, messages.activateHead, [1, 1001]).get(messages.headActivated as never);
  const wear = (kind: number, id: number): unknown =>
    ask(player, messages.wearHead, [kind, id]).get(messages.headWorn as never);
  expect(activate()).toEqual([12003, 1, 1001]);
  // Three papers for three tries: the last is refused because level 2 is the top, not for want of
  // paper.
  give(player, [[PAPER, 3]], 0);
  expect([activate(), activate(), activate()]).toEqual([
    [0, 1, 1001],
    [0, 1, 1001],
    [10001, 1, 1001],
  ]);
  // The frame was never activated, and the icon, though owned, is no piece of kind 2. Only the
  // icon under its own kind can be worn.
  expect([wear(2, 2001), wear(2, 1001), wear(1, 1001)]).toEqual([
    [10001, 2, 2001],
    [10001, 2, 1001],
    [0, 1, 1001],
  ]);
  // The refused requests have left the frame at 0.
  expect([looksOf(player).headIcon, looksOf(player).headShot]).toEqual([1001, 0]);
});
