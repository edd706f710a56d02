/*
 * Plays deaths through a fake game line and checks which question is asked and which revive
 * requests go out. die returns the question passed to the window manager, and ask opens it in a
 * real dialog without that manager. The simulated clock drives the countdowns, so the times in a
 * test add up.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { addMonster, enterWorld, leaveWorld, OWN_ID } from "../../../test/world";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import * as messages from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { Channel } from "../../net/Channel";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { authenticated, type BaseTuple } from "../login/messages";
import { PlayerModel } from "../player/PlayerModel";
import type { CommonResultDlgVO } from "../result/CommonResultDlgVO";
import type { ReviveCompRevive } from "./comp/ReviveCompRevive";
import { guildCall } from "./guildCall";
import { ReviveAlert } from "./ReviveAlert";
import { ReviveCtrl } from "./ReviveCtrl";
import { ReviveTimeWidget } from "./ReviveTimeWidget";

const BEAST = 8;
const REVIVE_MS = 5000;
/**
 * The 30 in it is the money that the paid revival is tested against.
 */
const base: BaseTuple = ["", 1, 0, 0, 1, 0, 0, 30, 0, 0, 0, 1, 1, 0, 0, 0, "", 0, 0, 0];
let line: GameLine;
const windows = WindowManager.instance;

beforeEach(async () => {
  // The scene allows calls for help and has a broadcast, so only the killer's presence decides
  // whether help is offered.
  await enterWorld([10, 10], { scene: { reviveMs: REVIVE_MS, canCallHelp: 1, helpBroadcast: 7 } });
  LayerManager.instance.init();
  line = new GameLine();
  line.say(authenticated, [0, OWN_ID, base, null, 3, 0, 0]);
  PlayerModel.instance.actorId = OWN_ID;
  // A copy, so that a test can't change the base for the next one.
  PlayerModel.instance.playerBaseAttr = [...base];
  ReviveCtrl.instance.setup();
  // die sets this only when a killer is given, so a record from an earlier test has to go first.
  SceneCtrl.instance.units.lives.myDeadInfo = null;
  vi.spyOn(windows, "open").mockClear();
  // While send is null, no help would be offered at all.
  guildCall.send = vi.fn();
});
afterEach(() => {
  guildCall.send = null;
  leaveWorld();
  Channel.instance.close();
});

/** What the player is asked after his death. */
function die(price: number, killer?: number): CommonResultDlgVO {
  if (killer) SceneCtrl.instance.units.lives.myDeadInfo = [OWN_ID, killer, 2, "<b>守陵兽", 0, 0, 9001];
  line.say(messages.allDead, [OWN_ID, price]);
  // The last call counts, as one test can die more than once.
  const [windowId, question] = vi.mocked(windows.open).mock.lastCall ?? [];
  expect(windowId).toBe(52);
  return question as CommonResultDlgVO;
}

function ask(question: CommonResultDlgVO): ReviveAlert {
  const dialog = ReviveAlert.create();
  // The dialog wasn't opened by the manager, so closing through the manager is led to it by hand.
  vi.spyOn(windows, "close").mockImplementation(() => {
    dialog.close();
    return true;
  });
  vi.spyOn(windows, "closeAllDialog").mockImplementation(() => dialog.close());
  dialog.setOpenParamInterface(question);
  LayerManager.instance.dialogManager.open(dialog, true, false, false);
  // Lets the two frames pass after which the dialog arranges and shows itself. The 100 ms count
  // towards the countdown.
  timer.advance(100);
  return dialog;
}

it("asks only what the death leaves open", () => {
  // Cuts off the ten letters of "ReviveComp", so ReviveCompTime becomes Time.
  const kinds = (question: CommonResultDlgVO): string[] => question.compList.map(([kind]) => kind.slice(10));
  expect(kinds(die(20))).toEqual(["Time"]);
  // The beast is known as the killer but isn't on the map, so there is no position for a call.
  expect(kinds(die(20, BEAST))).toEqual(["Time", "Target", "Revive"]);
  addMonster(BEAST, [11, 10]);
  // Now it stands on the map and help is offered, while a price of 0 drops the paid revival.
  expect(kinds(die(0, BEAST))).toEqual(["Time", "Help", "Target"]);
});

it("lets the player rise when his time is over, also when he has folded the question", () => {
  const dialog = ask(die(0));
  // 100 + 4800 = 4900 ms, just short of the 5000.
  timer.advance(REVIVE_MS - 200);
  expect(line.askedFor(messages.revive)).toEqual([]);
  timer.advance(200);
  // A revival by time is sent as 0, a paid one as 1.
  expect([line.askedFor(messages.revive), dialog.displayedInStage]).toEqual([[[0]], false]);

  const folded = ask(die(0));
  // 2000 ms have passed with those from ask, so the widget starts at 3.
  timer.advance(1900);
  tap(folded.foldBtn);
  const [windowId, time] = vi.mocked(windows.open).mock.lastCall ?? [];
  // The widget gets the full 5000 and subtracts the time since the death itself.
  expect([windowId, time]).toEqual([706, REVIVE_MS]);
  const widget = ReviveTimeWidget.create();
  widget.setOpenParamInterface(time);
  Stage.instance.addChild(widget);
  expect(widget.numClip.value).toBe("3");
  timer.advance(3000);
  // One request from each death: the folded dialog's own dial hasn't sent a second one.
  expect([line.askedFor(messages.revive), widget.displayedInStage]).toEqual([[[0], [0]], false]);
});

it("sells a new life to who can pay for it", () => {
  const revive = (price: number): void => {
    const dialog = ask(die(price, BEAST));
    // The revival is the first part in the row because the beast isn't on the map and no help part
    // comes before it.
    const part = dialog.hBox1.getChildAt(0) as ReviveCompRevive;
    tap(part.reviveBtn);
  };
  // One more than the player has: nothing is sent.
  revive(31);
  expect(line.askedFor(messages.revive)).toEqual([]);
  revive(30);
  expect(line.askedFor(messages.revive)).toEqual([[1]]);
});

it("asks again when the new life was refused, as long as there is time", () => {
  const question = die(30, BEAST);
  // Forgets the opening by die, so that only those after a refusal are counted.
  vi.mocked(windows.open).mockClear();
  line.say(messages.revived, [12016]);
  // The very same question comes back, not a new one.
  expect(vi.mocked(windows.open).mock.calls).toEqual([[52, question]]);
  // After the whole waiting time a second refusal opens nothing, and the count stays at one.
  timer.advance(REVIVE_MS);
  line.say(messages.revived, [12016]);
  expect(windows.open).toHaveBeenCalledOnce();
});
