/*
 * Feeds scripted server messages to the three controllers and records which windows openDialog is
 * asked for instead of opening them. The order of the messages is the point: the daily gift is
 * known first, then 5701 opens, and the daily dialog may come only after 5701 has closed.
 */
import "../../../test/views";
import { expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { activities } from "../funcOpen/messages";
import { MainCtrl } from "../main/MainCtrl";
import { loginRewards } from "../main/messages";
import { FirstLoginAlertCtrl } from "./FirstLoginAlertCtrl";

const [DAILY, FIRST] = [5700, 5701];
const [FIRST_ALERT, DAILY_ALERT] = [363, 3200];
const [CLAIMABLE, CLAIMED] = [0, 1];

it("offers the daily gift once on each day after the first login's", async () => {
  await useTables({
    action_open: [DAILY, FIRST].map((id) => ({ id, isActivity: 1 })),
    action_login_reward: [DAILY, FIRST].map((actionId) => ({ actionId, isCommunity: 1 })),
  });
  const opened: number[] = [];
  vi.spyOn(WindowManager.instance, "openDialog").mockImplementation((id) => void opened.push(id));
  const line = new GameLine();
  for (const ctrl of [FuncOpenCtrl, MainCtrl, FirstLoginAlertCtrl]) ctrl.instance.setup();
  const runs = (first: number): void =>
    line.say(activities, [
      [
        [DAILY, 0, 0, 1, 0, []],
        [FIRST, 0, 0, first, 0, []],
      ],
    ]);
  const daily = (state: number): void => line.say(loginRewards, [[[DAILY, state]], 0]);

  // After these two messages only 363 may have been asked for, though the daily gift is already
  // claimable.
  daily(CLAIMABLE);
  runs(1);
  // Reading with splice(0) also empties the record, so the next expectation sees only later
  // windows.
  expect(opened.splice(0)).toEqual([FIRST_ALERT]);
  runs(0);
  daily(CLAIMABLE);
  expect(opened.splice(0)).toEqual([DAILY_ALERT]);
  daily(CLAIMED);
  const today = GlobalData.serverTime;
  // One day is 86,400,000 ms, which takes the clock past the remembered end of day; the second
  // claimable message on the new day must add nothing.
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(today + 86_400_000);
  daily(CLAIMABLE);
  daily(CLAIMABLE);
  expect(opened).toEqual([DAILY_ALERT]);
});
