/*
 * Runs the models against small made-up tables and checks three things: the numbers in a sprint's
 * tip, the states given to the tabs, and the warning in the ranking by points. Rankings are fed in
 * as server messages, through getInfo and updateInfo, and results are read from the marked values
 * of the tip or from spies.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { PlayerModel } from "../player/PlayerModel";
import type { SoaringNode } from "../soaring_rank/messages";
import { SoaringRankModel } from "../soaring_rank/SoaringRankModel";
import type { RankNode } from "./messages";
import { SprintRankModel } from "./SprintRankModel";

const OWN = 7;
/**
 * Place 5 falls into grade 2; the next better grade ends at place 3 and asks for 85000. Place 20
 * is in grade 2 as well, with a floor of 80000.
 */
const grades = [
  { grade: 0, range: [1, 1], floor: 90_000 },
  { grade: 1, range: [2, 3], floor: 85_000 },
  { grade: 2, range: [4, 50], floor: 80_000, tip: "加油" },
];

beforeEach(async () => {
  await useTables({
    sprint_rank: grades.map((row) => ({ ...row, type: 2 })),
    feisheng_rank: grades.map(({ floor: _, ...row }) => ({ ...row, type: 2, score: 300 })),
    blend: [{ id: 56007, numbers: [0.1, 0.1] }],
  });
  // Each case gets fresh models, else the places and the watched place of the one before would
  // linger.
  ModulesUtil.clearInstance(SprintRankModel);
  ModulesUtil.clearInstance(SoaringRankModel);
  vi.spyOn(PlayerModel.instance, "actorId", "get").mockReturnValue(OWN);
});
afterEach(() => void vi.restoreAllMocks());

/**
 * The g flag is needed, as matchAll throws without it.
 */
const marked = /<span[^>]*>([^<]*)<\/span>/g;
const valuesOf = (line = ""): (string | undefined)[] => [...line.matchAll(marked)].map(([, value]) => value);

it.each<readonly [string, readonly (readonly [place: number, power: number, id: number])[], readonly string[] | null]>([
  ["alone at the top", [[1, 5000, OWN]], ["5000"]],
  ["far ahead", [[1, 123_456, OWN]], ["12.35万"]],
  [
    "first by nothing",
    [
      [1, 90_000, OWN],
      [2, 90_000, 8],
    ],
    ["1"],
  ],
  [
    "behind somebody",
    [
      [3, 88_000, 8],
      [5, 87_000, OWN],
    ],
    ["1001", "3"],
  ],
  ["behind a free place", [[5, 81_000, OWN]], ["4000", "3"]],
  ["not ranked", [], ["80000", "20"]],
])("tells how far the next place of a sprint is: %s", (_, places, told) => {
  const nodes = places.map(([place, power, id]): RankNode => [place, "", power, id, 0]);
  SprintRankModel.instance.getInfo([1, 2, [[2, null, null, nodes, 0]]]);
  const tip = SprintRankModel.instance.getTipsInfo();
  // A tip of null passes through as null, so a case can also expect that there is none.
  expect(tip && valuesOf(tip[0])).toEqual(told);
});

it("marks the sprints that are over and those to come, while they are shown at all", () => {
  const states = vi.spyOn(FuncOpenModel.instance, "setActionOpen").mockReturnValue();
  const isShown = vi.spyOn(FuncOpenModel.instance, "getFuncNeedShow").mockReturnValue(false);
  SprintRankModel.instance.updateInfo([1, 3, 1000, ""]);
  expect(states).not.toHaveBeenCalled();
  isShown.mockReturnValue(true);
  SprintRankModel.instance.updateInfo([1, 3, 1000, ""]);
  // Types 1 and 2 lie before 3; the running one counts among those to come.
  expect(states.mock.calls.map(([, state]) => state)).toEqual([1, 1, 3, 3, 3, 3]);
});

it("warns whoever leads by points when the second comes close, and not before", () => {
  const warned = vi.spyOn(GlobalData.dispatcher, "event");
  const times = (): number => warned.mock.calls.filter(([event]) => event === "SOARING_RANK_CHANG").length;
  const model = SoaringRankModel.instance;
  const rank = (second: number): void => {
    const nodes: SoaringNode[] = [
      [1, "", 1000, OWN, 0],
      [2, "", second, 8, 1],
    ];
    model.getInfo([1, 2, 1000, "", nodes, 0]);
  };
  model.param = 1000;
  rank(800);
  // 1000 against 800, and one more to overtake.
  expect(valuesOf(model.getTipsInfo()?.[0])).toEqual(["201"]);
  rank(950);
  // The count runs over the whole test, so the 1 at the end means that just the last step has
  // warned.
  expect(times()).toBe(0);
  rank(960);
  expect(times()).toBe(1);
});
