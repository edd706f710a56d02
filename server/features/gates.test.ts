/*
 * Plays gates through the server's request handling. The first test loses the connection inside a
 * gate and checks that the next login finds the player on the field, with no late messages about
 * the gate. The second has visitors of two levels fight the real rows, so changes to gates,
 * attributes, skills or player rows can upset its balance.
 */
import { afterEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import gates from "../../content/rows/gates";
import playerRows from "../../content/rows/player";
import skills from "../../content/rows/skills";
import { goTo, mapChanged, revived } from "../../src/game/scene/messages";
import { copyEnded } from "../../src/modules/dungeon/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import { wavesKilled } from "../../src/modules/mission/messages";
import type { Body } from "../../src/net/codec";
import { GrownVisitor } from "../../test/GrownVisitor";
import { useTables } from "../../tools/tables/useTables";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import "./gates";
import { visitOf } from "./scene";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, GATE] = [1001, 1002];
const MINUTE = 60_000;

afterEach(() => void vi.useRealTimers());

it("leaves a gate whose player has lost the connection, and tells the next login nothing of it", async () => {
  vi.useFakeTimers();
  await useTables({ scene: [{ id: FIELD }, { id: GATE, type: 1 }] }, attributes, gates, skills);
  const player = World.open(null).take(
    World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }),
  );
  player.role.parts.gates = { passed: 0, waves: 1 };
  const told: number[] = [];
  const connect = (): Session => {
    const session = { player, isInScene: false, send: (id: number) => void told.push(id) } as unknown as Session;
    player.session = session;
    // A login is not complete with the session alone: these two requests are what a client sends
    // before it plays.
    for (const id of [askTime, mapLoaded]) dispatch(session, id, null as Body);
    return session;
  };
  dispatch(connect(), goTo, [GATE, 1, [], [0, 0]]);
  expect([visitOf(player)?.room.sceneId, told.includes(mapChanged)]).toEqual([GATE, true]);
  // The player stays in the world without a session, and two minutes pass for the gate to end.
  player.session = null;
  player.offlineSince = Date.now();
  vi.advanceTimersByTime(2 * MINUTE);
  // Emptied so that only what the second login hears is checked.
  told.length = 0;
  connect();
  // Messages still waiting are sent now, or a late one would escape the check.
  player.sendWaiting();
  expect(visitOf(player)?.room.sceneId).toBe(FIELD);
  expect([copyEnded, mapChanged].filter((id) => told.includes(id))).toEqual([]);
});

// Each row holds the gate, the level that must win and the level that must lose.
it.each([
  [12, 16, 9],
  [15, 20, 11],
  [20, 25, 14],
  [40, 43, 34],
  [60, 59, 51],
  [74, 70, 62],
])(
  "gate %i is a match for who has grown up to level %i, and too much for who stopped at %i",
  async (gate, ...levels) => {
    vi.useFakeTimers();
    // A fixed middle value makes each fight come out the same on every run.
    vi.spyOn(Math, "random").mockReturnValue(0.5);
    await useTables({ scene: [{ id: FIELD }, { id: GATE, type: 1 }] }, attributes, gates, skills, playerRows);
    const [strong, weak] = levels.map((level) => {
      const visitor = new GrownVisitor(level);
      // Gates count from 1 and rows from 0: gate 12 is row 11, with 11 gates passed and its waves
      // already killed.
      const { waves = 0 } = gates.scene_copy_tianguan[gate - 1] ?? {};
      visitor.player.role.parts.gates = { passed: gate - 1, waves };
      visitor.enter(GATE);
      // Taken before the fight, since visitOf gives another visit once the visitor has left, and
      // the remaining life is read after that.
      const { fighter } = visitOf(visitor.player) ?? {};
      const result = visitor.fight();
      visitor.enter(0);
      // The last count heard is subtracted from the waves required: 3 missing means the loser must
      // kill three waves again.
      return {
        ...result,
        missing: waves - (visitor.heard(wavesKilled).at(-1)?.[0] as number),
        hasRisen: visitor.heard(revived).length > 0,
        left: (fighter?.life ?? 0) / (fighter?.maxLife ?? 1),
      };
    });
    vi.restoreAllMocks();
    expect([strong?.isWon, weak?.isWon]).toEqual([true, false]);
    // Who has fallen there stands again on the field.
    expect(weak?.hasRisen).toBe(true);
    // The way back to the gate is short.
    expect(weak?.missing).toBe(3);
    // The winner has to be challenged as well: the fight lasts between 16 and 31 seconds and
    // leaves 30 to 70 percent of the life.
    expect(strong?.seconds).toBeGreaterThan(16);
    expect(strong?.seconds).toBeLessThan(31);
    expect(strong?.left).toBeGreaterThan(0.3);
    expect(strong?.left).toBeLessThan(0.7);
  },
);
