/*
 * Checks two decisions of LilianModel against a simulated game line: how a sweep is answered, and
 * how merged fights are switched off. Every case starts with new model instances, small tables and
 * a fresh login. Spies stand in for the VIP facts and record notices and opened windows, while the
 * line records requests, so a case can prove both what happened and what didn't.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { goTo } from "../../game/scene/messages";
import { ModulesUtil } from "../common/ModulesUtil";
import * as opening from "../core/openIfBuilt";
import { updateTimes } from "../dungeon/copyTimes";
import { DungeonModel } from "../dungeon/DungeonModel";
import { sweep, type TimesRow } from "../dungeon/messages";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { vipFacts } from "../vip/facts";
import { LilianCtrl } from "./LilianCtrl";
import { LilianModel } from "./LilianModel";
import { mergeFight, setMergeFight } from "./messages";

/**
 * The map of the trial, the privilege that sells its attempts, and its scene type.
 */
const [GOLD, SELLS_GOLD, TYPE] = [2051, 61, 5];
const privilege = vi.spyOn(vipFacts, "getPrivilegeInfoById");
const level = vi.spyOn(vipFacts, "vipLevel");
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice");
const opened = vi.spyOn(opening, "openIfBuilt");
let line: GameLine;

/**
 * Only the attempts left and the passed flag vary; position 5 fixes the challenges at 2.
 */
const row = (left: number, passed: boolean): TimesRow => [GOLD, 1, 0, 0, 0, 2, left, 0, 0, passed, 0];

beforeEach(async () => {
  // The models are singletons, so without this the times and merge states of one case would leak
  // into the next.
  ModulesUtil.clearInstance(DungeonModel);
  ModulesUtil.clearInstance(LilianModel);
  // The privilege allows 0 purchases at level 0 and 1 at levels 1 and 2. Level 2 therefore adds
  // nothing, which makes the case where nobody can buy more possible.
  await useTables({
    scene: [{ id: GOLD, type: TYPE }],
    erorr_code: [{ code: 42631, text: "买完了" }],
    privilege: [0, 1, 2].map((lv) => ({ level: lv, nodes: [[SELLS_GOLD, Math.min(lv, 1)]] })),
  });
  notice.mockReset();
  opened.mockReset();
  line = new GameLine();
  line.logIn();
  LilianCtrl.instance.setup();
});

// Each row gives the times, the VIP level, the privilege info and the expected sweeps, notices and
// windows. The second number of the info is what was bought: 0 at level 1 leaves one purchase and
// opens window 59, while 1 at level 2 has reached the limit.
it.each([
  ["was never passed", row(2, false), 1, [SELLS_GOLD, 0, GOLD], [[], ["通关后才可以扫荡"], []]],
  ["has attempts left", row(1, true), 1, [SELLS_GOLD, 0, GOLD], [[[GOLD]], [], []]],
  ["can be bought once more", row(0, true), 1, [SELLS_GOLD, 0, GOLD], [[], [], [[59, SELLS_GOLD]]]],
  ["is used up, and nobody can buy more", row(0, true), 2, [SELLS_GOLD, 1, GOLD], [[], ["买完了"], []]],
  ["isn't sold", row(0, true), 1, null, [[], ["买完了"], []]],
] as const)("answers who sweeps a trial that %s", (_how, times, vip, known, [swept, told, windows]) => {
  privilege.mockReturnValue(known);
  level.mockReturnValue(vip);
  updateTimes([times]);
  LilianModel.instance.saoDang(GOLD, SELLS_GOLD);
  // Comparing all three lists at once shows that one answer came and the other two stayed out.
  expect([line.askedFor(sweep), notice.mock.calls.map(([text]) => text), opened.mock.calls]).toEqual([
    swept,
    told,
    windows,
  ]);
  // A sweep must never send the player into the scene.
  expect(line.askedFor(goTo)).toEqual([]);
});

// The state comes twice, yet a single request [5, false] goes out. The model still says true,
// since asking alone doesn't change the state.
it("switches merged fights off once when the halo is over", () => {
  line.say(mergeFight, [TYPE, true]);
  line.say(mergeFight, [TYPE, true]);
  expect([LilianModel.instance.getMergeStats(TYPE), line.askedFor(setMergeFight)]).toEqual([true, [[TYPE, false]]]);
});
