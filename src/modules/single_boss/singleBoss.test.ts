/*
 * Checks when the red points of the personal and the story bosses light, by sending replies down a
 * GameLine and reading the points back. Each test starts with new models, three table rows and a
 * player of level 30.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { ModulesUtil } from "../common/ModulesUtil";
import { monthCardFacts } from "../monthCard/facts";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ZongZiBossModel } from "../zongzi/ZongZiBossModel";
import { askPersonalBosses, personalBosses, personalBossesChanged, storyBosses } from "./messages";
import { SingleBossCtrl } from "./SingleBossCtrl";
import { SingleBossModel } from "./SingleBossModel";

const [PAST, FOREVER] = [0, Number.MAX_SAFE_INTEGER];
let line: GameLine;
const isLit = (): boolean => RedPointCtrl.instance.getRPProperty("singleBossRP");
const isStoryLit = (): boolean => RedPointCtrl.instance.getRPProperty("storyBossRP");

beforeEach(async () => {
  // The singletons outlive a test, so what one test was told would otherwise carry over to the
  // next.
  for (const Model of [SingleBossModel, ZongZiBossModel]) {
    Model.instance.reset();
    ModulesUtil.clearInstance(Model);
  }
  await useTables({
    scene_copy_single_boss: [{ needLevel: 10 }, { needLevel: 60 }, { needLevel: 10, needsMonthPass: 1 }],
  });
  // Level 30 lies between the needs 10 and 60: rows 1 and 3 are within reach, row 2 is not.
  vi.spyOn(PlayerModel.instance, "level", "get").mockReturnValue(30);
  line = new GameLine();
  line.logIn();
  SingleBossCtrl.instance.setup();
});

it("lights for a boss that can be fought, each list for its own, and asks again when the next one is back", () => {
  const back = GlobalData.serverTime + 5000;
  // None of the three may light the point: 1 is back only in 5000 ms, 2 needs level 60 and 3 needs
  // the month pass.
  line.say(personalBosses, [
    [
      [1, 2, back],
      [2, 3, PAST],
      [3, 3, PAST],
    ],
  ]);
  // Its moment is past, but with 0 times left it stays dark.
  line.say(storyBosses, [[[1, 0, PAST]]]);
  expect(isLit()).toBe(false);
  // 5100 ms carries the clock just past the return at 5000.
  timer.advance(5100);
  expect(line.askedFor(askPersonalBosses)).toHaveLength(1);
  line.say(personalBossesChanged, [[[1, 2, PAST]]]);
  expect(isLit()).toBe(true);
  expect(isStoryLit()).toBe(false);
  line.say(storyBosses, [[[1, 1, PAST]]]);
  expect(isStoryLit()).toBe(true);
});

it("counts those of the month pass only for who has it", () => {
  // Copy 1 has a try left but is not back, so only copy 3 can light the point.
  line.say(personalBosses, [
    [
      [1, 1, FOREVER],
      [3, 3, PAST],
    ],
  ]);
  expect(isLit()).toBe(false);
  vi.spyOn(monthCardFacts, "hasPass").mockReturnValue(true);
  // The mock changes just the answer; the event is what makes the point be worked out again.
  GlobalData.dispatcher.event("MONTHLY_PASS_UPDATE_REPLY");
  expect(isLit()).toBe(true);
});
