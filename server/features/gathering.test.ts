/*
 * Plays one gathering from request to reward and back to refusal, in a scene with two NPCs and on
 * fake timers. A rule with a single ticket stands behind function 8, and the requests go through
 * dispatch as a client's would. The fake session collects what the server sends in `told`, and
 * `ask` picks the gathering answers out of it. The steps build on one another: the ticket spent in
 * the middle is what brings the refusal at the end.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import { gather, gathering, gatherRefused } from "../../src/game/scene/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import { COPPER } from "../../src/modules/player/currencies";
import type { Body } from "../../src/net/codec";
import { useTables } from "../../tools/tables/useTables";
import { clock } from "../game/clock";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { gatherable } from "./gathering";
import { growth } from "./player";
import { visitOf } from "./scene";

// Vitest hoists this call above the imports, so the world already loads the replaced maps.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const [COFFIN, STALL] = [5, 6];
const NO_TICKET = 4711;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it("gives what the NPC's function allows, once the player has stayed to the end", async () => {
  const npc = [
    { id: COFFIN, model: 1, funcId: 8, gatherMs: 1000 },
    { id: STALL, model: 1, gatherMs: 1000 },
  ];
  const npcs = [COFFIN, STALL].map((id) => [id, [50, 50], 0] as const);
  await useTables({ scene: [{ id: 1001, npcs }], npc }, attributes);
  let tickets = 1;
  gatherable(8, {
    refusal: () => (tickets > 0 ? 0 : NO_TICKET),
    // The ticket is counted down after the product is formed: 10 * 1 gives 10 copper, and the next
    // refusal finds 0 tickets.
    finds: () => [[COPPER, 10 * tickets--]],
    comesBack: 5000,
  });
  const { store } = World.open(null);
  const player = World.instance.take(store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  const told: (readonly [id: number, body: Body])[] = [];
  const session = { player, isInScene: false, send: (id: number, body: Body) => void told.push([id, body]) };
  player.session = session as unknown as Session;
  for (const id of [askTime, mapLoaded]) dispatch(player.session, id, null as Body);
  const [coffin = 0, stall = 0] = visitOf(player)?.room.npcs.keys() ?? [];
  const { copper } = growth(player);
  const ask = (id: number): unknown => {
    told.length = 0;
    dispatch(session as unknown as Session, gather, [id, 0]);
    // Longer than the 1000 ms of work, so start and end both fall within one call of `ask`.
    vi.advanceTimersByTime(1200);
    return told.filter(([known]) => known === gathering || known === gatherRefused).map(([, body]) => body);
  };
  const nothing = (id: number): unknown => [[id, 0, 0]];
  // The stall's row names no function, so no rule is found for it.
  expect(ask(stall)).toEqual(nothing(stall));
  const fighter = visitOf(player)?.fighter;
  if (!fighter) throw new Error("he is nowhere");
  const { cell } = fighter;
  fighter.cell = { x: cell.x + 30, y: cell.y };
  expect(ask(coffin)).toEqual(nothing(coffin));
  fighter.cell = cell;
  // Whoever asks again meanwhile hears how long it still takes.
  clock.after(400, () => dispatch(session as unknown as Session, gather, [coffin, 0]));
  expect(ask(coffin)).toEqual([
    [coffin, 1, 1000],
    [coffin, 1, 600],
    [coffin, 0, 0],
  ]);
  expect(growth(player).copper).toBe(copper + 10);
  expect(ask(coffin)).toEqual(nothing(coffin));
  vi.advanceTimersByTime(5000);
  // After 5000 ms the coffin stands there again, and now the rule itself refuses, with its own
  // code.
  expect(ask(coffin)).toEqual([[NO_TICKET]]);
});
