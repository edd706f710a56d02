/*
 * Feeds BornModel through updateInfo and watches what follows: the window for a rise, the
 * BORN_UPDATE event and the red point. Each test gets fresh models, since a level left by an
 * earlier one would make the first message look like a rise.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BornModel, rebirthText } from "./BornModel";
import type { EraNode } from "./messages";

const PILL = 13240001;
const task = (id: number, state: number): EraNode => [id, state, 0];

beforeEach(async () => {
  // 304 is the last row, so no level follows it. 101 has no pill, so only a waiting reward can
  // light its red point.
  await useTables({
    promotion: [{ level: 0, pill: [[PILL, 1]] }, { level: 101 }, { level: 304, pill: [[PILL, 1]] }],
  });
  ModulesUtil.reInstance(PlayerModel);
  ModulesUtil.reInstance(BagModel);
  ModulesUtil.reInstance(BornModel);
});

it("celebrates a rise, but never what the login tells", () => {
  // The mocked open loads no window but still records each call.
  vi.spyOn(WindowManager.instance, "getWindowConfigById").mockReturnValue([384, 2, async () => ({}), null, 0, 0]);
  const open = vi.spyOn(WindowManager.instance, "open").mockReturnValue();
  const heard: number[] = [];
  // Reading the player's level inside the event proves that it is written before the event goes
  // out.
  const hear = (): void => void heard.push(PlayerModel.instance.bornLev);
  GlobalData.dispatcher.on("BORN_UPDATE", null, hear);
  const model = BornModel.instance;
  // The first 101 follows null and the second is not higher, so only 304 counts as a rise: one
  // window, but three events.
  for (const level of [101, 101, 304]) model.updateInfo([level, []]);
  expect([open.mock.calls.map(([id]) => id), heard, model.formatLv(model.lv)]).toEqual([
    [384],
    [101, 101, 304],
    [3, 4],
  ]);
  expect([rebirthText(304), rebirthText(300), rebirthText(201, "重")]).toEqual(["三转四阶", "三转", "二转一重"]);
  GlobalData.dispatcher.off("BORN_UPDATE", null, hear);
  vi.restoreAllMocks();
});

it.each<[why: string, level: number, nodes: EraNode[], pills: number, isLit: boolean]>([
  ["nothing done", 0, [task(1, 0)], 0, false],
  ["a reward waits", 101, [task(1, 2), task(2, 1)], 0, true],
  ["all claimed", 0, [task(1, 2), task(2, 2)], 0, true],
  ["a pill in the bag", 0, [task(1, 0)], 1, true],
  ["the last level", 304, [task(1, 1)], 1, false],
])("the red point with %s", (_why, level, nodes, pills, isLit) => {
  // The pills have to be in the bag first, because updateInfo ends by checking the red point.
  if (pills > 0) BagModel.instance.addItemsByBagId(0, [[PILL, pills, 5, null]]);
  BornModel.instance.updateInfo([level, nodes]);
  expect(RedPointCtrl.instance.getRPProperty("bornRP")).toBe(isLit);
});
