/*
 * Drives the settings and reminder dialogs through taps and pointer events, with GameLine in the
 * place of the server. Every test starts with fresh tables, an empty stage, a new line and
 * RenameCtrl set up, and then checks what was asked of the server or which windows and notices
 * came up.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { settings, storeSetting } from "./messages";
import { ReminderAlert } from "./ReminderAlert";
import { RenameCtrl } from "./RenameCtrl";
import { SettingAlert } from "./SettingAlert";

let line: GameLine;
const openDialog = vi.spyOn(WindowManager.instance, "openDialog");
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice");

beforeEach(async () => {
  // The seven rows are out of order and one too many: the dialog has to sort them and stop at six.
  await useTables({
    action_open: [{ id: 523, openCond: [[[4, 8]]] }],
    setting: [43, 41, 42, 44, 45, 46, 47].map((settingId) => ({ settingId, group: 19, name: `${settingId}` })),
  });
  Stage.instance.removeChildren();
  // The spies outlive a test, so earlier calls are dropped here; the empty body keeps real windows
  // from opening.
  openDialog.mockReset().mockImplementation(() => {});
  notice.mockReset().mockImplementation(() => {});
  line = new GameLine();
  line.logIn();
  RenameCtrl.instance.setup();
});

it("stores a volume when the finger lifts, and switches as the server keeps them", () => {
  const view = Stage.instance.addChild(SettingAlert.create());
  view.onOpened();
  // Id 1 is the music at 60, id 2 the effects at 0 and id 4 a switch that is on.
  line.say(settings, [
    [
      [1, 60],
      [2, 0],
      [4, 1],
    ],
  ]);
  expect([view.m_music_slider.value, view.m_sound_slider.disabled, view.m_gjsz_switch2.isOn]).toEqual([60, true, true]);
  const { x, y } = view.m_music_slider.localToGlobal({ x: 100, y: 10 });
  const { pointers } = Stage.instance;
  pointers.down(x, y);
  pointers.up(x, 40);
  const chosen = view.m_music_slider.value;
  // This press misses the slider, so the lift after it must store nothing.
  pointers.down(x, 40);
  pointers.up(x, 40);
  tap(view.m_music_switch);
  tap(view.m_gjsz_switch2);
  expect(line.askedFor(storeSetting)).toEqual([
    [1, chosen],
    [1, 0],
    [4, 0],
  ]);
  expect(chosen).not.toBe(60);
  expect([view.m_music_slider.value, view.m_music_slider.disabled]).toEqual([0, true]);
});

it("asks once for an agreement that is on its way, and says when it can't be had", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  // In order: a text, an empty list, another code and a broken line. The third shows nothing,
  // hence three windows from four requests.
  const answers = [{ code: 0, data: { list: [{ text: "条款" }] } }, { code: 0, data: { list: [] } }, { code: 7 }, null];
  const ask = vi.fn(async () => {
    const answer = answers.shift();
    if (!answer) throw new Error("no line");
    return new Response(JSON.stringify(answer));
  });
  vi.stubGlobal("fetch", ask);
  const view = Stage.instance.addChild(SettingAlert.create());
  tap(view.m_user_txt);
  // The first request is still on its way, so this tap is ignored.
  tap(view.m_user_img);
  expect(ask).toHaveBeenCalledTimes(1);
  for (let i = 0; i < 4; i++) {
    // Lets the answer arrive and its mark be removed, so that the next tap asks again.
    await new Promise((next) => setTimeout(next));
    if (i < 3) tap(view.m_user_txt);
  }
  const shown = openDialog.mock.calls.map(([id, param]) => [id, (param as readonly unknown[])[1]]);
  expect(shown).toEqual([
    [900301, "条款"],
    [900301, "用户协议拉取失败"],
    [12, "用户协议拉取失败"],
  ]);
  vi.unstubAllGlobals();
});

it("lists six appearance switches, which wait for the server's eighth day", () => {
  const view = Stage.instance.addChild(ReminderAlert.create());
  view.onOpened();
  expect([view.m_switchSkin1, view.m_switchSkin6].map((slot) => slot.txtName.text)).toEqual(["41", "46"]);
  tap(view.m_switchSkin1);
  tap(view.m_jingji_switch1);
  // The appearance switch gives the notice and sends nothing; the reminder, off so far, asks for
  // 1.
  expect(notice.mock.calls).toEqual([["开服七天后开启"]]);
  expect(line.askedFor(storeSetting)).toEqual([[8, 1]]);
});
