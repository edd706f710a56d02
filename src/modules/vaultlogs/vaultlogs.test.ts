/*
 * Tests the model and the controller through messages: a GameLine stands for the server, tell
 * reports the player's progress, and the tests read what the model makes of it or which requests
 * went out. Each test starts with small tables, a fresh model and a login, so none depends on
 * another.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { SceneModel } from "../../game/scene/SceneModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { VaultLogsModel } from "./VaultLogsModel";
import { VaultlogsCtrl } from "./VaultlogsCtrl";

const { OPEN, READY, CLAIMED } = messages;
let line: GameLine;
/**
 * Reports the whole state at once. A test gives the number of passed levels and, if it needs them,
 * anecdotes and awards.
 */
const tell = (passed: number, anecdotes: readonly messages.Anecdote[] = [], awards: readonly messages.Award[] = []) =>
  line.say(messages.infoChanged, [[], 0, 5, 0, anecdotes, passed, awards, []]);

beforeEach(async () => {
  // Thirty levels in three chapters: level 10 gives ceil(10 / 10) = 1, level 11 gives 2. Only
  // levels 10, 20 and 30 bring a chapter reward.
  const levels = Array.from({ length: 30 }, (_, i) => ({
    level: i + 1,
    chapter: Math.ceil((i + 1) / 10),
    chapterReward: (i + 1) % 10 === 0 ? ([[1, 1]] as const) : [],
  }));
  const step = (id: number, group: number, unlockLevel: number) => ({ id, group, story: group, unlockLevel });
  // Seven steps, ids 21 to 27 in groups of their own, unlocked from level 11 to 17: one more than
  // the six that may be shown, so the limit has an effect.
  const locked = [1, 2, 3, 4, 5, 6, 7].map((i) => step(20 + i, 1002 + i, 10 + i));
  await useTables({
    scene: [{ id: 1001 }, { id: 2071, type: 7 }],
    scene_copy_lanyuanchuangguan: levels,
    adventure_strange_task: [step(10, 1001, 0), step(11, 1001, 0), step(12, 1002, 3), ...locked],
  });
  // Drops what an earlier test told the model, before the controller is set up again.
  ModulesUtil.clearInstance(VaultLogsModel);
  SceneModel.instance.setEnterSceneInfo([1001, 0, 0, 1, 0, 0]);
  line = new GameLine();
  line.logIn();
  VaultlogsCtrl.instance.setup();
});

it("knows the level that comes next, and the levels of every chapter", () => {
  const model = VaultLogsModel.instance;
  // Covers both ends: with 0 passed the real level is still 1, and with all 30 passed the next
  // level stays 30.
  const reached = [0, 1, 12, 30].map((passed) => {
    tell(passed);
    return [model.currentLayer, model.realLevel, model.currentChapter];
  });
  expect(reached).toEqual([
    [1, 1, 1],
    [2, 1, 1],
    [13, 12, 2],
    [30, 30, 3],
  ]);
  expect([model.allChapter.length, ...model.chapterQujian.values()]).toEqual([3, [1, 10], [11, 20], [21, 30]]);
});

it("shows of every story the step that matters most, and no more than six that are locked", () => {
  const shown = (...anecdotes: messages.Anecdote[]): number[] => {
    tell(5, anecdotes);
    return VaultLogsModel.instance.getYishiEventList.map(([id]) => id);
  };
  const locked = [21, 22, 23, 24, 25, 26];
  // A ready step wins over an open one of its group. Step 12 needs only level 3 and shows without
  // an anecdote; 27 is the locked one left out.
  expect(shown([11, 0, READY, 0], [10, 0, OPEN, 0])).toEqual([11, 12, ...locked]);
  // A claimed step gives way to the open one after it.
  expect(shown([10, 0, CLAIMED, 0], [11, 0, OPEN, 0])).toEqual([11, 12, ...locked]);
});

it("lights the map until the award of every finished chapter is claimed", () => {
  const isLit = (): boolean => RedPointCtrl.instance.getRPProperty("vaultlogsMapRP");
  tell(12);
  expect(isLit()).toBe(true);
  // An award listed with 0 is not claimed yet, so the light stays on. Of the chapters only the
  // first is finished at level 12.
  tell(12, [], [[10, 0]]);
  expect(isLit()).toBe(true);
  line.say(messages.awardClaimed, [0, 10, messages.CHAPTER_AWARD]);
  expect([isLit(), VaultLogsModel.instance.checkChapterAwardState(10)]).toEqual([false, [10, 1]]);
});

it("starts no fight from within a copy, but everything else", async () => {
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice");
  // Moves the player from scene 1001 into one of type 7, which counts as a copy.
  SceneModel.instance.setEnterSceneInfo([2071, 0, 0, 1, 0, 0]);
  const event = (key: number, type: number): messages.AdventureEvent => [key, type, 1, 0, 0, 0, 0, 0];
  // Type 2 is refused with a notice, type 5 goes through, so only key 8 is sent.
  await VaultlogsCtrl.instance.challenge(event(7, 2));
  await VaultlogsCtrl.instance.challenge(event(8, 5));
  expect(line.askedFor(messages.challenge)).toEqual([[8]]);
  expect(notice).toHaveBeenCalledWith("副本中不可切换到其它副本", true);
});
