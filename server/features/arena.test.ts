/*
 * Plays the arena through a GrownVisitor that sends the client's messages and reads back the last
 * reply of a kind. The tests share `might`, which the strengthening hook reads when attributes are
 * worked out, so a test that raises it calls tellAttributes before it challenges. A challenge
 * needs opponents that were told before, which is why newsOf comes ahead of it. Time is faked, so
 * duels, cool-downs and periods pass only when a test moves the clock.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import arenaRows from "../../content/rows/arena";
import attributes from "../../content/rows/attributes";
import skills from "../../content/rows/skills";
import { goTo } from "../../src/game/scene/messages";
import * as messages from "../../src/modules/arena/messages";
import { ARENA_MAP, UNRANKED } from "../../src/modules/arena/places";
import { entryRefused } from "../../src/modules/dungeon/messages";
import { newMail } from "../../src/modules/email/messages";
import { mapLoaded } from "../../src/modules/login/messages";
import { GrownVisitor } from "../../test/GrownVisitor";
import { useTables } from "../../tools/tables/useTables";
import { endPeriods } from "../game/periods";
import "./arena";
import { strengthens, tellAttributes } from "./attributes";
import { visitOf } from "./scene";

// Vitest hoists this call above the imports, so the scene code already loads with the open ground
// in place of the maps.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const FIELD = 1001;
const [COOLING_DOWN, HAVE_CHANGED] = [11081, 11083];
const [MINUTE, HOUR] = [60_000, 3_600_000];
let might = 0;
strengthens(({ role }) => {
  // The `strong` part marks the challenger's role alone, so raising `might` leaves the opponents
  // as they are.
  if (role.parts.strong) return [[1, might]];
  // Sample people are a match for who is as far as they are.
  return role.account === "" ? [1, 2, 3].map((id) => [id, 20_000]) : [];
});

beforeEach(async () => {
  // Noon leaves ten hours until the evening letters and twelve until midnight.
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  might = 0;
  await useTables({ scene: [{ id: FIELD }] }, attributes, skills, arenaRows);
});
afterEach(() => void vi.useRealTimers());

function challenger(): GrownVisitor {
  const visitor = new GrownVisitor(27);
  visitor.player.role.parts.strong = {};
  return visitor;
}
const newsOf = (visitor: GrownVisitor) => {
  visitor.ask(messages.askArena, null);
  return visitor.last(messages.arena);
};
/**
 * The opponent's id travels in the params of the ordinary request to change maps.
 */
const challenge = (visitor: GrownVisitor, id: number): void => visitor.ask(goTo, [ARENA_MAP, 1, [id], [0, 0]]);

it("gives who wins the better rank, and the loser the next free one when a newcomer has taken his", () => {
  const visitor = challenger();
  const [[, total, left, , best], opponents] = newsOf(visitor);
  // Six rows are five opponents and, as the last one, the visitor himself, still unranked.
  expect([total, left, best, opponents.length, opponents[5]?.[4]]).toEqual([5, 5, UNRANKED, 6, UNRANKED]);
  // An id that is not among the offered ones is refused.
  challenge(visitor, 1);
  expect(visitor.last(entryRefused)).toEqual([HAVE_CHANGED]);

  // Far stronger than anybody there: nobody has to fight.
  might = 1e7;
  tellAttributes(visitor.player);
  // The slice drops the visitor's own row, then the best rank among the five is picked.
  const [loser, , , , rank = 0] = [...opponents.slice(0, 5)].sort((a, b) => a[4] - b[4])[0] ?? [];
  challenge(visitor, loser ?? 0);
  const [hasWon, , reached, before, isQuick, bonus] = visitor.last(messages.duelJudged);
  expect([hasWon, reached, before, isQuick]).toEqual([true, rank, UNRANKED, true]);
  expect(bonus).toBeGreaterThan(0);
  const [[, , after, , newBest], others] = newsOf(visitor);
  expect([after, newBest]).toEqual([4, rank]);
  // Fresh opponents come first in the new offer, so the beaten one may be missing from it.
  const beaten = others.find(([id]) => id === loser);
  if (beaten) expect(beaten[4]).toBe(rank + 1);

  // The clock has not moved since the win, so the minute of cool-down still runs.
  challenge(visitor, others[0]?.[0] ?? 0);
  expect(visitor.last(entryRefused)).toEqual([COOLING_DOWN]);
});

it("ends a duel that takes too long as lost: the attempt is gone, the rank stays", () => {
  const visitor = challenger();
  challenge(visitor, newsOf(visitor)[1][0]?.[0] ?? 0);
  visitor.ask(mapLoaded, null as never);
  expect(visitOf(visitor.player)?.room.sceneId).toBe(ARENA_MAP);
  // One second more than the two minutes a duel may last.
  vi.advanceTimersByTime(2 * MINUTE + 1000);
  expect(visitor.last(messages.duelJudged).slice(0, 3)).toEqual([false, 0, UNRANKED]);
  expect(newsOf(visitor)[0][2]).toBe(4);
  visitor.ask(messages.askDuels, null);
  expect(visitor.last(messages.duels)[0]).toHaveLength(1);
});

// The opponent is set to 0.6 of his life, so 0.3 is behind and costs one of five attempts, while
// 0.9 is ahead and costs none.
it.each([
  ["has lost the duel if he was behind", 0.3, 4],
  ["keeps his attempt if he was ahead", 0.9, 5],
])("who loses the line %s", (_rule, share, attempts) => {
  const visitor = challenger();
  const { player } = visitor;
  challenge(visitor, newsOf(visitor)[1][0]?.[0] ?? 0);
  visitor.ask(mapLoaded, null as never);
  const { room, fighter } = visitOf(player) ?? {};
  const [opponent] = room?.led.values() ?? [];
  if (fighter) fighter.life = fighter.maxLife * share;
  if (opponent) opponent.life = opponent.maxLife * 0.6;
  const { session } = player;
  // Without a session the player counts as gone; it is put back afterwards so that he can ask for
  // news again.
  player.session = null;
  vi.advanceTimersByTime(200);
  player.session = session;
  expect(newsOf(visitor)[0][2]).toBe(attempts);
});

it("pays ranked players once every evening, and brings all attempts back at midnight", () => {
  const visitor = challenger();
  might = 1e7;
  tellAttributes(visitor.player);
  // This win gives the visitor a rank to be paid for and uses up an attempt that midnight can
  // bring back.
  challenge(visitor, newsOf(visitor)[1][0]?.[0] ?? 0);
  const letters = (): number => visitor.heard(newMail).filter(([mail]) => mail[9] === 2001).length;
  const before = letters();
  endPeriods();
  // It is now 23:00, past the evening hour, so one letter is due.
  vi.advanceTimersByTime(11 * HOUR);
  endPeriods();
  expect(letters() - before).toBe(1);
  // At 01:00 the attempts are back at five, and no second letter has come.
  vi.advanceTimersByTime(2 * HOUR);
  endPeriods();
  expect([letters() - before, newsOf(visitor)[0][2]]).toEqual([1, 5]);
});
