/*
 * Plays a reservation from the opened dialog to the server's answer, in the awkward order where
 * the activity ends before the answer comes. Small tables and a fake line take the place of the
 * content and the server. The test passes if the player is led to the fair exactly once, no notice
 * appears and the dialog has closed.
 */
import { expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { loader } from "../../engine/loader/LoaderManager";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { activities } from "../funcOpen/messages";
import { LayerManager } from "../layer/LayerManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ActivityCommonCtl } from "./ActivityCommonCtl";
import "./ActivityCommonStrategyAlert";
import feature from "./feature";
import { operated } from "./messages";

const [RESERVATION, FAIR] = [902213, 902210];

it("leads on to what was reserved, although reserving has ended its own activity", async () => {
  // The base row binds the panel to the function, and the strategy row names the fair as its main
  // function. The dialog finds both of its ids through these two rows.
  await useTables({
    action_open: [
      { id: RESERVATION, isActivity: 1, clientType: 2, templateId: RESERVATION, group: [RESERVATION] },
      { id: FAIR, isActivity: 1, clientType: 1 },
    ],
    activity_common_base: [{ templateId: RESERVATION, panelId: RESERVATION }],
    activity_common_strategy: [{ funcId: RESERVATION, mainFuncId: FAIR }],
  });
  WindowConfig.register(feature.windows);
  LayerManager.instance.init();
  // Loading reports success at once, so the window can open without any real atlas.
  vi.spyOn(loader, "load").mockImplementation(((_urls: unknown, done?: (all: boolean) => void) =>
    done?.(true)) as never);
  const line = new GameLine();
  line.logIn();
  FuncOpenCtrl.instance.setup();
  ActivityCommonCtl.instance.setup();
  // The fourth value of a record tells the running activity, 1, from the ended one, 0.
  const run = (runs: number, ended: number): void =>
    line.say(activities, [
      [
        [runs, 0, 0, 1, 0, []],
        [ended, 0, 0, 0, 0, []],
      ],
    ]);
  const [notice, lead] = [
    vi.spyOn(SystemNoticeManager.instance, "addNotice"),
    vi.spyOn(BottomTabCtrl.instance, "openTabByFunc").mockReturnValue(),
  ];
  run(RESERVATION, FAIR);
  WindowManager.instance.openByActionId(RESERVATION);
  // The window class comes through a dynamic import, so the dialog is not on the stage right after
  // the call.
  await vi.waitUntil(() => WindowManager.instance.getDialogById(RESERVATION)?.displayedInStage, { timeout: 4000 });
  // The end has to be told before the success below; the other way round, the case in the test's
  // name would not arise.
  run(FAIR, RESERVATION);
  line.say(operated, [0, RESERVATION]);
  expect(lead).toHaveBeenCalledExactlyOnceWith(FAIR);
  expect(notice).not.toHaveBeenCalled();
  expect(WindowManager.instance.isOpened(RESERVATION)).toBe(false);
});
