/*
 * Checks, against the real content rows, that a finished task lights the red point only while its
 * own edition is running.
 */
import { expect, it } from "vitest";
import passportRows from "../../../content/rows/cizhouPassport";
import { useTables } from "../../../tools/tables/useTables";
import type { TaskInfo } from "../activity_common/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActivityCizhouPassportModel } from "./ActivityCizhouPassportModel";

it("points at finished tasks of the running edition only", async () => {
  await useTables(passportRows);
  const model = ActivityCizhouPassportModel.instance;
  // The inner 2 marks the task as finished and the outer 0 as not yet claimed, the pair that
  // checkRp looks for.
  const finished: TaskInfo = [[0, 2, [[0, 1, 1]]], 0];
  const isLit = (edition: number, ...tasks: readonly TaskInfo[]): boolean => {
    const ids = passportRows.operation_bible_task
      .filter(({ templateId }) => templateId === edition)
      .map(({ id }) => id);
    model.UpDatePassportTaskInfo([edition, 0, 0, true, tasks.map((task, i) => [ids[i] ?? 0, task]), 0, []]);
    return RedPointCtrl.instance.getRPProperty("cizhouPassportRp");
  };
  // The order matters: the shared model still holds edition 1's finished task when edition 2 comes
  // without any, and must stay dark.
  expect([isLit(1, finished), isLit(2), isLit(2, finished)]).toEqual([true, false, true]);
});
