/*
 * Checks that deeds count from the start of an edition, and that the change to the next one hands
 * over what was earned but not taken.
 */
import { expect, it } from "vitest";
import { newRole } from "../../test/serverAnswers";
import { deed } from "./deeds";
import { EventTasks } from "./eventTasks";

const sang = deed("sing");

it("counts from the beginning of each edition, and hands over what was due when it ends", () => {
  const late: unknown[] = [];
  let edition = "";
  const rows = [
    { id: 1, need: 2, deed: "sing" },
    { id: 2, need: 3, deed: "sing" },
    { id: 3, need: 9, deed: "sing" },
  ];
  const tasks = new EventTasks(
    "party",
    () => rows,
    () => edition,
    (_player, due) => late.push(...due),
  );
  const player = newRole();
  sang(player, 5);
  expect(tasks.records(player)).toEqual([1, 2, 3].map((id) => [id, 0, 0]));
  edition = "spring";
  // Nobody has asked for the tasks when the first deed of the edition comes.
  sang(player, 4);
  // The five songs from before the edition are taken off, 9 - 5 = 4, and the records show 2 and 3
  // where a task needs no more.
  const due = tasks.dueOf(player, 1);
  if (due) tasks.claim(player, due);
  expect([tasks.dueOf(player, 1), tasks.records(player)]).toEqual([
    null,
    [
      [1, 2, 2],
      [2, 1, 3],
      [3, 0, 4],
    ],
  ]);
  // Task 1 was claimed and task 3 stands at 4 of 9, so the second row alone is due.
  edition = "summer";
  expect([tasks.records(player)[0], late]).toEqual([[1, 0, 0], [rows[1]]]);
});
