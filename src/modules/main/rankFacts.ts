import { GlobalData } from "../../base/GlobalData";
import { cityRankFacts } from "../activity_cizhou/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { soaringRankFacts } from "../soaring_rank/facts";
import { sprintRankFacts } from "../sprint_rank/facts";
import type { Ranking } from "./Ranking";

export const SPRINT_RANKS = 138;
export const SOARING_RANKS = 164;
export const CITY_RANKS = 86000;

/** The windows where that grows which a type of ranking ranks; 2663 and 7 are the role's. */
const WINDOWS: Readonly<Record<number, readonly number[]>> = {
  1: [501],
  2: [126, 7, 2663],
  3: [83, 7, 2663],
  4: [1011, 7, 2663],
  5: [322, 7, 2663],
  6: [1013, 7, 2663],
  8: [521],
  9: [1025, 2663],
};

const stateOf = (funcId: number): number => FuncOpenModel.instance.getFuncStateById(funcId);
const isRanked = (panelId: number, { type }: Ranking): boolean => WINDOWS[type]?.includes(panelId) ?? false;

/** Players see a ranking in state 3 whether it runs or not. */
const isOnShow = (funcId: number, { isRunning }: Ranking): boolean =>
  stateOf(funcId) === 3 || (stateOf(funcId) === 1 && isRunning);

/** The rankings of the whole server: by power, by points, and that of several servers. */
export const rankFacts = {
  sprint: (): Ranking => sprintRankFacts.ranking(),
  soaring: (): Ranking => soaringRankFacts.ranking(),
  city: (): Ranking => cityRankFacts.ranking(),

  isSprintOnShow: (): boolean => isOnShow(SPRINT_RANKS, rankFacts.sprint()),

  /** The ranking that the player can still rise in, by power before points. */
  running(): Ranking | null {
    const functions = FuncOpenModel.instance;
    const offered = [
      functions.getFuncNeedShow(SPRINT_RANKS) ? rankFacts.sprint() : null,
      functions.getFuncNeedShow(SOARING_RANKS) ? rankFacts.soaring() : null,
    ];
    return offered.find((ranking) => ranking?.isRunning && ranking.end >= GlobalData.serverTime) ?? null;
  },

  /** What grows in this window is ranked now. */
  isOpenFor(panelId: number): boolean {
    const sprint = rankFacts.sprint();
    if (sprint.type) return isRanked(panelId, sprint) && [1, 3].includes(stateOf(SPRINT_RANKS)) && sprint.isRunning;
    return isRanked(panelId, rankFacts.soaring()) && [1, 3].includes(stateOf(SOARING_RANKS));
  },

  /** The item pushes the player up in a ranking of these days. */
  isPushedBy(itemId: number): boolean {
    const [sprint, soaring] = [rankFacts.sprint(), rankFacts.soaring()];
    return (
      (isOnShow(SPRINT_RANKS, sprint) && sprint.pushItems.includes(itemId)) ||
      (isOnShow(SOARING_RANKS, soaring) && soaring.pushItems.includes(itemId))
    );
  },
};
