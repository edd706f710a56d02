/*
 * Plays a day of help between two roles through requests, checking the answers sent back. The
 * steps of the test build on one another, because calls, helpers and thanks gather in the asking
 * role's record, and fake timers let the wait for a helper pass at once.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import * as assists from "../../src/modules/vaultlogs/assists";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { World } from "../game/World";
import "./assists";

const [REFUSED, LIMIT_REACHED] = [10001, 12021];

beforeEach(async () => {
  vi.useFakeTimers();
  await useTables({ action_open: [{ id: 1072 }] }, attributes);
});
afterEach(() => void vi.useRealTimers());

it("who has asked for help gets it from a player once, or else from one of the server's people, and can thank them", () => {
  const player = newRole();
  const friend = World.instance.take(World.instance.store.create({ account: "b", serverId: 3, name: "阿九", sex: 2 }));
  const help = (): unknown =>
    ask(friend, assists.helpSomeone, [46, player.id, 1, "霁月"]).get(assists.someoneHelped as never);
  const call = (): unknown => ask(player, assists.callForHelp, null).get(assists.helpCalled as never);
  const thank = (): unknown => ask(player, assists.thankHelpers, null).get(assists.helpersThanked as never);
  const helpers = () => {
    const [today] = ask(player, assists.askHelpers, null).get(assists.helpersChanged as never) as never as [
      readonly assists.Helper[],
    ];
    return today.map(([id, , isThanked]) => [id === friend.id, isThanked]);
  };
  // Help and thanks are refused before the call. After it the friend gets in once; the second try
  // fails because that id is already among the helpers.
  expect([help(), thank(), call(), help(), help()]).toEqual([[REFUSED], [REFUSED], [0], [0], [REFUSED]]);
  vi.advanceTimersByTime(10_000);
  expect([helpers(), thank(), thank()]).toEqual([[[true, 0]], [0], [REFUSED]]);
  expect([call(), call(), call()]).toEqual([[0], [0], [LIMIT_REACHED]]);
  // Both open calls noted one helper. The first wait to end adds a second, so the other finds 2
  // instead of 1 and brings nobody.
  vi.advanceTimersByTime(10_000);
  expect(helpers()).toEqual([
    [true, 1],
    [false, 0],
  ]);
});
