/*
 * Puts the battle passes through their requests and payments under a fake clock, with the pass
 * tables loaded and a new role before each test. stateOf asks for one pass and returns the
 * answer's whole body: progress, awards, token, id and end. claim returns just the result code, 0
 * when something was paid out. Time stands still unless a test moves it, so the turn of the month
 * happens exactly where the second test sets it.
 */
import { beforeEach, expect, it, vi } from "vitest";
import passRows from "../../content/rows/passcheck";
import { askBattlePass, battlePass, battlePassClaimed, claimBattlePass } from "../../src/modules/passcheck/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf } from "./bag";
import { deed } from "./deeds";
import "./passcheck";
import { growth } from "./player";
import { paid, refusalOf } from "./recharge";

/**
 * Months count from 0, so 11 is December. The later new Date(2027, 0, 1, 0, 1) is one minute into
 * January.
 */
const NOON = new Date(2026, 11, 23, 12);
const [LEVELS, BOSSES, OTHER] = [185001, 186001, 424001];
let player: Player;

const stateOf = (passId: number) => ask(player, askBattlePass, [passId]).get(battlePass);
const claim = (passId: number): unknown => ask(player, claimBattlePass, [passId]).get(battlePassClaimed)?.[0];

beforeEach(async () => {
  vi.useFakeTimers({ now: NOON });
  await useTables(passRows);
  player = newRole();
  growth(player).level = 36;
  player.role.parts.gates = { passed: 30 };
  return () => vi.useRealTimers();
});

it("pays the levels that were reached once, and what the gold token adds as soon as it is paid for", () => {
  expect(stateOf(LEVELS)?.slice(0, 3)).toEqual([
    [[LEVELS, 36, 0]],
    [
      [25, 1, 1],
      [30, 1, 1],
      [35, 1, 1],
    ],
    false,
  ]);
  expect([claim(LEVELS), claim(LEVELS)]).toEqual([0, 10001]);
  const gems = countOf(player, 31850001);
  paid(player, LEVELS);
  expect(refusalOf(player, LEVELS)).toBe(12021);
  // The plain awards are already marked, so the first claim here pays only what the token adds.
  // The second finds nothing due.
  expect([claim(LEVELS), claim(LEVELS)]).toEqual([0, 10001]);
  expect(countOf(player, 31850001)).toBeGreaterThan(gems);
  // Passes that don't run are asked for by every client.
  expect(stateOf(OTHER)).toEqual([[], [], false, OTHER, 0]);
});

it("counts bosses from the first of the month on, and takes the gold token back then", () => {
  const bossKilled = deed("boss");
  bossKilled(player, 3);
  paid(player, BOSSES);
  expect([stateOf(BOSSES)?.[1], stateOf(BOSSES)?.[2]]).toEqual([[[3, 1, 1]], true]);
  vi.setSystemTime(new Date(2027, 0, 1, 0, 1));
  bossKilled(player, 2);
  // The new month starts from the 3 bosses already killed, so 5 - 3 = 2. That is below level 3,
  // hence no awards.
  expect([stateOf(BOSSES)?.[0], stateOf(BOSSES)?.[1], stateOf(BOSSES)?.[2]]).toEqual([[[BOSSES, 2, 0]], [], false]);
});
