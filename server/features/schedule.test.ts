/*
 * Runs a small plan of activities under a false clock and checks which of them run, until when, in
 * which edition, and when the client is told. The calendar date and the server's age are moved
 * together, because the plan depends on both. A visitor asks for the list before each test, so
 * later lists count as changes to one already known.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { activities, askActivities } from "../../src/modules/funcOpen/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { isFunctionOpen, runningActivities } from "./functions";
import { growth } from "./player";
import { editionOf, schedule, tellActivities, tellsWithActivities } from "./schedule";

vi.mock("../scene/maps", () => import("../../test/openGround"));
/**
 * Mocks are lifted above the imports, so the value they use has to be lifted with them.
 */
const today = vi.hoisted(() => ({ openDay: 1 }));
vi.mock("./player", async (original) => ({ ...(await original<object>()), openDay: () => today.openDay }));

const [FAIR, RANKING, WHEEL, LATE, OPENING, WEEKEND, RESERVED, PAGE] = [1, 2, 3, 4, 5, 6, 7, 8];
let reserved = false;
// Set before the plan is scheduled: an id that already has a rule keeps it, while its tab still
// gets a planned one that follows it.
runningActivities.set(RESERVED, () => [RESERVED, 0, 0, reserved ? 1 : 0, 0, []]);
schedule([
  {
    id: FAIR,
    name: "盛会",
    from: [1, 20],
    editions: true,
    tabs: [
      { id: FAIR, name: "盛会" },
      { id: RANKING, name: "排行", templates: [31, 32], extra: [9] },
      { id: WHEEL, name: "转盘", days: [2, 3] },
      { id: LATE, name: "晚些", from: [1, 30] },
    ],
  },
  { id: OPENING, name: "开服", from: [1, 1], days: [1, 10] },
  { id: WEEKEND, name: "周末", from: [1, 1], weekdays: [5, 6] },
  { id: RESERVED, name: "预约", from: [1, 1], tabs: [{ id: PAGE, name: "页" }] },
]);

/**
 * Months count from 0, so 5 is June.
 */
const june = (day: number): number => new Date(2026, 5, day).getTime();
let visitor: Visitor;
/** Wednesday, the third of June 2026, is the server's second day. */
function goTo(day: number): void {
  vi.setSystemTime(new Date(2026, 5, day, 12));
  today.openDay = day - 1;
}

beforeEach(async () => {
  vi.useFakeTimers();
  reserved = false;
  goTo(3);
  const ids = [FAIR, RANKING, WHEEL, LATE, OPENING, WEEKEND, RESERVED, PAGE];
  await useTables({ action_open: ids.map((id) => ({ id, isActivity: 1 })), scene: [{ id: 1001 }] });
  visitor = new Visitor(20);
  // Without this first list the server would tell no changes at all.
  visitor.ask(askActivities, null as never);
});
afterEach(() => void vi.useRealTimers());

/**
 * Ended activities are listed as well, with state 0.
 */
const running = (): unknown[] => visitor.last(activities)[0].filter(([, , , state]) => state > 0);

it("runs what the plan has for the day, each with its end", () => {
  // Without days of its own the fair ends on the next Monday, June 8. The wheel's last day is 3
  // and today is 2, so it ends when June 5 begins; in the same way day 10 leads to June 12.
  expect(running()).toEqual([
    [FAIR, 1, 0, 1, june(8), []],
    [RANKING, 31, 0, 1, june(8), [9]],
    [WHEEL, 1, 0, 1, june(5), []],
    [OPENING, 0, 0, 1, june(12), []],
  ]);
  expect([FAIR, WHEEL, LATE, WEEKEND, PAGE].map((id) => isFunctionOpen(visitor.player, id))).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
  goTo(5);
  visitor.ask(askActivities, null as never);
  // June 5 is a Friday. Friday and Saturday are in the plan and Sunday is not, so the end is the
  // beginning of June 7.
  expect(running()).toContainEqual([WEEKEND, 0, 0, 1, june(7), []]);
  expect(isFunctionOpen(visitor.player, WHEEL)).toBe(false);
});

it("changes the edition on a Monday only", () => {
  const editions = [7, 8, 9, 14, 15].map((day) => {
    goTo(day);
    return editionOf(visitor.player);
  });
  // What counts is the server's age on the week's Monday: 7 days on June 8 still give the first
  // edition all week, 14 on June 15 give the second.
  expect(editions).toEqual([1, 1, 1, 1, 2]);
  visitor.ask(askActivities, null as never);
  expect(running()).toContainEqual([RANKING, 32, 1, 1, june(22), [9]]);
});

it("tells what has changed, once, and the state of what runs behind it", () => {
  const heard: string[] = [];
  tellsWithActivities(LATE, () => heard.push(`late after ${visitor.heard(activities).length}`));
  tellsWithActivities(WEEKEND, () => heard.push("weekend"));
  tellActivities(visitor.player);
  growth(visitor.player).level = 30;
  tellActivities(visitor.player);
  tellActivities(visitor.player);
  // Only the call after the new level sends a list, the second one heard, and the activity's own
  // news follows it. The weekend is closed on a Wednesday and stays silent.
  expect(heard).toEqual(["late after 2"]);
  // What a feature says of its activity holds for its tabs too.
  reserved = true;
  tellActivities(visitor.player);
  expect([isFunctionOpen(visitor.player, PAGE), visitor.heard(activities).length]).toEqual([true, 3]);
});
