/*
 * Plays the clan demons and the clan treasure through a visitor's requests and checks the answers
 * and the tickets left. Each test starts on a frozen clock with fresh tables and a visitor of
 * level 70 who has joined the main clan, because both features refuse players without one. Time
 * moves only where a test sets or advances it.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import rows from "../../content/rows/jiumenZhenyao";
import skills from "../../content/rows/skills";
import { joinMainClan } from "../../src/modules/faction/messages";
import { DEMON_RANK, DEMON_TICKET, SNATCH_TICKET } from "../../src/modules/jiumen_zhenyao/demons";
import * as messages from "../../src/modules/jiumen_zhenyao/messages";
import { askOwnRank, ownRank } from "../../src/modules/rankingList/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { countOf, give } from "./bag";
import "./clanDemons";
import "./clanTreasure";
import "./rankings";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const SILENT = 1;
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  const tables = { scene: [{ id: 1001 }], action_open: [{ id: 158 }], faction: [{ lv: 1, mostMembers: 50 }] };
  await useTables(tables, rows, attributes, skills, bagRows);
  visitor = new Visitor(70);
  visitor.ask(joinMainClan, null);
});
// Without this the frozen clock would stay in place after the test.
afterEach(() => void vi.useRealTimers());

it("calls one demon for a ticket, lets it be subdued, and pays for it once", () => {
  // Asking first lets the tickets ripen: a new member is credited with ten intervals at once,
  // hence the 10 held below.
  visitor.ask(messages.askDemons, null);
  const held = countOf(visitor.player, DEMON_TICKET);
  // The second call is refused because a demon is already there, and it costs nothing: one ticket
  // of ten is gone, not two.
  for (const code of [0, 10001]) {
    visitor.ask(messages.callDemon, null);
    expect(visitor.last(messages.demonCalled)[0]).toBe(code);
  }
  expect([held, countOf(visitor.player, DEMON_TICKET)]).toEqual([10, 9]);
  const { id } = visitor.player;
  // The visitor strikes their own demon, so both powers are equal and each blow takes the usual 25
  // of 100.
  for (const left of [75, 50, 25, 0]) {
    visitor.ask(messages.fightDemon, [id]);
    expect(visitor.last(messages.demonFought)[1]?.[5]).toBe(left);
  }
  visitor.ask(messages.takeDemon, [id]);
  expect([visitor.last(messages.demonTaken)[0], visitor.last(messages.demons)[0]]).toEqual([0, null]);
  // The next day is still in the same week, so the score must have outlived the change of day.
  // Four blows of 25 make 100.
  vi.setSystemTime(new Date(2026, 5, 4, 12));
  visitor.ask(messages.askDemons, null);
  visitor.ask(askOwnRank, [DEMON_RANK, 0]);
  expect(visitor.last(ownRank)[2]).toBe(100);
});

it("leaves a box when the guard falls, which is dug out and opened in time", () => {
  visitor.ask(messages.askTreasure, null);
  give(visitor.player, [[SNATCH_TICKET, 1]], SILENT);
  visitor.ask(messages.attackGuard, null);
  // Ten ripened tickets and the one given make 11; the guard falls after three blows, which leaves
  // 8.
  expect([visitor.last(messages.guardAttacked)[0], countOf(visitor.player, SNATCH_TICKET)]).toEqual([0, 8]);
  const open = (): number => {
    visitor.ask(messages.openBox, [0]);
    return visitor.last(messages.boxOpened)[0];
  };
  visitor.ask(messages.digBox, [0]);
  // The box has only just been started, so opening it is refused and it stays in its slot.
  expect(open()).toBe(10001);
  visitor.ask(messages.askHelp, [0]);
  vi.advanceTimersByTime(31 * 60_000);
  visitor.ask(messages.askTreasure, null);
  // The box is opened first, but opening sends no new list, so the last one still shows it. Only
  // the next request brings the empty list.
  expect([open(), visitor.last(messages.treasure)[2].length]).toEqual([0, 1]);
  visitor.ask(messages.askTreasure, null);
  expect(visitor.last(messages.treasure)[2]).toEqual([]);
});
