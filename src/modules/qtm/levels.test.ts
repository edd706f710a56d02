/*
 * Plays the real level tables through on numbers alone, without a world or roles. The recursive
 * search tries each allowed order of units and reports whether a win and a loss can be reached,
 * which shows that new rows keep the levels playable.
 */
import { beforeAll, expect, it } from "vitest";
import miniGame from "../../../content/rows/miniGame";
import qtm from "../../../content/rows/qtm";
import { useTables } from "../../../tools/tables/useTables";
import { DataCfg } from "../config/DataCfg";
import { QtmSceneCfg } from "../config/QtmSceneCfg";

beforeAll(() => useTables(qtm, miniGame));

const operators: Readonly<Record<number, (mine: number, operand: number) => number>> = {
  // A fight, with the same tie rule as in the game: 7 against 7 gives 14, 7 against 8 gives -1,
  // which stands for a loss.
  0: (mine, operand) => (mine >= operand ? mine + operand : -1),
  1: (mine, operand) => mine + operand,
  2: (mine, operand) => mine - operand,
  3: (mine, operand) => mine * operand,
  4: (mine, operand) => Math.ceil(mine / operand),
};

/** How a level ends in every order that the player can choose: whether one wins, and whether one loses. */
function ends(level: number, mine: number, gone: readonly number[] = []): readonly [canWin: boolean, canLose: boolean] {
  const units = QtmSceneCfg.instance.getMonstersByLevelId(level);
  const found = [false, false] as [boolean, boolean];
  for (const { id, fight, operator, preCondition, boss } of units) {
    // Each unit is used once, and only after all its guards have gone.
    if (gone.includes(id) || !preCondition.every((guard) => gone.includes(guard))) continue;
    const next = operators[operator]?.(mine, fight) ?? -1;
    // Falling below 0 or beating the boss ends this order; otherwise the search goes on with the
    // new number.
    const [wins, loses] = next < 0 ? [false, true] : boss ? [true, false] : ends(level, next, [...gone, id]);
    found[0] ||= wins;
    found[1] ||= loses;
  }
  return found;
}

it("lets every level be won, the first in any order, and the others only in a good one", () => {
  const levels = DataCfg.rows("qtm_scene").map(({ levelId, fight }) => ends(levelId, fight));
  expect(levels).toEqual([[true, false], ...levels.slice(1).map(() => [true, true])]);
  expect(DataCfg.rows("qtm_monster").filter(({ operator, fight }) => operator === 4 && fight === 0)).toEqual([]);
});
