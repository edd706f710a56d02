/*
 * Checks the shooting game and the tasks of a festival through a visitor who sends requests and
 * reads the last message of a kind. The clock is fake, because which levels are open depends on
 * the week. Rewards are measured by the laurels in the bag, before and after each win.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { festivalItems } from "../../content/festivals";
import bagRows from "../../content/rows/bag";
import itemRows from "../../content/rows/festivals";
import fairRows from "../../content/rows/guoqing";
import moonRows from "../../content/rows/moonday";
import gameRows from "../../content/rows/shooting_game";
import { goTo } from "../../src/game/scene/messages";
import { askActivities } from "../../src/modules/funcOpen/messages";
import { mapLoaded } from "../../src/modules/login/messages";
import { SHOOTING } from "../../src/modules/miniGame/games";
import * as messages from "../../src/modules/moonday/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import "./moonday";
import { countOf } from "./bag";

// Replaces the maps with open ground, so that entering a scene needs no map data.
vi.mock("../scene/maps", () => import("../../test/openGround"));

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2027, 5, 2, 12) });
  await useTables(bagRows, itemRows, fairRows, moonRows, gameRows, { scene: [{ id: 1001 }] });
}, 60_000);
afterEach(() => void vi.useRealTimers());

it("lets whoever sees the festival play its game and do its tasks, before its store opens", () => {
  const visitor = new Visitor(46);
  visitor.ask(askActivities, null as never);
  const triesLeft = (): number => visitor.last(messages.game)[3];
  expect([triesLeft(), visitor.last(messages.tasks)[1].length]).toEqual([5, 5]);
  // One finished level uses up one of the five tries.
  visitor.ask(messages.levelPassed, [1, 150, false]);
  expect(triesLeft()).toBe(4);
});

it("pays for a level that was begun before the week changed, and for no other that is locked by then", () => {
  // June 6, 2027 is a Sunday, one minute before the next week.
  vi.setSystemTime(new Date(2027, 5, 6, 23, 59));
  const visitor = new Visitor(46);
  const win = (level: number): number => {
    const before = countOf(visitor.player, festivalItems.laurel);
    visitor.ask(messages.levelPassed, [level, 0, false]);
    return countOf(visitor.player, festivalItems.laurel) - before;
  };
  // Level 3 is tried before level 2 is won and pays nothing.
  expect([win(1), win(3), win(2)]).toEqual([2, 0, 4]);
  // Enters level 3 while it is still the old week; this start is what makes its win count after
  // midnight.
  visitor.ask(goTo, [gameRows.scene[0]?.id ?? 0, 1, [SHOOTING, 3], [0, 0]]);
  visitor.ask(mapLoaded, null as never);
  vi.setSystemTime(new Date(2027, 5, 7, 0, 1));
  // Level 2 wasn't the one begun, so it pays nothing, whereas level 3 pays its 6.
  expect([win(2), win(3)]).toEqual([0, 6]);
});
