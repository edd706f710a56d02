/*
 * Follows a task's points through the levels and the day's steps, and compares the cultivation of
 * two players, on small tables whose level rewards differ by powers of ten to show which of them
 * were paid.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/exercise/messages";
import { COPPER } from "../../src/modules/player/currencies";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { World } from "../game/World";
import { softenings } from "../scene/softenings";
import { countOf } from "./bag";
import { deed } from "./deeds";
import "./exercise";

const swam = deed("swim");
let player: Player;

beforeEach(async () => {
  await useTables(
    {
      action_open: [{ id: 901305 }],
      lilian_task: [{ id: 1, deed: "swim", need: 2, points: 70 }],
      lilian_rise: [101, 102, 201].map((id, i) => ({ id, points: 30, rewards: [[COPPER, 10 ** (i + 1)]], attack: i })),
      blend: [{ id: 42002, numbers: [0.1] }],
      lilian_day: [1, 2].map((grade) => ({ id: grade, grade, need: 40 * grade, rewards: [[COPPER, 5000]] })),
    },
    attributes,
  );
  player = newRole();
});

it("tells of each level that a task has brought, with its rewards, and pays the day's steps as far as it came", () => {
  const before = countOf(player, COPPER);
  swam(player, 3);
  const told: messages.Exercise[] = [];
  // The wrapper notes the changes and still passes each message on to the real `send`.
  const send = player.send.bind(player);
  player.send = (id, body) => {
    if (id === (messages.exerciseChanged as number)) told.push(body as unknown as messages.Exercise);
    send(id, body);
  };
  ask(player, messages.claimExerciseTask, [1]);
  // Of the 70 points 30 are used up at level 101, which leaves 40, and 30 more at 102, which
  // leaves 10. Level 201 is the last, so it stops there.
  expect(told.map(([, today, , , level, points]) => [today, level, points])).toEqual([
    [70, 102, 40],
    [70, 201, 10],
  ]);
  // The rewards are those of the levels left behind, 10 + 100; the 1000 of level 201 stay unpaid.
  expect(countOf(player, COPPER) - before).toBe(110);
  const claimDay = (): unknown =>
    ask(player, messages.claimExerciseDay, null).get(messages.exerciseDayClaimed as never);
  // The day's 70 points cover the 40 of the first step but not the 80 of the second.
  expect([claimDay(), claimDay()]).toEqual([[0], [REFUSED]]);
  expect(told.at(-1)?.slice(1, 4)).toEqual([70, 2, 0]);
});

it("softens the blows of those who have cultivated less", () => {
  const novice = World.instance.take(World.instance.store.create({ account: "b", serverId: 3, name: "阿九", sex: 2 }));
  swam(player, 3);
  ask(player, messages.claimExerciseTask, [1]);
  const kept = (struck: Player, by: Player): number => softenings.reduce((sum, soften) => sum + soften(struck, by), 0);
  // A higher level of the one who is struck gives the 0.1 of the blend row; a lower or an equal
  // one gives nothing.
  expect([kept(player, novice), kept(novice, player), kept(player, player)]).toEqual([0.1, 0, 0]);
});
