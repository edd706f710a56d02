/*
 * Tests three rewards that depend on the mini-game host: following the account, coming back from a
 * survey, and rating. The controllers run for real against a GameLine, where say() plays the
 * server's part and askedFor() gives the requests made. Host answers are mocked, and state shared
 * between tests is put back before each one.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { PlatParams } from "../../base/platform/PlatParams";
import { SDKManager } from "../../base/platform/SDKManager";
import { Platform } from "../../engine/platform/Platform";
import { Stage } from "../../engine/stage/Stage";
import { WindowManager } from "../core/WindowManager";
import { OfficialAccountAlert } from "../officialAccount/OfficialAccountAlert";
import { OfficialAccountCtrl } from "../officialAccount/OfficialAccountCtrl";
import { drawReward, onceRewards, storeValue, valueStored } from "../onceReward/messages";
import { OnceRewardCtrl } from "../onceReward/OnceRewardCtrl";
import { reportRating } from "../rating/messages";
import { RatingCtrl } from "../rating/RatingCtrl";
import { wenjuanFacts } from "./facts";
import { claimQuestionnaire, questionnaireClaimed, questionnaireOffered, questionnaireStates } from "./messages";
import { WenjuanCtrl } from "./WenjuanCtrl";

const GIFT = [90240001, 50] as const;
/**
 * A copy taken before any test changes Platform; beforeEach writes it back, which undoes the
 * isWeChat flag set by the rating test.
 */
const browser = { ...Platform };
let line: GameLine;
const open = vi.spyOn(WindowManager.instance, "open");

// The reset of the spy drops the windows opened by an earlier test, and its empty implementation
// keeps real ones from opening. The row 46002 holds three pairs of item and count.
beforeEach(async () => {
  await useTables({ blend: [{ id: 46002, numbers: [...GIFT, ...GIFT, ...GIFT] }] });
  Object.assign(Platform, browser);
  Stage.instance.removeChildren();
  open.mockReset().mockImplementation(() => {});
  line = new GameLine();
  line.logIn();
  for (const ctrl of [OnceRewardCtrl, OfficialAccountCtrl, WenjuanCtrl]) ctrl.instance.setup();
});

it("rewards who follows the game's account", () => {
  const answers = [1, 0];
  // Answers are handed out in order: 1, then 0, then 1 for any further call.
  vi.spyOn(PlatParams, "playerFollow").mockImplementation((answered) => answered(answers.shift() ?? 1, null));
  line.say(onceRewards, [[], []]);
  const view = Stage.instance.addChild(OfficialAccountAlert.create());
  view.onOpened();
  // The six numbers of row 46002 make three rewards, so the fourth slot stays hidden.
  expect([view.item1, view.item2, view.item3, view.item4].map(({ visible }) => visible)).toEqual([
    true,
    true,
    true,
    false,
  ]);
  const labels = [view.focusBtn.label];
  tap(view.focusBtn);
  tap(view.focusBtn);
  // Two taps lead to a single request to store the value: only one of the two host answers may
  // count as following.
  expect(line.askedFor(storeValue)).toEqual([["1", 46002]]);
  // The server's confirmation turns the button from going to the account into claiming, so the
  // next tap draws reward 46002.
  line.say(valueStored, [46002, "1", 0]);
  labels.push(view.focusBtn.label);
  tap(view.focusBtn);
  expect([labels, line.askedFor(drawReward)]).toEqual([["前往关注", "领取奖励"], [[46002]]]);
});

// Coming back is played by SDKManager.onAsked(). It is called three times, and only the last call
// may claim: the first finds nothing on offer, the second finds survey "12" already claimed (1),
// the third finds it open (0).
it("claims a survey's reward when the player comes back from it, once", () => {
  const offered: boolean[] = [];
  const offer = (isOffered: boolean): void => {
    line.say(questionnaireOffered, ["12", "ab", isOffered, [GIFT]]);
    offered.push(wenjuanFacts.hasWenjuan());
  };
  offer(false);
  SDKManager.onAsked();
  offer(true);
  line.say(questionnaireStates, [[["12", 1]]]);
  SDKManager.onAsked();
  line.say(questionnaireStates, [[["12", 0]]]);
  SDKManager.onAsked();
  // The whole list of requests is compared, so a claim made by either of the first two returns
  // would show up as an extra entry.
  expect([offered, line.askedFor(claimQuestionnaire)]).toEqual([[false, true], [["12"]]]);
  line.say(questionnaireClaimed, [0]);
  // Once the claim is answered with 0 the survey is no longer on offer, and window 212 opens with
  // the gift, its pair filled up to an item record by 0 and null.
  expect([wenjuanFacts.hasWenjuan(), open.mock.calls]).toEqual([false, [[212, [[[...GIFT, 0, null]]]]]]);
});

it("reports a rating whatever has come of it, and only where the host has a page for it", async () => {
  const over = vi.fn();
  // The host's page fails here, which must not keep the rating from being reported or the callback
  // from running.
  miniGameHost.openBusinessView = () => Promise.reject(new Error("closed"));
  RatingCtrl.instance.rate(over);
  Platform.isWeChat = true;
  RatingCtrl.instance.rate(over);
  // The rejection is handled asynchronously, hence the wait. One call in all means that the first
  // rate(), made before isWeChat was set, never reached the callback.
  await vi.waitFor(() => expect(over).toHaveBeenCalledTimes(1));
  expect(line.askedFor(reportRating)).toEqual([null]);
  // The host object is shared, and beforeEach doesn't restore it.
  delete miniGameHost.openBusinessView;
});
