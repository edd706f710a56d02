/*
 * Checks the sparring countdown, the state of a run, the boxes, the ranking and the rolling heads.
 * Server answers are played in through a GameLine, and time is moved by hand through the shared
 * timer, so nothing waits for a real clock.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../../test/GameLine";
import { tap } from "../../../../test/views";
import { useTables } from "../../../../tools/tables/useTables";
import { Sprite } from "../../../engine/display/Sprite";
import { Stage } from "../../../engine/stage/Stage";
import { timer } from "../../../engine/time/Timer";
import type { RankAlertData } from "../../common/CommonRankAlert";
import { ModulesUtil } from "../../common/ModulesUtil";
import { WindowManager } from "../../core/WindowManager";
import { MarriageCtrl } from "../MarriageCtrl";
import { MarriageModel } from "../MarriageModel";
import { contests, sparringRanks } from "../messages";
import { MarriageSparringPanel } from "./MarriageSparringPanel";
import { MarriageSparringPanelBox } from "./MarriageSparringPanelBox";
import { TargetHeadForMatch } from "./TargetHeadForMatch";
import { untilWeekEnds } from "./weekEnd";

// Three levels exist here, which is what caps the level shown in the test of the run.
beforeEach(async () => {
  await useTables({
    scene_marriage_sparring: [1, 2, 3].map((level) => ({ level })),
    rank_email: [
      [1, 1],
      [2, 3],
      [4, 100],
    ].map((rankRange) => ({ rankType: 484, rankRange })),
  });
  // The model is a singleton, so a run left by one test would otherwise show up in the next.
  ModulesUtil.clearInstance(MarriageModel);
});

// At five sharp on Monday a whole week of 168 hours begins instead of zero being left; Wednesday
// at five leaves five days, or 120 hours.
it("counts down to Monday at five", () => {
  const hoursFrom = (day: number, hour: number, minute = 0): number =>
    untilWeekEnds(new Date(2026, 5, day, hour, minute).getTime()) / 3_600_000;
  // The first of June is a Monday.
  expect([hoursFrom(1, 4), hoursFrom(1, 5), hoursFrom(7, 23, 30), hoursFrom(3, 5)]).toEqual([1, 168, 5.5, 120]);
});

// Lights are three minus the losses, and the third loss ends the run. The level sent counts from
// zero: 0 shows as 1, while 9 is held at 3, the last row of the table.
it("a run lasts as long as one of its three lights", () => {
  const line = new GameLine();
  line.logIn();
  MarriageCtrl.instance.setup();
  const after = (losses: number, level = 0): readonly unknown[] => {
    line.say(contests, [[level, 4, losses, 9, [[1, 1]]], []]);
    const { isEntered, lightCount, level: shown } = MarriageModel.instance._MarriageQieCuoData;
    return [isEntered, lightCount, shown];
  };
  expect([after(0), after(2, 1), after(3, 9)]).toEqual([
    [true, 3, 1],
    [true, 1, 2],
    [false, 0, 3],
  ]);
  expect([1, 2].map((box) => MarriageModel.instance._MarriageQieCuoData.isTaken(box))).toEqual([true, false]);
});

// Five boxes over four pictures round up to two boxes a picture, so box 5 gets picture 3 and the
// fourth is not reached.
it("boxes look richer from quarter to quarter; only what can be taken shines", () => {
  const box = MarriageSparringPanelBox.create();
  const pictures = [1, 2, 3, 4, 5].map((Id) => {
    box.show({ Id, winNum: Id, award: [] } as never, 5, false, true);
    return /(\d)\.png/.exec(box.imgBox.skin)?.[1];
  });
  expect(pictures).toEqual(["1", "1", "2", "2", "3"]);
  const shines = [true, false].map((isTaken) => {
    box.show({ Id: 1, winNum: 1, award: [] } as never, 5, isTaken, true);
    return [box.imgDot.visible, box.imgGet.visible];
  });
  expect(shines).toEqual([
    [false, true],
    [true, false],
  ]);
});

it("asks for the player's place as it opens, and shows all places to who wants to see them", () => {
  const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});
  const line = new GameLine();
  line.logIn();
  MarriageCtrl.instance.setup();
  const panel = MarriageSparringPanel.create();
  Stage.instance.addChild(panel);
  const answer = (rankType: number): void =>
    line.say(sparringRanks, [[[0, 0, 90, 0, 2, ["甲", "<b>"]]], [], rankType, [0, 0, 90, 0, 2, ["甲", "<b>"]]]);
  // An answer for another ranking must leave the panel alone; the one for 484 sets the label but
  // opens no window, as nobody has tapped the button yet.
  answer(7);
  answer(484);
  expect([panel.labRank.text, open.mock.calls]).toEqual(["排名：2", []]);
  tap(panel.btnRank);
  answer(484);
  const [[window, data] = []] = open.mock.calls as [number, RankAlertData][];
  // Names come from players, so markup inside them has to arrive escaped, while the break between
  // the two partners stays real.
  expect([window, data?.rankList.length, data?.rankList[1]?.name]).toEqual([517, 3, "甲<br>&lt;b&gt;"]);
  panel.removeSelf();
});

it("heads roll until an opponent is found, and come to rest between two moves", () => {
  const [bg, icon, box, second] = Array.from({ length: 4 }, () => new Sprite());
  // Satisfies the type checker, which cannot tell that four sprites were made.
  if (!bg || !icon || !box || !second) return;
  second.name = "headBg2";
  box.addChild(second);
  const roll = new TargetHeadForMatch(bg, icon, box);
  roll.init();
  const ys = [150, 150, 150, 150, 150].map((ms) => {
    timer.advance(ms);
    return Math.round(box.y);
  });
  expect(ys[1]).toBeLessThan(ys[0] ?? 0);
  // Set about 750 ms in, during the second round, so the roll still has to finish that round
  // before it rests.
  roll.matched = true;
  timer.advance(3000);
  const rest = box.y;
  timer.advance(1000);
  expect([rest, box.y, second.visible]).toEqual([0, 0, false]);
});
