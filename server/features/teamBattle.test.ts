/*
 * Plays two visitors through the life of a team by sending the requests a client would send and
 * comparing what each of them hears back. meet puts both into one team, and setOut carries that
 * team into the copy; the last test stays outside it. Advancing the fake timers also drives the
 * per-second work that fills teams, starts them and drops the missing. The visitors and the stop
 * function are made anew before each test.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import skills from "../../content/rows/skills";
import teamRows from "../../content/rows/teamBattle";
import { copyEnded, ranking } from "../../src/modules/dungeon/messages";
import { mapLoaded } from "../../src/modules/login/messages";
import * as messages from "../../src/modules/teamBattle/messages";
import { WAVE_COPY } from "../../src/modules/teamBattle/targets";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { watchTime } from "../game/keepsTold";
import { visitOf } from "./scene";
import "./teamCompany";
import "./teamWaves";

vi.mock("../scene/maps", () => import("../../test/openGround"));

let leader: Visitor;
let fellow: Visitor;
let stop = (): void => {};

beforeEach(async () => {
  // The fake timers have to be in place before watchTime starts, because the tests reach every
  // timed step by advancing them.
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  const { scene, monster, monster_res, scene_copy_team, team_target, blend } = teamRows;
  const rows = { scene: [{ id: 1001 }, ...scene], monster, monster_res, scene_copy_team, team_target, blend };
  await useTables({ ...rows, action_open: [{ id: 43, openCond: [] }] }, attributes, skills, bagRows);
  leader = new Visitor(60);
  fellow = new Visitor(60, leader);
  stop = watchTime();
});
afterEach(() => {
  stop();
  vi.useRealTimers();
});

/**
 * Reads the member list a client was last sent, not the server's own state, so a forgotten message
 * fails the test too.
 */
const names = (visitor: Visitor): string[] => visitor.last(messages.members)[0].map(([, name]) => name);

function meet(): void {
  leader.ask(messages.createTeam, [WAVE_COPY, 1]);
  leader.ask(messages.invite, [messages.OF_SERVER, fellow.player.id]);
  // The invitation carries the team's id and map, and both go back unchanged in the acceptance.
  const [, teamId, , , mapId] = fellow.last(messages.invitation);
  fellow.ask(messages.acceptInvitation, [teamId, mapId]);
}

/** The third seat is filled, the countdown runs down, and both clients have loaded the map. */
function setOut(): void {
  leader.ask(messages.beginMatch, [WAVE_COPY, 1]);
  // Ten seconds cover the 3 seconds of seeking, after which one sample person takes the free seat,
  // and then the countdown.
  vi.advanceTimersByTime(10_000);
  for (const visitor of [leader, fellow]) visitor.ask(mapLoaded, null);
}

it("brings players together, fills their team, and pays each of them for the waves of all", () => {
  meet();
  expect([names(leader), fellow.last(messages.targetChanged)]).toEqual([
    ["甲", "甲乙"],
    [0, WAVE_COPY, 1],
  ]);
  setOut();
  const room = visitOf(leader.player)?.room;
  expect([room?.sceneId, visitOf(fellow.player)?.room === room, room?.led.size]).toEqual([WAVE_COPY, true, 1]);
  vi.advanceTimersByTime(5000);
  leader.kill(leader.lord);
  expect(fellow.last(messages.wave).slice(0, 2)).toEqual([1, 3]);
  vi.advanceTimersByTime(180_000);
  const endings = [leader, fellow].map((visitor) => visitor.last(copyEnded));
  expect(endings.map(([hasWon, rewards]) => [hasWon, rewards.length > 0])).toEqual([
    [true, true],
    [true, true],
  ]);
  expect([fellow.last(ranking)[0].length, fellow.last(messages.waveTimesChanged)]).toEqual([3, [2, 1, null, 3]]);
});

it("leads who has lost his line back into the fight of his team, and pays him once", () => {
  meet();
  setOut();
  fellow.loseLine();
  // 30 seconds are twice the patience for a lost line, so he keeps his seat only because the fight
  // goes on for him.
  vi.advanceTimersByTime(30_000);
  expect(names(leader)).toContain("甲乙");
  fellow.come();
  expect(visitOf(fellow.player)?.room).toBe(visitOf(leader.player)?.room);
  leader.kill(leader.lord);
  vi.advanceTimersByTime(200_000);
  expect([fellow.heard(copyEnded).length, fellow.last(messages.waveTimesChanged)[1]]).toEqual([1, 1]);
});

it("ends with its leader, and forgets who stays away", () => {
  meet();
  fellow.ask(messages.disbandTeam, null);
  expect(fellow.last(messages.teamDisbanded)[0]).not.toBe(0);
  fellow.loseLine();
  // Outside a copy 20 seconds are enough to lose the seat, as the limit is 15.
  vi.advanceTimersByTime(20_000);
  expect(names(leader)).toEqual(["甲"]);
  fellow.come();
  leader.ask(messages.invite, [messages.OF_SERVER, fellow.player.id]);
  const [, teamId] = fellow.last(messages.invitation);
  fellow.ask(messages.acceptInvitation, [teamId, WAVE_COPY]);
  leader.ask(messages.leaveTeam, null);
  expect([fellow.heard(messages.disbanded).length, names(fellow), names(leader)]).toEqual([1, [], []]);
  // The team ended when its leader left, so its old id must be refused.
  fellow.ask(messages.acceptInvitation, [teamId, WAVE_COPY]);
  expect(fellow.last(messages.invitationAccepted)[0]).not.toBe(0);
});
