/*
 * Opens a fresh bubble for several window ids, raises the ranking event and looks whether the
 * bubble shows.
 */
import { expect, test, vi } from "vitest";
import "../../../test/views";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { NO_RANKING } from "../main/Ranking";
import { rankFacts } from "../main/rankFacts";
import { CompActivityAlert } from "./CompActivityAlert";

test("only the page whose growth is ranked hears how far the next place is", () => {
  const MOUNTS = 126;
  vi.spyOn(rankFacts, "isOpenFor").mockImplementation((id) => id === MOUNTS);
  const gap = vi.fn((): readonly [string, string] | null => ["还差1200战力", ""]);
  // Both rankings give the same gap, so the outcome doesn't depend on which one the bubble asks.
  vi.spyOn(rankFacts, "sprint").mockReturnValue({ ...NO_RANKING, gap });
  vi.spyOn(rankFacts, "soaring").mockReturnValue({ ...NO_RANKING, gap });
  const shownOn = (windowId: number): boolean => {
    const bubble = CompActivityAlert.create();
    if (windowId) bubble.setWindowID(windowId);
    Stage.instance.addChild(bubble);
    GlobalData.dispatcher.event("SPRINT_RANK_HUODONG_ALERT", true);
    const isShown = bubble.visible;
    bubble.destroy();
    return isShown;
  };
  // 0 stands for a bubble that was never given a window; 501 has one, but its ranking isn't open.
  expect([0, 501, MOUNTS].map(shownOn)).toEqual([false, false, true]);
  // Without a gap there is nothing to tell, even on the ranked page.
  gap.mockReturnValue(null);
  expect(shownOn(MOUNTS)).toBe(false);
});
