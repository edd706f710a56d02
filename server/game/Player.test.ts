/*
 * Checks which pushes a Player without a session keeps for `sendWaiting`; only `Date` is faked, as
 * the age check reads nothing else.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { reply } from "../../src/net/message";
import { Player } from "./Player";
import type { Session } from "./Session";

const money = reply<readonly [total: number]>(16777328);
const MINUTE = 60_000;

beforeEach(() => void vi.useFakeTimers({ toFake: ["Date"] }));
afterEach(() => void vi.useRealTimers());

// Pushes wait for ten minutes. In the second row the one at minute 11 is too late and empties the
// list, so 10 goes with it.
it.each([
  [
    [1, 2],
    [10, 20],
  ],
  [[1, 11], []],
])("news of the minutes %o wait for the player as %o", (minutes, heard) => {
  const player = new Player({ id: 1 } as never);
  const left = Date.now();
  player.offlineSince = left;
  for (const [i, minute] of minutes.entries()) {
    vi.setSystemTime(left + minute * MINUTE);
    player.send(money, [10 * (i + 1)]);
  }
  const send = vi.fn();
  player.session = { send } as Partial<Session> as Session;
  player.sendWaiting();
  expect(send.mock.calls.map(([, [total]]) => total)).toEqual(heard);
});
