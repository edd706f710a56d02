/*
 * Checks that opening a function's window hangs the daily gift into it, at the configured place,
 * and that claiming takes it away. Three functions are set up: one with a gift, one whose gift is
 * marked as community, and one without a gift row. MainCtrl is replaced by spies over a set of
 * ids, so no server is needed.
 */
import "../../../test/views";
import { beforeAll, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { BaseView } from "../core/BaseView";
import { PANEL, WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { MainCtrl } from "../main/MainCtrl";
import { CompActivityDailyReward } from "./CompActivityDailyReward";

class Feature extends BaseView {}
const [GIVING, COMMUNITY, PLAIN] = [1, 2, 3];
const windows = WindowManager.instance;

beforeAll(async () => {
  LayerManager.instance.init();
  await useTables({
    action_open: [GIVING, COMMUNITY, PLAIN].map((id) => ({ id })),
    action_login_reward: [
      { actionId: GIVING, pos: [30, 40] },
      { actionId: COMMUNITY, isCommunity: 1 },
    ],
  });
  // Window id and function id are the same here, so one number opens the window and finds its
  // gift.
  WindowConfig.register([GIVING, COMMUNITY, PLAIN].map((id) => [id, PANEL, async () => ({ Feature }), null, 0, id]));
});

it("hangs the day's gift into the window of its function until it is claimed", async () => {
  // Holds the functions whose gift is unclaimed. All three are in it, so a missing gift below
  // comes from the tables and not from this answer.
  const open = new Set([GIVING, COMMUNITY, PLAIN]);
  vi.spyOn(MainCtrl.instance, "checkHasLoginReward").mockImplementation((id) => open.has(id));
  const claim = vi.spyOn(MainCtrl.instance, "getActionLoginReward").mockImplementation((id) => {
    // The id has to go before the event is sent, as listeners ask checkHasLoginReward again.
    open.delete(id);
    GlobalData.dispatcher.event("ON_ACTIVITY_DAILYREWARD");
  });
  for (const id of open) windows.open(id);
  // A timeout fires after the promises already pending, which lets the windows' asynchronous
  // loading move on.
  const settle = (): Promise<void> => new Promise((later) => setTimeout(later));
  await settle();
  await settle();
  // Past the 400 ms that the reveal takes.
  timer.advance(500);
  const giftOf = (id: number): CompActivityDailyReward | null => {
    const view = windows.getPanelById(id);
    // The gift is expected on top, as the last child; a hidden one counts as none.
    const last = view?.getChildAt(view.numChildren - 1);
    return last instanceof CompActivityDailyReward && last.visible ? last : null;
  };
  const gift = giftOf(GIVING);
  expect([gift?.x, gift?.y, giftOf(COMMUNITY), giftOf(PLAIN)]).toEqual([30, 40, null, null]);
  // The click handler sits on contentBox, not on the gift itself. The check above has already
  // failed if there is no gift.
  if (gift) tap(gift.contentBox);
  await settle();
  expect([claim.mock.calls, giftOf(GIVING)]).toEqual([[[GIVING]], null]);
});
