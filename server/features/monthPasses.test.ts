/*
 * Checks the pass for couples by requests alone: its tasks, levels, second reward row and the
 * start of a new month. Before each test a role is raised to level 70 and proposes to the first
 * person of its server, because this pass refuses whoever has no partner. The helpers ask for one
 * message and pick the reply out of the answers, so every look at the state goes through the
 * server anew.
 */
import { beforeEach, expect, it, vi } from "vitest";
import childRows from "../../content/rows/children";
import passRows from "../../content/rows/couplePass";
import marriageRows from "../../content/rows/marriage";
import ringRows from "../../content/rows/rings";
import { PROPOSAL_TOKEN } from "../../src/modules/marriage/items";
import { propose } from "../../src/modules/marriage/messages";
import * as messages from "../../src/modules/pass_token/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { give } from "./bag";
import { deed } from "./deeds";
import "./monthPasses";
import { growth } from "./player";

const PASS = 505001;
const NOON = new Date(2026, 11, 23, 12);
let player: Player;

const told = <T extends Body, R extends Body>(id: MessageId<T>, body: T, reply: MessageId<R>): R =>
  ask(player, id, body).get(reply) as R;
const passOf = () => told(messages.askPass, [PASS], messages.passData)[1];
/**
 * A task is listed as pass id, task id, state and progress; the states seen here are 0 for not
 * yet, 1 for claimable and 2 for claimed.
 */
const stateOf = (task: number): number | undefined => passOf()[1].find(([, id]) => id === task)?.[2];

beforeEach(async () => {
  vi.useFakeTimers({ now: NOON });
  await useTables(marriageRows, childRows, ringRows, passRows);
  player = newRole();
  growth(player).level = 70;
  give(player, [[PROPOSAL_TOKEN, 1]], 0);
  const [partner] = people(player.role.serverId);
  ask(player, propose, [partner?.id ?? 0, true]);
  // The first look starts the periods and notes what has been done so far. Without it the deeds of
  // a test could fall before that note and count for nothing.
  passOf();
  return () => vi.useRealTimers();
});

it("lifts the pass for tasks: the day's anew each day, the month's for what both have done", () => {
  const [copyWon, killed] = [deed("copy"), deed("kill")];
  copyWon(player, 2);
  killed(player, 5000);
  expect([stateOf(2), stateOf(6)]).toEqual([1, 1]);
  const claims = [2, 2, 6].map((task) => told(messages.claimTask, [PASS, task], messages.taskClaimed)[0]);
  expect(claims).toEqual([0, 10001, 0]);
  expect(passOf()[0][0]?.slice(1, 3)).toEqual([9, 60]);
  // The week's tasks are for who has activated it.
  expect([stateOf(5), told(messages.claimTask, [PASS, 5], messages.taskClaimed)]).toEqual([1, [10001]]);
  vi.setSystemTime(NOON.getTime() + 86_400_000);
  // December 24 is in the same month, so the monthly task stays claimed while the daily one starts
  // over.
  expect([stateOf(2), stateOf(6)]).toEqual([0, 2]);
});

it("pays each level once, and the second row as soon as it is opened; a new month begins anew", () => {
  growth(player).ingot = 1000;
  expect(told(messages.buyLevels, [PASS, 2], messages.levelsBought)).toEqual([0]);
  const claim = () => told(messages.claimLevels, [PASS], messages.levelsClaimed);
  const count = ([, awards]: ReturnType<typeof claim>): number => awards.length;
  // Two levels on top of the first make three, and a second claim finds nothing.
  expect([count(claim()), claim()[0]]).toEqual([3, 10001]);
  expect(told(messages.activatePass, [PASS], messages.passActivated)).toEqual([0]);
  // Levels and activation have cost 740 of the 1000 ingots together.
  expect([claim()[0], claim()[0], growth(player).ingot]).toEqual([0, 10001, 260]);
  expect(told(messages.activatePass, [PASS], messages.passActivated)).toEqual([10001]);
  vi.setSystemTime(new Date(2027, 0, 2, 12));
  expect(passOf()[0][0]?.slice(1, 4)).toEqual([1, 0, false]);
});
