/*
 * Drives the task handlers by dispatched requests, by simulated kills and by calling the wave
 * hooks, and checks the messages collected in told. The three tasks cover a condition reported by
 * the client, one on level and one on kills; being last in the table, m3 is the daily one. Every
 * test begins with a new role and an empty list.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { wavesKilled } from "../../src/modules/mission/messages";
import { askTasks, claimTask, clientTaskDone, taskClaimed, tasks, tasksChanged } from "../../src/modules/task/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId, Replied } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import type { Fighter } from "../scene/Fighter";
import { Room } from "../scene/Room";
import { growth } from "./player";
import "./tasks";
import { onWave } from "./waves";

const COPPER = 90330001;
let player: Player;
let told: [id: number, body: unknown][];

beforeEach(async () => {
  await useTables({
    scene_copy_tianguan: [{ level: 1, mapId: 1002, waves: 2 }],
    task: [
      { id: "m1", conditions: [[1000, [1]]], rewards: [[COPPER, 50]] },
      { id: "m2", conditions: [[1, [5]]] },
      { id: "m3", conditions: [[33, [2]]] },
    ],
  });
  player = World.open(null).take(World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  told = [];
  // Replaces the real send, so messages are only recorded in the order in which they were sent.
  vi.spyOn(player, "send").mockImplementation((id, body) => void told.push([id, body]));
});

/**
 * The handlers used here need nothing of the session but its player.
 */
const ask = <T extends Body>(id: MessageId<T>, body: T): boolean => dispatch({ player } as Session, id, body);
const heard = (id: number): unknown[] => told.filter(([known]) => known === id).map(([, body]) => body);

it("pays for a task when it is done, once, and brings the next", () => {
  const { copper } = growth(player);
  ask(claimTask, ["m1"]);
  ask(clientTaskDone, ["m1"]);
  ask(claimTask, ["m1"]);
  ask(claimTask, ["m1"]);
  // The first claim comes before the task is done. The last one names m1 when m2 is already the
  // current task, so it gets the same code.
  expect(heard(taskClaimed)).toEqual([[11042], [0], [11042]]);
  expect(growth(player).copper).toBe(copper + 50);
  // Removal of the finished task and arrival of the next come in one message. The new role has
  // level 1, hence 1 of 5 for m2.
  expect(heard(tasksChanged).at(-1)).toEqual([
    [
      [2, ["m1", 2, [[1000, 1, 1]]]],
      [1, ["m2", 1, [[1, 1, 5]]]],
    ],
  ]);
});

it("lets the daily task begin anew at five, and counts nothing between its reward and then", () => {
  // Local time, since the day turns at five by the local clock.
  const at = (day: number, hour: number): void => void vi.setSystemTime(new Date(2030, 0, day, hour));
  // Calls the killed hook of every guest, as a room would. An empty beast row is enough because m3
  // names no lair.
  const killed = (times: number): void => {
    for (let i = 0; i < times; i++)
      for (const guest of Room.guests) guest.killed?.({} as Room, { row: {} } as never, fighter);
  };
  const fighter = { player } as Fighter;
  const task = (): unknown => {
    ask(askTasks, null);
    // Asks anew each time and reads the latest reply, so that the state is worked out for the
    // faked time.
    const [[[, state, nodes] = []]] = heard(tasks).at(-1) as Replied<typeof tasks>;
    return [state, nodes?.[0]?.[1]];
  };
  vi.useFakeTimers({ toFake: ["Date"] });
  at(1, 12);
  // m2 is thereby done as soon as it becomes the current task, and can be claimed without further
  // steps.
  growth(player).level = 5;
  for (const step of [() => ask(clientTaskDone, ["m1"]), () => ask(claimTask, ["m1"]), () => ask(claimTask, ["m2"])])
    step();
  killed(1);
  const states = [task()];
  at(2, 12);
  states.push(task());
  killed(2);
  // Four in the morning still belongs to the day before. The finished count would be kept after
  // five as well.
  at(3, 4);
  states.push(task());
  ask(claimTask, ["m3"]);
  // The reward for this day has been claimed, so these two kills leave the count at 0.
  killed(2);
  states.push(task());
  at(3, 6);
  killed(1);
  states.push(task());
  vi.useRealTimers();
  // In order: one kill of two, emptied on the next day, done by two kills, at rest after the
  // claim, and counting again after five.
  expect(states).toEqual([
    [1, 1],
    [1, 0],
    [2, 2],
    [1, 0],
    [1, 1],
  ]);
});

it("counts no more waves than the gate needs", () => {
  for (let i = 0; i < 4; i++) for (const count of onWave) count({ player } as Fighter);
  // Four waves are counted, but the table gives the gate two, so the client hears only of 1 and 2.
  expect(heard(wavesKilled)).toEqual([[1], [2]]);
});
