import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import contestRows from "../../content/rows/jiumentidu";
import skills from "../../content/rows/skills";
import { setPost } from "../../src/modules/faction/messages";
import { BOSS_MAP, CHALLENGE_MAP, DUEL_MAP, FIELD_MAP, ROBBERY_MAP } from "../../src/modules/jiumentidu/governors";
import * as messages from "../../src/modules/jiumentidu/messages";
import { mapLoaded } from "../../src/modules/login/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { watchTime } from "../game/keepsTold";
import { Room } from "../scene/Room";
import { associationOf, clans } from "./faction";
import "./jiumentidu";
import "./jiumentiduMeeting";
import { visitOf } from "./scene";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const MINUTE = 60_000;
let visitor: Visitor;

async function begin(hour: number, minute: number): Promise<void> {
  vi.setSystemTime(new Date(2026, 5, 3, hour, minute));
  const open = [384, 385, 901951].map((id) => ({ id, openCond: [] }));
  const scene = [{ id: 1001 }, ...contestRows.scene];
  await useTables({ ...contestRows, scene, action_open: open, faction: [{ lv: 1 }] }, attributes, skills, bagRows);
  visitor = new Visitor(70);
  watchTime();
  vi.advanceTimersByTime(1100);
}
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const contest = (): messages.Contest => {
  visitor.ask(messages.askContest, null);
  return visitor.last(messages.contest);
};

it("lets the one who strikes hardest challenge the governor, and the winner govern", async () => {
  await begin(15, 58);
  expect([contest()[1], visitor.enter(BOSS_MAP)]).toEqual([messages.BOSS, 0]);
  const rival = new Visitor(70, visitor);
  const stranger = new Visitor(70, rival);
  const ofOthers = clans.on(3).find(({ isMain }) => !isMain);
  if (ofOthers) clans.join(stranger.player, ofOthers);
  for (const each of [rival, stranger]) each.enter(BOSS_MAP);
  // Who belongs to another clan has his rewards, but can't govern this one.
  for (const [i, each] of [stranger, visitor, rival].entries()) {
    const { room, fighter } = visitOf(each.player) ?? {};
    if (!room || !fighter) throw new Error("nobody is there");
    for (const guest of Room.guests) guest.struck?.(room, visitor.lord, fighter, 1e12 - i);
  }
  vi.advanceTimersByTime(3 * MINUTE);
  expect(visitor.last(messages.bossResult).slice(0, 2)).toEqual([2, 1e12 - 1]);
  expect(contest()[1]).toBe(messages.BREAK);
  expect([contest()[3]?.[0], contest()[4]?.[0]]).toEqual([visitor.player.id, rival.player.id]);
  for (const each of [visitor, rival]) {
    each.ask(mapLoaded, null);
    each.ask(messages.getReady, null);
  }
  vi.advanceTimersByTime(9 * MINUTE + 10_000);
  expect([visitor, rival, stranger].map((each) => each.heard(messages.duelBegins).length)).toEqual([1, 1, 0]);
  // After a new login the question comes with his map: before, his client would close it again.
  rival.loseLine();
  rival.come();
  expect(rival.heard(messages.duelBegins)).toHaveLength(2);
  expect([visitor.enter(DUEL_MAP), stranger.enter(DUEL_MAP)]).toEqual([0, 50241]);
  const { room, fighter: own } = visitOf(visitor.player) ?? {};
  if (own) own.isGuarded = true;
  vi.advanceTimersByTime(MINUTE);
  // His likeness has begun without him.
  expect(room?.led.has(rival.player.id)).toBe(true);
  expect(rival.enter(DUEL_MAP)).toBe(0);
  expect([room?.led.size, room?.fighters.size]).toEqual([0, 2]);
  vi.advanceTimersByTime(4 * MINUTE);
  const governor = associationOf(3)?.governor ?? 0;
  const winner = [visitor, rival].find(({ player }) => player.id === governor);
  expect(winner && clans.of(winner.player)?.isMain).toBe(true);
  expect([contest()[1], contest()[0], contest()[3]?.[0]]).toEqual([messages.OFF_SEASON, 1, governor]);
  const clan = associationOf(3);
  const next = clan && clans.membersOf(clan).find(({ id }) => id !== governor);
  if (!clan || !winner || !next) throw new Error("nobody is there to follow him");
  clan.governsSince -= 3 * 24 * 60 * MINUTE;
  const days = (): unknown => [contest()[3]?.[0], contest()[3]?.[9]];
  expect(days()).toEqual([governor, 4]);
  winner.ask(setPost, [next.id, 1]);
  expect(days()).toEqual([next.id, 1]);
});

it("counts points for each third of the boss's life, and lets them be robbed", async () => {
  await begin(12, 21);
  const rival = new Visitor(70, visitor);
  for (const each of [visitor, rival]) {
    expect([each.enter(FIELD_MAP), each.enter(CHALLENGE_MAP)]).toEqual([0, 0]);
    vi.advanceTimersByTime(100);
    each.lord.life = each.lord.maxLife * 0.3;
  }
  vi.advanceTimersByTime(46_000);
  expect(visitor.last(messages.fightResult)).toEqual([true, [null, null, null, null, "", 1000]]);
  expect([visitor.enter(FIELD_MAP), visitor.enter(CHALLENGE_MAP)]).toEqual([0, 50243]);
  visitor.ask(messages.rob, [rival.player.id]);
  expect(visitor.last(messages.robbery)[0]).toBe(0);
  vi.advanceTimersByTime(3100);
  expect(visitOf(visitor.player)?.room.sceneId).toBe(ROBBERY_MAP);
  vi.advanceTimersByTime(10 * MINUTE);
  expect(visitor.last(messages.ranks)[0]).toHaveLength(2);
});

it("counts a fight that the end of the meeting breaks off", async () => {
  await begin(12, 29);
  vi.advanceTimersByTime(30_000);
  expect([visitor.enter(FIELD_MAP), visitor.enter(CHALLENGE_MAP)]).toEqual([0, 0]);
  vi.advanceTimersByTime(100);
  visitor.lord.life = visitor.lord.maxLife * 0.3;
  vi.advanceTimersByTime(31_000);
  const own = visitor.last(messages.ranks)[0].find(([id]) => id === visitor.player.id);
  expect([own?.[5], visitor.last(messages.fightResult)[0]]).toEqual([1000, true]);
});
