import { afterEach, beforeEach, expect, it, vi } from "vitest";
import bagRows from "../../content/rows/bag";
import itemRows from "../../content/rows/festivals";
import fairRows from "../../content/rows/guoqing";
import moonRows from "../../content/rows/moonday";
import gameRows from "../../content/rows/shooting_game";
import { askActivities } from "../../src/modules/funcOpen/messages";
import * as messages from "../../src/modules/moonday/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import "./moonday";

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
  visitor.ask(messages.levelPassed, [1, 150, false]);
  expect(triesLeft()).toBe(4);
});
