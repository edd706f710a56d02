/*
 * Checks MainCtrl by the windows it asks for. Spies in place of the window manager's open methods
 * write the ids into opened, in order, while a GameLine plays the server's messages. MainCtrl is a
 * single instance, so its setup runs before each test to reset the flags, the queue and the login
 * time that the test before has left.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { timer } from "../../engine/time/Timer";
import type { ShowRecord } from "../../game/scene/messages";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { WindowManager } from "../core/WindowManager";
import { authenticated } from "../login/messages";
import { marriageFacts } from "../marriage/facts";
import { GUILD_TIP, ONLINE_TIP, onlineTips, SPOUSE_TIP } from "../onlineTip/onlineTips";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { MainCtrl } from "./MainCtrl";
import { claimLoginReward, loginRewards, onlineNotice } from "./messages";
import { tipDateCtrl } from "./tipDateCtrl";

const [FIELD, COPY, BARE, GATE] = [1001, 1002, 1003, 1004];
const PENDING = 77;
const TIP = { attrs: [], showId: 1, power: 0, shenjia: 0, type: 54, isActive: false, starLv: 0, itemId: 1 };
const ME = 5;
const show = (id: number): ShowRecord => [id, 1];

const main = MainCtrl.instance;
const windows = WindowManager.instance;
const opened: number[] = [];
let line: GameLine;

beforeEach(async () => {
  // FIELD's row leaves out the type and still has to count as type 0. Type 5 is neither field,
  // gate nor bare scene, so COPY takes the general branch of enterScene.
  await useTables({
    scene: [{ id: FIELD }, { id: COPY, type: 5 }, { id: BARE, type: 32 }, { id: GATE, type: 1 }],
    action_open: [138, 164, 400, 457, 5501, 5502].map((id) => ({ id })),
    action_login_reward: [{ actionId: 400 }, { actionId: 5502, isCommunity: 1 }],
    blend: [{ id: 39001, numbers: [1, 7, 2, 15440001, 2, 8, 3, 15440002] }],
  });
  vi.restoreAllMocks();
  // Emptied in place, because the spies below push into this same array.
  opened.length = 0;
  vi.spyOn(windows, "open").mockImplementation((id) => void opened.push(id));
  vi.spyOn(windows, "openByActionId").mockImplementation((id) => void opened.push(id));
  // MainCtrl skips panels that have no configuration, so without this answer no screen would be
  // opened at all.
  vi.spyOn(windows, "getWindowConfigById").mockReturnValue([0, 1, async () => ({}), null, 0, 0]);
  line = new GameLine();
  line.say(authenticated, [0, ME]);
  PlayerModel.instance.actorId = ME;
  main.setup();
});

it.each([
  ["the field with all that waits for it", FIELD, [1, 2, 3, 5, 6, PENDING, 252]],
  ["a copy", COPY, [3, 2, 1, 5, 6]],
  ["a scene that needs no main screen", BARE, []],
])("opens the screens of %s", (_, mapId, expected) => {
  main.strongOpneFuncId = PENDING;
  main.modelInfo = TIP;
  main.enterScene(mapId);
  // The order counts too: on the field the panels come first, then the pending function 77, then
  // the appearance tip 252. A copy begins with panel 3 instead.
  expect(opened).toEqual(expected);
  // Both are dropped on arrival even where nothing was opened for them, so a copy uses them up as
  // well.
  expect([main.strongOpneFuncId, main.modelInfo]).toEqual([0, null]);
});

it("brings back the field's panels with every map, but not after a gate, where they stayed", () => {
  const panels = vi.spyOn(BottomTabCtrl.instance, "enterScene").mockImplementation(() => {});
  main.entering([FIELD, 0, 0, 1, 0, 0]);
  // Only the first step calls the panels. The second and fourth go into a gate, and the third
  // comes out of one, which MainCtrl knows from the mapId it kept.
  for (const mapId of [FIELD, GATE, FIELD, GATE]) main.enterScene(mapId);
  expect(panels).toHaveBeenCalledTimes(1);
  // The connection broke in the gate.
  main.entering([FIELD, 0, 0, 1, 0, 0]);
  // entering has put mapId back to the field, so this no longer looks like the way out of a gate,
  // and the panels are called a second time.
  main.enterScene(FIELD);
  expect(panels).toHaveBeenCalledTimes(2);
});

it("tells one after the other who has come online, but not of the player himself", () => {
  const open = vi.mocked(windows.open);
  line.say(onlineNotice, [1, show(ME), 0, 0]);
  line.say(onlineNotice, [1, null, 0, 0]);
  expect(opened).toEqual([]);
  line.say(onlineNotice, [1, show(8), 0, 0]);
  const isOpened = vi.spyOn(windows, "isOpened").mockReturnValue(true);
  // The tip counts as open now, so this notice waits in the queue and opened still holds a single
  // id.
  line.say(onlineNotice, [2, show(9), 0, 0]);
  expect(opened).toEqual([ONLINE_TIP]);
  isOpened.mockReturnValue(false);
  const shown = (): unknown => open.mock.lastCall?.[1];
  // The second part of the window's argument is the callback for the next notice. It only books
  // showOnlineTip for later, hence the timer has to move before the next tip is seen.
  (shown() as [unknown, () => void])[1]();
  timer.advance(20);
  expect(shown()).toEqual([[2, show(9), 0, 0], expect.any(Function)]);
});

it("leaves the partner in marriage unmentioned once the player has asked for that", () => {
  for (const unReminder of [false, true]) {
    onlineTips.unReminder = unReminder;
    line.say(onlineNotice, [3, show(8), 0, 0]);
  }
  // onlineTips is shared beyond this test, and setup doesn't reset it.
  onlineTips.unReminder = false;
  expect(opened).toEqual([SPOUSE_TIP]);
});

it("invites into a guild only once, soon after the login", () => {
  const guildToldAfter = (ms: number): void => {
    timer.advance(ms);
    GlobalData.dispatcher.event("JIAZU_HURT_RES");
    // Longer than the 1500 ms that the tip waits after the event.
    timer.advance(2000);
  };
  // 150 000 ms lie beyond the 100 000 ms after login within which the tip may come. The setup that
  // follows starts that span anew.
  guildToldAfter(150_000);
  expect(opened).toEqual([]);
  main.setup();
  guildToldAfter(10);
  guildToldAfter(10);
  expect(opened).toEqual([GUILD_TIP]);
});

it("lights the marriage's daily reward for those who are married", () => {
  const isLit = (): boolean => RedPointCtrl.instance.getRPProperty("LoginRewardRp400");
  // State 0 means the reward can be claimed, yet the point stays dark, since spouseName is still
  // empty.
  line.say(loginRewards, [[[400, 0]], 0]);
  expect(isLit()).toBe(false);
  vi.spyOn(marriageFacts, "spouseName").mockReturnValue("霁月");
  // The spy sends no event, so the points are worked out again by hand from the list already
  // received.
  main.updateLoginRewardRp();
  expect(isLit()).toBe(true);
  line.say(loginRewards, [[[400, 1]], 0]);
  expect(isLit()).toBe(false);
});

it("hands out the browser's reward: by itself in the partner's app, once by a dialog on its own page", () => {
  vi.stubGlobal("navigator", { userAgent: "Mozilla UJWiosWebView/1" });
  line.say(loginRewards, [[[5502, 0]], 0]);
  expect([line.askedFor(claimLoginReward), opened]).toEqual([[[5502]], []]);
  // With the partner's user agent still in place, the claim would be sent again and the dialog's
  // branch never reached.
  vi.unstubAllGlobals();
  vi.spyOn(PlatParams, "webKind", "get").mockReturnValue(3);
  main.updateLoginRewardRp();
  main.updateLoginRewardRp();
  expect(opened).toEqual([28167]);
});

it("knows on which days mounts have a further way to what they need", () => {
  const dates = tipDateCtrl.instance;
  // Row 39001 holds groups of four numbers: part 1 at level 2 gets the second group, and for part
  // 2 there is null.
  expect([dates.getDateByPartAndLevel(1, 2), dates.getDateByPartAndLevel(2, 2)]).toEqual([[2, 8, 3, 15440002], null]);
});
