/*
 * Checks the reward for a confirmed real name through both ways in: game requests go straight to
 * dispatch, and the confirmation is posted to a real local HTTP server. The order of the claims
 * tells the story: refused, paid, refused.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { expect, it, vi } from "vitest";
import { drawReward, storeValue } from "../../src/modules/onceReward/messages";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import { dispatch } from "../game/requests";
import { Session } from "../game/Session";
import { World } from "../game/World";
import { answerWith, featureRoutes } from "../http";
import "./onceReward";

const REAL_NAME = 46001;

it("rewards a real name only when the platform has confirmed it, and once", async () => {
  await useTables({ blend: [{ id: REAL_NAME, numbers: [90140001, 50] }] });
  const { store } = World.open(null);
  const player = World.instance.take(store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  // The session is made without its constructor, so no connection is needed; dispatch finds the
  // player on it.
  const session: Session = Object.assign(Object.create(Session.prototype), { player });
  player.session = session;
  const send = vi.spyOn(player, "send").mockReturnValue();
  const codeOf = (id: MessageId, body: readonly (string | number)[]): unknown => {
    dispatch(session, id, body);
    // The code is taken from the end of the last message sent.
    return ((send.mock.lastCall?.[1] ?? []) as readonly unknown[]).at(-1);
  };
  const http = createServer(answerWith(featureRoutes));
  // Port 0 lets the system choose a free one, which is read back for the address.
  await new Promise<void>((ready) => http.listen(0, "127.0.0.1", ready));
  const url = `http://127.0.0.1:${(http.address() as AddressInfo).port}/local/realName`;

  const claim = (): unknown[] => [codeOf(storeValue, ["1", REAL_NAME]), codeOf(drawReward, [REAL_NAME])];
  expect(claim()).toEqual([10001, 10001]);
  await fetch(url, { method: "POST", body: JSON.stringify({ account: "a" }) });
  expect(claim()).toEqual([0, 0]);
  // Asking for the value still works after the reward is drawn, but a second draw is refused.
  expect(claim()).toEqual([0, 10001]);
  http.close();
});
