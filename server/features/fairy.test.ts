/*
 * Plays escorts through the same requests a client sends and reads the answers by message id. Each
 * test starts with a fresh role without money and with small tables, so costs, rewards and limits
 * follow from the rows set up here.
 */
import { beforeEach, expect, it, vi } from "vitest";
import {
  askEscorts,
  askOwnEscort,
  assistEscort,
  claimEscort,
  type Escort,
  escortAssisted,
  escortClaimed,
  escortSent,
  escorts,
  ownEscort,
  SendState,
  sendEscort,
} from "../../src/modules/fairy/messages";
import { COPPER } from "../../src/modules/player/currencies";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import "./fairy";
import { growth } from "./player";

const code = (answers: Map<number, unknown>, id: number): number => (answers.get(id) as [number])[0];
let player: Player;

beforeEach(async () => {
  await useTables({
    action_open: [{ id: 901800 }],
    fairy: [
      { id: 1, ms: 60_000, award: [[COPPER, 100]] },
      { id: 2, ms: 60_000, price: 50, award: [[COPPER, 1000]] },
    ],
    blend: [
      { id: 31006, numbers: [1] },
      { id: 31007, numbers: [1] },
      { id: 31008, numbers: [2] },
    ],
  });
  // Takes back the fixed random number and the shifted clock of the test before.
  vi.restoreAllMocks();
  player = newRole();
  Object.assign(growth(player), { copper: 0, boundIngot: 0, ingot: 0 });
});

it("brings an escort's reward once it has arrived, raised by its luck", () => {
  // 0.5 gives luck floor(0.5 * 6) = 3, which turns the 1000 copper of kind 2 into 1300.
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  const state = (): unknown => (ask(player, askOwnEscort, null).get(ownEscort) as unknown[])[0];
  // Without ingots the price of 50 can't be paid, and the refusal must leave no escort behind.
  expect([code(ask(player, sendEscort, [2]), escortSent), state()]).toEqual([12016, SendState.none]);
  growth(player).boundIngot = 50;
  // The second one is refused because the first is still under way.
  const sent = [2, 1].map((kind) => code(ask(player, sendEscort, [kind]), escortSent));
  expect([sent, state(), code(ask(player, claimEscort, null), escortClaimed)]).toEqual([[0, 10001], 1, 10001]);
  vi.spyOn(clock, "now").mockReturnValue(clock.now() + 60_000);
  expect(state()).toBe(SendState.arrived);
  // The first claim clears the escort, so the second finds nothing and pays nothing.
  const claimed = [0, 1].map(() => code(ask(player, claimEscort, null), escortClaimed));
  expect([claimed, growth(player).copper, growth(player).boundIngot]).toEqual([[0, 10001], 1300, 0]);
});

it("lets nobody help with what isn't on the road, nor with his own", () => {
  ask(player, sendEscort, [1]);
  const own = (ask(player, askOwnEscort, null).get(ownEscort) as unknown as [number, Escort])[1];
  const others = (ask(player, askEscorts, null).get(escorts) as unknown as [Escort[]])[0];
  expect(others.length).toBeGreaterThan(0);
  expect(others.some(([, id]) => id === own[1])).toBe(false);
  // His own escort is answered like one that is gone. The id 5 would belong to role 0, as the last
  // two digits are only a count.
  const codes = [own[1], 5].map((id) => code(ask(player, assistEscort, [id]), escortAssisted));
  expect(codes).toEqual([43241, 43241]);
});
