import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { QingtongTreeModel } from "./QingtongTreeModel";

const [WATER, SOIL, HOUR] = [18240003, 18240004, 3_600_000];
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});

beforeEach(async () => {
  ModulesUtil.clearInstance(QingtongTreeModel);
  openDialog.mockClear();
  await useTables({
    tree: [
      { level: 1, award1: [WATER, 1, 10], award2: [SOIL, 1, 30], pow: 2 },
      { level: 2, award1: [WATER, 1, 10], pow: 5 },
    ],
  });
});

it("tells how much the tree has grown at the level that it had before, and nothing after a login or a new level", () => {
  const model = QingtongTreeModel.instance;
  model.updateGodTreeInfoReply([1, 500, HOUR], 0);
  model.updateGodTreeInfoReply([1, 600, HOUR], 2);
  model.updateGodTreeInfoReply([2, 700, HOUR], 3);
  model.updateGodTreeInfoReply([2, 20, HOUR], 1);
  // The third way has nothing to say at level 1.
  expect(openDialog.mock.calls).toEqual([[2605, 60]]);
});

it("lights while the event runs and the player has something for the tree", () => {
  const count = vi.spyOn(BagModel.instance, "getItemCountById").mockImplementation((id) => (id === SOIL ? 1 : 0));
  const isLit = (level: number, left: number): boolean => {
    QingtongTreeModel.instance.updateGodTreeInfoReply([level, 0, left], 0);
    return RedPointCtrl.instance.getRPProperty("qingtongtreeRp");
  };
  expect([isLit(1, HOUR), isLit(1, 0), isLit(2, HOUR)]).toEqual([true, false, false]);
  count.mockRestore();
});
