/*
 * Plays three guild events, the quiz, the party and the mine, from entry to end with a visitor who
 * speaks to the server by messages. Each test picks its own time of day, because the events open
 * by the clock, and then advances faked time instead of waiting. The tables are cut down to a few
 * rows, so the expected numbers follow from the values given here.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import items from "../../content/rows/items";
import privileges from "../../content/rows/privileges";
import skills from "../../content/rows/skills";
import { answerQuestion, question, quizOver, quizRewards } from "../../src/modules/answer/messages";
import { copyEnded } from "../../src/modules/dungeon/messages";
import { catchSoap, partyState, soapCaught } from "../../src/modules/kunlun/messages";
import { guildRanks } from "../../src/modules/rankingList/messages";
import { askPlunders, claimAward, miners, ownMine, plunders } from "../../src/modules/snake/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { watchTime } from "../game/keepsTold";
import { Room } from "../scene/Room";
import "./answer";
import { guilds } from "./guilds";
import "./kunlun";
import "./snake";
import { visitOf } from "./scene";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [QUIZ, PARTY, MINE] = [3101, 2251, 2433];
const [BEETLE, SERPENT] = [7001, 7002];
const SECOND = 1000;
let stop = (): void => {};

async function at(hour: number, minute: number): Promise<Visitor> {
  // The clock is set before tables and visitor are made, so that whatever reads the time sees the
  // chosen hour.
  vi.useFakeTimers({ now: new Date(2026, 5, 1, hour, minute, 1) });
  await useTables(
    {
      scene: [{ id: 1001 }, { id: QUIZ, type: 60 }, { id: PARTY, type: 22 }, { id: MINE, type: 48, reviveMs: 8000 }],
      action_open: [472, 144, 11901].map((id) => ({ id })),
      family_question: [{ text: "?", a: "A", b: "B", right: 2 }],
      scene_copy_snake: [{ occ: BEETLE }, { occ: SERPENT, isBoss: 1 }],
      snake_award: [
        { id: 1, score: 4 },
        { id: 2, score: 12 },
      ],
      monster: [BEETLE, SERPENT].map((id) => ({ id, life: 100, level: 1 })),
      blend: [
        { id: 30001, numbers: [60 * SECOND] },
        { id: 30002, numbers: [2] },
        { id: 30004, numbers: [100] },
        { id: 30006, numbers: [120 * SECOND] },
        { id: 30009, numbers: [30] },
      ],
    },
    attributes,
    skills,
    bag,
    items,
    privileges,
  );
  const visitor = new Visitor(60);
  // The watch keeps running until it is stopped, so its stop function is kept for afterEach.
  stop = watchTime();
  vi.advanceTimersByTime(SECOND);
  return visitor;
}

beforeEach(() => vi.restoreAllMocks());
afterEach(() => {
  stop();
  vi.useRealTimers();
});

it("asks the guilds, and counts for each the side on which its members stand", async () => {
  const visitor = await at(19, 15);
  // Without a guild the quiz refuses entry; the same request succeeds once one is founded.
  expect(visitor.enter(QUIZ)).toBe(11045);
  const guild = guilds.found(visitor.player, "问心");
  expect(visitor.enter(QUIZ)).toBe(0);
  const [id] = visitor.last(question);
  // Answer 2 is the right one in the single question of the table.
  visitor.ask(answerQuestion, [id, 2]);
  vi.advanceTimersByTime(20 * SECOND);
  const points = visitor.last(guildRanks)[2].find(([known]) => known === guild.id)?.[2];
  // After twenty seconds the next question is up, the guild has 10 points and rewards have come
  // once.
  expect([visitor.last(question)[0], points, visitor.heard(quizRewards).length]).toEqual([id + 1, 10, 1]);
  const comesBackTo = (): number | undefined => {
    // Losing the line and coming back shows where the server puts the player: in the quiz while it
    // runs, in the ordinary scene once it is over.
    visitor.loseLine();
    visitor.come();
    return visitOf(visitor.player)?.room.sceneId;
  };
  expect(comesBackTo()).toBe(QUIZ);
  vi.advanceTimersByTime(30 * 60 * SECOND);
  expect([visitor.heard(quizOver).length, comesBackTo()]).toEqual([1, 1001]);
  expect(visitor.enter(QUIZ)).toBe(11045);
});

it("doubles the rewards of whoever catches soap in the yellow, and sends home who has bathed enough", async () => {
  const visitor = await at(12, 10);
  expect(visitor.enter(PARTY)).toBe(0);
  // The state is polled second by second until its flag is set. The loop is synchronous, so a test
  // timeout couldn't break it off if the flag never came.
  while (!visitor.last(partyState)[5]) vi.advanceTimersByTime(SECOND);
  const [, , , start] = visitor.last(partyState);
  // A step lasts 30 ms: with a start of 100, the catch at step 105 comes after 3150 ms.
  vi.advanceTimersByTime((start + 5) * 30);
  visitor.ask(catchSoap, [start + 5]);
  // The second catch of the same soap must bring no message, so a single one is heard below.
  visitor.ask(catchSoap, [start + 5]);
  expect(visitor.heard(soapCaught)).toEqual([[1, 1]]);
  expect(visitor.last(partyState)[1]).toBeGreaterThan(Date.now());
  vi.advanceTimersByTime(60 * SECOND);
  expect(visitor.last(copyEnded)[1].length).toBeGreaterThan(0);
  // The end is told once, with rewards.
  expect(visitor.heard(copyEnded).length).toBe(1);
});

it("lets players win crystals from monsters and from each other", async () => {
  const visitor = await at(12, 25);
  guilds.found(visitor.player, "龙晶");
  expect(visitor.enter(MINE)).toBe(0);
  visitor.kill(visitor.alive.find(({ row }) => row.id === BEETLE));
  const { room, fighter } = visitOf(visitor.player) ?? {};
  // The rival is one of those whom the room itself leads, so no second visitor is needed.
  const rival = [...(room?.led.values() ?? [])][0];
  if (!room || !fighter || !rival) throw new Error("nobody else is there");
  // The last two lists hold the awards that can be claimed and those already claimed; one beetle
  // is enough for the first award but not for the second.
  expect(visitor.last(ownMine).slice(4)).toEqual([[1], []]);
  // The guests are told of the fall directly, so the result doesn't hang on how a fight would go.
  for (const guest of Room.guests) guest.fell?.(room, rival, fighter);
  expect(visitor.last(ownMine).slice(0, 2)).toEqual([1, rival.name]);
  visitor.ask(claimAward, [1]);
  expect(visitor.last(ownMine).slice(4)).toEqual([[], [1]]);
  // The same call with the two fighters exchanged covers the opposite outcome.
  for (const guest of Room.guests) guest.fell?.(room, fighter, rival);
  expect(visitor.last(ownMine)[2]).toBe(1);
  visitor.ask(askPlunders, [visitor.player.id]);
  expect(visitor.last(plunders)[0].map(([kind]) => kind)).toEqual([1, 0]);
  // Six minutes lead from 12:25 past the half hour, when the contest is over and the serpent must
  // be gone.
  vi.advanceTimersByTime(6 * 60 * SECOND);
  expect([visitor.last(miners)[3], visitor.alive.some(({ row }) => row.id === SERPENT)]).toEqual([true, false]);
});

it("counts the crystals of a contest over midnight for the day that brought them", async () => {
  const visitor = await at(23, 55);
  guilds.found(visitor.player, "子夜");
  expect(visitor.enter(MINE)).toBe(0);
  const win = (): void => visitor.kill(visitor.alive.find(({ row }) => row.id === BEETLE));
  win();
  win();
  expect(visitor.last(ownMine).slice(4)).toEqual([[1], []]);
  // This crosses midnight, and both lists are empty again for the new day.
  vi.advanceTimersByTime(6 * 60 * SECOND);
  expect(visitor.last(ownMine).slice(4)).toEqual([[], []]);
  win();
  // A single win reaches the first award again but not the second, so the two wins from before
  // midnight aren't added to it.
  expect(visitor.last(ownMine).slice(4)).toEqual([[1], []]);
});
