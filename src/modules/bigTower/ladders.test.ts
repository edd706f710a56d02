/*
 * Checks what the great tower, the rune tower and the partner trial conclude from a reply: result
 * figures, red points and the way to the next award. Small tables and fresh models are set up
 * before a test, then replies go straight into the models and the conclusions are read back.
 */
import type { RedPoint } from "../../base/GameEvents";
import "../../../test/views";
import { beforeEach, expect, it } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { ModulesUtil } from "../common/ModulesUtil";
import { LilianModel } from "../lilian/LilianModel";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { RuneCopyModel } from "../rune_copy/RuneCopyModel";
import { BigTowerModel } from "./BigTowerModel";

const PRIZE = [[10120001, 1]] as const;
/**
 * Level 3 alone has a big reward, so it is 3 floors away at the start and gives -1 once it is
 * passed.
 */
const floors = [1, 2, 3, 4].map((level) => ({ level, recommended: 1000 * level, bigReward: level === 3 ? PRIZE : [] }));
const isLit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);

beforeEach(async () => {
  // The models are singletons; without this, progress from one case would leak into the next.
  for (const model of [BigTowerModel, RuneCopyModel, LilianModel, PlayerModel]) ModulesUtil.clearInstance(model);
  await useTables({
    scene_copy_dahuang: floors,
    scene_copy_rune: floors,
    scene_copy_partner_boss: [1, 2, 3, 4, 5, 6].map((level) => ({
      areaId: 1,
      level,
      group: Math.ceil(level / 3),
      recommendFighting: 1000 * level,
      bigAward: level % 3 === 0 ? PRIZE : [],
    })),
  });
});

it.each([
  [0, [0, true, 3]],
  [3, [3, true, -1]],
  [4, [4, false, -1]],
] as const)("a result on floor %i says where both towers lead", (finished, told) => {
  BigTowerModel.instance.getCopyDahuangReply([finished, [], []]);
  RuneCopyModel.instance.saveDate([[finished, 0, []], 0]);
  expect([BigTowerModel.instance.getResultInfo(), RuneCopyModel.instance.getResultInfo()]).toEqual([told, told]);
});

it("towers light for what can be taken, and the award of a day only once a floor is passed", () => {
  BigTowerModel.instance.getCopyDahuangReply([0, [], []]);
  RuneCopyModel.instance.saveDate([[0, 0, []], 1]);
  expect([isLit("bigTowerRP"), isLit("runeCopyRP")]).toEqual([false, false]);
  BigTowerModel.instance.getCopyDahuangReply([2, [2], []]);
  // The trailing 1 is the same as in the first reply; passing floor 1 is what turns the light on.
  RuneCopyModel.instance.saveDate([[1, 0, []], 1]);
  expect([isLit("bigTowerRP"), isLit("runeCopyRP")]).toEqual([true, true]);
});

// Six levels form the groups 1-3 and 4-6, with big awards on 3 and 6. After level 3 the next
// level's group has 0 cleared, the last level's group is full at 3, and the next award is 6 - 3 =
// 3 away.
it.each([
  // finished, cleared in the next level's group, in the last one's, whether it goes on, levels to the next award
  [0, 0, 0, false, 2],
  [2, 2, 2, true, 1],
  [3, 0, 3, false, 3],
  [6, 0, 3, false, 0],
])("counts the partner trial by companions: %i levels passed", (finished, target, current, hasNext, toAward) => {
  const { instance: model } = LilianModel;
  model.getCopyPartnerReply([finished, 0, [], []]);
  expect([model.getTargetLvInfo(), model.getCurrentLvInfo(), model.getShowNextBtn()]).toEqual([
    target,
    current,
    hasNext,
  ]);
  expect(model.getPartnerBossBigRewardInfo()[0]).toBe(toAward);
});
