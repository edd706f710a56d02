/*
 * Tests the way from deeds through tasks and prestige to a rank, with its looks, attributes,
 * salary and rewards. Each test starts with a new role at noon of a fixed day on small tables, and
 * moves the faked clock to the next day to see what begins anew and what stays.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/magicPosition/messages";
import { PRESTIGE } from "../../src/modules/magicPosition/prestige";
import { COPPER } from "../../src/modules/player/currencies";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { REFUSED } from "../game/refusals";
import type { Session } from "../game/Session";
import { looksOf } from "../scene/showRecord";
import { fightAttributes } from "./attributes";
import { countOf } from "./bag";
import { deed } from "./deeds";
import "./ranks";

const dug = deed("dig");
let player: Player;

beforeEach(async () => {
  // Only Date is faked; real timers go on, so that nothing awaited can hang on them.
  vi.useFakeTimers({ toFake: ["Date"] });
  vi.setSystemTime(new Date(2030, 0, 1, 12));
  // Function 10 opens without a condition. Digging 5 times does task 1 and 10 times task 2, for
  // 100 prestige each; the ranks 101 to 104 reach up to 60, 120, 180 and 240.
  await useTables(
    {
      action_open: [{ id: 10 }],
      position_task: [1, 2].map((id) => ({ id, deed: "dig", need: id * 5, rewards: [[PRESTIGE, 100] as const] })),
      position_rise: [101, 102, 103, 104].map((id, i) => ({
        id,
        prestige: 60 * (i + 1),
        attrs: [[1, 10 * i]],
        salaries: [[COPPER, 100 * (i + 1)]],
        rewards: [[COPPER, 5000]],
      })),
    },
    attributes,
  );
  player = newRole();
});
afterEach(() => void vi.useRealTimers());

/**
 * Asks for one claim and gives back the code, the first field of the reply.
 */
const claim = (request: typeof messages.claimTask, reply: typeof messages.taskClaimed, id: number): number =>
  (ask(player, request, [id]).get(reply as never) as unknown as [number])[0];
const claimTask = (id: number): number => claim(messages.claimTask, messages.taskClaimed, id);
const claimSalary = (id: number): number => claim(messages.claimSalary, messages.salaryClaimed, id);
const claimReward = (id: number): number => claim(messages.claimReward, messages.rewardClaimed, id);
const standing = () =>
  ask(player, messages.askStanding, null).get(messages.standing as never) as never as messages.Standing;

it("a task that is done brings prestige once a day, and that raises the rank with all its rewards", () => {
  expect(claimTask(1)).toBe(REFUSED);
  dug(player, 6);
  // Six digs are enough for task 1 but not for task 2, which needs 10.
  expect([claimTask(1), claimTask(1), claimTask(2)]).toEqual([0, REFUSED, REFUSED]);
  // 100 prestige is above 60 and within 120, hence rank 102. Task 2 takes the place of task 1 and
  // has kept its 6 digs.
  expect(standing().slice(0, 3)).toEqual([102, 100, [[2, 0, 6]]]);
  expect([looksOf(player).rise, fightAttributes(player).getAttrValue(1)]).toEqual([102, 10]);
  dug(player, 4);
  claimTask(2);
  // 200 prestige lies between 180 and 240, so the role is at 104. Rewards wait for 102 to 104; the
  // first rank has none.
  expect(standing()).toEqual([104, 200, [], [[104, 1]], [102, 103, 104].map((id) => [id, 1])]);
  vi.setSystemTime(new Date(2030, 0, 2, 1));
  // On the new day the list starts again with task 1, at 0 digs.
  expect([standing()[2], claimTask(1)]).toEqual([[[1, 0, 0]], REFUSED]);
});

it("tells of a task that is done at one stroke on every day", () => {
  const heard: number[] = [];
  const strike = (): void => {
    player.session = { player, isInScene: false, send: (id: number) => void heard.push(id) } as unknown as Session;
    dug(player, 5);
    // One more dig after the task is done must not tell of it again, so two days make two
    // messages.
    dug(player);
  };
  strike();
  vi.setSystemTime(new Date(2030, 0, 2, 12));
  strike();
  expect(heard.filter((id) => id === Number(messages.taskChanged))).toHaveLength(2);
});

it("pays a salary for the own rank once a day, and each rank's reward once", () => {
  const before = countOf(player, COPPER);
  // Rank 102 isn't reached yet, so both its salary and its reward are refused; 101 pays once.
  expect([claimSalary(102), claimSalary(101), claimSalary(101), claimReward(102)]).toEqual([
    REFUSED,
    0,
    REFUSED,
    REFUSED,
  ]);
  dug(player, 5);
  claimTask(1);
  // The salary of the day has been paid, whatever the rank is now.
  expect([standing()[3], claimSalary(102)]).toEqual([[[101, 2]], REFUSED]);
  expect([claimReward(102), claimReward(102)]).toEqual([0, REFUSED]);
  vi.setSystemTime(new Date(2030, 0, 2, 1));
  // 100 as the salary of 101, 5000 as the reward of 102, and 200 as the salary of 102 on the
  // second day.
  expect([claimSalary(102), countOf(player, COPPER) - before]).toEqual([0, 100 + 5000 + 200]);
});
