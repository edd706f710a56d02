import { vi } from "vitest";
import type { Player } from "../server/game/Player";
import { dispatch } from "../server/game/requests";
import type { Session } from "../server/game/Session";
import { World } from "../server/game/World";
import type { Body } from "../src/net/codec";
import type { MessageId } from "../src/net/message";

/** A fresh role in a world of its own. */
export function newRole(sex = 1): Player {
  const world = World.open(null);
  return world.take(world.store.create({ account: "a", serverId: 3, name: "霁月", sex }));
}

/** Asks the server and answers everything that came back, in its order, by its message. */
export function ask<T extends Body>(player: Player, id: MessageId<T>, body: T): Map<number, Body> {
  const send = vi.spyOn(player, "send");
  dispatch({ player } as Session, id, body as Body);
  const told = new Map(send.mock.calls.map(([message, value]) => [message as number, value as Body]));
  send.mockRestore();
  return told;
}
