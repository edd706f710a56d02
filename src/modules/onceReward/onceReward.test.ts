/*
 * Plays the claim of a once-only reward through controller, model and the server feature imported
 * here, for a new role logged in on a GameLine. A draw yields nothing until a value has been
 * stored under the reward's id.
 */
import { expect, it, vi } from "vitest";
import "../../../server/features/onceReward";
import { GameLine } from "../../../test/GameLine";
import { newRole } from "../../../test/serverAnswers";
import { useTables } from "../../../tools/tables/useTables";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { OnceRewardCtrl } from "./OnceRewardCtrl";
import { OnceRewardModel } from "./OnceRewardModel";

const SAVED_TO_DESK = 46002;

it("takes a reward once, after what it is for has been done", async () => {
  await useTables({});
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
  const line = new GameLine();
  line.answerAs(newRole());
  line.logIn();
  const ctrl = OnceRewardCtrl.instance;
  ctrl.setup();
  // Reads the model straight after publishing, so the test relies on the line answering within the
  // same call.
  const taken = (): unknown => {
    ctrl.drawOnceReward(SAVED_TO_DESK);
    return OnceRewardModel.instance.gotAwardIds;
  };
  expect(taken()).toEqual([]);
  ctrl.setOnceRewardData(SAVED_TO_DESK, "1");
  expect([taken(), taken()]).toEqual([[SAVED_TO_DESK], [SAVED_TO_DESK]]);
  // Three draws were sent, but only the second succeeded, so there is one notice.
  expect(notice.mock.calls.filter(([text]) => text === "领取成功").length).toBe(1);
});
