/*
 * Checks which ranking counts as running and which windows and items are marked, with both
 * rankings and the function states replaced by spies. A call of runs describes a whole situation,
 * and a later call in the same test replaces it.
 */
import { afterEach, expect, it, vi } from "vitest";
import { GlobalData } from "../../base/GlobalData";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { soaringRankFacts } from "../soaring_rank/facts";
import { sprintRankFacts } from "../sprint_rank/facts";
import { NO_RANKING, type Ranking } from "./Ranking";
import { rankFacts, SOARING_RANKS, SPRINT_RANKS } from "./rankFacts";

const [MOUNTS, FASHION, PARTNERS] = [126, 1025, 501];

/**
 * Both rankings end ten seconds from now unless a case gives its own end, since its fields are
 * spread last; other functions get state 0.
 */
function runs(sprint: Partial<Ranking>, soaring: Partial<Ranking>, states: readonly [number, number]): void {
  const end = GlobalData.serverTime + 10_000;
  vi.spyOn(sprintRankFacts, "ranking").mockReturnValue({ ...NO_RANKING, end, ...sprint });
  vi.spyOn(soaringRankFacts, "ranking").mockReturnValue({ ...NO_RANKING, end, ...soaring });
  vi.spyOn(FuncOpenModel.instance, "getFuncStateById").mockImplementation(
    (funcId) => ({ [SPRINT_RANKS]: states[0], [SOARING_RANKS]: states[1] })[funcId] ?? 0,
  );
}

afterEach(() => void vi.restoreAllMocks());

it("knows which ranking the player can rise in", () => {
  expect(rankFacts.running()).toBeNull();
  runs({ type: 2, isRunning: true }, { type: 9, isRunning: true }, [1, 1]);
  // Both run, and the sprint is asked first.
  expect(rankFacts.running()?.type).toBe(2);
  // An end one below the server time fails the check for >=, so type 9 follows.
  runs({ type: 2, isRunning: true, end: GlobalData.serverTime - 1 }, { type: 9, isRunning: true }, [1, 1]);
  expect(rankFacts.running()?.type).toBe(9);
  runs({}, { type: 9, isRunning: false }, [1, 1]);
  expect(rankFacts.running()).toBeNull();
});

it("marks the windows of what is ranked, and the items that help there", () => {
  const marks = (): boolean[] => [MOUNTS, FASHION, PARTNERS].map(rankFacts.isOpenFor);
  // In state 3 a ranking is on show whether it runs or not, so item 6 counts without isRunning
  // being given.
  runs({ type: 2, isRunning: true, pushItems: [5] }, { type: 9, pushItems: [6] }, [1, 3]);
  // Type 2 ranks window 126; as the sprint has a type, the soaring ranking is not asked about
  // 1025.
  expect(marks()).toEqual([true, false, false]);
  expect([5, 6, 7].map(rankFacts.isPushedBy)).toEqual([true, true, false]);
  // The sprint still has a type, so its standstill leaves all windows unmarked.
  runs({ type: 2, isRunning: false, pushItems: [5] }, { type: 9, pushItems: [6] }, [1, 1]);
  expect(marks()).toEqual([false, false, false]);
  expect([5, 6].map(rankFacts.isPushedBy)).toEqual([false, false]);
  runs({}, { type: 9 }, [1, 1]);
  expect(marks()).toEqual([false, true, false]);
});
