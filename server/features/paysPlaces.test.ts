/*
 * Tests that weekly rankings pay their places by letter, once and with distinct places. A fake
 * clock is moved past the end of the week, and endPeriods then does the paying. The rankings are
 * there because sparring and teamTomb are imported for their effects.
 */
import { beforeEach, expect, it, vi } from "vitest";
import contestRows from "../../content/rows/coupleContests";
import emailRows from "../../content/rows/email";
import tombRows from "../../content/rows/teamTomb";
import { newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { type Player, rolePart } from "../game/Player";
import { people } from "../game/people";
import { endPeriods } from "../game/periods";
import { World } from "../game/World";
import "./sparring";
import "./teamTomb";

const LETTER = 2;
const SERVER = 3;
const mails = rolePart("mail", () => ({ mails: [] as (readonly unknown[])[] }));
/**
 * Picks mails by the kind at position 9 and returns what stands at position 10, the place and the
 * name of the ranking.
 */
const lettersOf = (player: Player): unknown[] =>
  mails(player)
    .mails.filter((mail) => mail[9] === LETTER)
    .map((mail) => mail[10]);
const wed = new Date(2026, 5, 3, 12);

beforeEach(async () => {
  vi.useFakeTimers({ now: wed });
  await useTables(contestRows, tombRows, emailRows, { scene: [{ id: 1001 }] });
  // Vitest runs a function returned from beforeEach after the test, which brings the real clock
  // back.
  return () => vi.useRealTimers();
});

const another = (name: string): Player =>
  World.instance.take(World.instance.store.create({ account: name, serverId: SERVER, name, sex: 2 }));

it("pays the places of a week once, by what everybody had at its end", () => {
  const climbed = rolePart("teamTomb", () => ({ week: "", cumulated: 0 }));
  const [first, second, late] = [newRole(), another("乙"), another("丙")];
  endPeriods();
  Object.assign(climbed(first), { week: "Mon Jun 01 2026", cumulated: 500 });
  Object.assign(climbed(second), { week: "Mon Jun 01 2026", cumulated: 400 });
  Object.assign(climbed(late), { week: "Mon Jun 01 2026", cumulated: 9 });
  // One minute before five on Monday the old week still runs, so no letter may have come.
  vi.setSystemTime(new Date(2026, 5, 8, 4, 59));
  endPeriods();
  expect(lettersOf(first)).toEqual([]);
  // The server stood still for more than a week.
  vi.setSystemTime(new Date(2026, 5, 17, 6));
  endPeriods();
  // The second call must add no letter. The third player, with a value of 9, gets none at all.
  endPeriods();
  expect([first, second, late].map(lettersOf)).toEqual([[[1, "组队古墓"]], [[2, "组队古墓"]], []]);
});

it("no two couples of a week hold the same place", () => {
  const sparring = rolePart("sparring", () => ({ week: "", score: 0 }));
  const marriage = rolePart("marriage", () => ({ partner: 0 }));
  const players = [newRole(), another("乙")];
  endPeriods();
  for (const [i, player] of players.entries()) {
    // Scores of 900 and 899 keep the order clear.
    Object.assign(sparring(player), { week: "Mon Jun 01 2026", score: 900 - i });
    marriage(player).partner = people(SERVER)[i]?.id ?? 0;
  }
  // Five o'clock sharp already ends the week.
  vi.setSystemTime(new Date(2026, 5, 8, 5));
  endPeriods();
  expect(players.map(lettersOf)).toEqual([[[1, "情缘切磋"]], [[2, "情缘切磋"]]]);
});
