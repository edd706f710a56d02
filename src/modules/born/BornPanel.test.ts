/*
 * Opens the panel on a level and tasks given to BornModel, then compares the button, the number of
 * visible rows and the box of the highest level. The import of the test views is there for its
 * side effects.
 */
import { afterAll, beforeAll, expect, it } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { ModulesUtil } from "../common/ModulesUtil";
import { BornModel } from "./BornModel";
import { BornPanel } from "./BornPanel";
import type { EraNode } from "./messages";

const [LAST, FIRST] = [102, 101];

beforeAll(() =>
  useTables({
    promotion: [
      { level: FIRST, name: "一阶", tasks: [1, 2], realm: "甲" },
      { level: LAST, name: "二阶", realm: "乙" },
    ],
    era_task: [1, 2].map((id) => ({ id, text: "task", aim: [0, 5] })),
  }),
);
afterAll(() => useTables({}));

it.each<[why: string, level: number, nodes: EraNode[], button: boolean, rows: number]>([
  [
    "a task left",
    FIRST,
    [
      [1, 2, 5],
      [2, 1, 5],
    ],
    false,
    2,
  ],
  [
    "all claimed",
    FIRST,
    [
      [1, 2, 5],
      [2, 2, 5],
    ],
    true,
    0,
  ],
  ["nothing more to reach", LAST, [], false, 2],
])("with %s", (_why, level, nodes, button, rows) => {
  // Without a fresh model, going from 101 to 102 between cases would count as a rise and try to
  // open its window.
  ModulesUtil.reInstance(BornModel);
  BornModel.instance.updateInfo([level, nodes]);
  const panel = BornPanel.create();
  panel.onOpened();
  const shown = [panel.item_0, panel.item_1, panel.item_2, panel.item_3].filter(({ visible }) => visible);
  // On the last level no tasks are sent, so the two rows are those of level 101, the row before
  // it.
  expect([panel.btn.visible, shown.length, panel.hBoxEraMaxLevel.visible]).toEqual([button, rows, level === LAST]);
  panel.destroy();
});
