/*
 * Checks that defeating a boss leaves festival items outside the wave map and none inside it, by
 * reporting the deed directly instead of fighting.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { festivalItems } from "../../content/festivals";
import shared from "../../content/rows/activity_cizhou";
import waveRows from "../../content/rows/activityBossCity";
import bagRows from "../../content/rows/bag";
import itemRows from "../../content/rows/festivals";
import { WAVES_MAP } from "../../src/modules/activityBossCity/places";
import { askActivities } from "../../src/modules/funcOpen/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import "./activityBossCity";
import { countOf } from "./bag";
import { deed } from "./deeds";
import "./festivalExtras";

vi.mock("../scene/maps", () => import("../../test/openGround"));

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2027, 5, 2, 12) });
  // The wave rows bring scenes of their own, so the two lists are joined by hand; a plain scene
  // entry would replace them.
  await useTables(shared, itemRows, bagRows, { ...waveRows, scene: [{ id: 1001 }, ...waveRows.scene] });
});
afterEach(() => void vi.useRealTimers());

const { stones, wish, incense, badge } = festivalItems;

it("has bosses leave something besides, but not in waves that one may fight again and again", () => {
  const visitor = new Visitor(65);
  visitor.ask(askActivities, null as never);
  const found = (): number => {
    deed("boss")(visitor.player);
    // Adds up what the bag holds in total, not what the last boss left. It doesn't matter which of
    // the four items came.
    return [badge, stones[0], wish, incense].reduce((sum, id) => sum + countOf(visitor.player, id), 0);
  };
  const first = found();
  expect(first).toBeGreaterThan(0);
  visitor.enter(WAVES_MAP);
  // An unchanged total means that the second boss left nothing.
  expect(found()).toBe(first);
});
