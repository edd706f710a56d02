/*
 * Tests the name rule and the retries between controller and model, with the network and the
 * message box replaced by spies. Refusals are played by calling the reply handler directly, which
 * makes the model publish its next request at once.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { pageGlobals } from "../../base/platform/pageGlobals";
import { nameGenerator } from "../../boot/nameGenerator";
import { Platform } from "../../engine/platform/Platform";
import { Channel } from "../../net/Channel";
import { Launcher } from "../login/Launcher";
import { createRole } from "../login/messages";
import { CreateRoleCtrl } from "./CreateRoleCtrl";
import { CreateRoleModel } from "./CreateRoleModel";

const publish = vi.spyOn(Channel.instance, "publish").mockReturnValue();
const box = vi.spyOn(Launcher.instance, "showLostInfo").mockReturnValue();
const model = CreateRoleModel.instance;
/**
 * The second argument of the last publish: name, then sex.
 */
const asked = (): readonly unknown[] => publish.mock.lastCall?.[1] as readonly unknown[];
/**
 * 11002 is neither success nor a full server, so it takes the retry path.
 */
const refuse = (code = 11002): void => CreateRoleCtrl.instance.actorLoginReply([code]);

beforeEach(() => {
  publish.mockClear();
  box.mockClear();
  // The model is a singleton, so attempts would carry over from one test to the next.
  model.resetCreateTime();
  pageGlobals.nameGenerator = nameGenerator;
  vi.spyOn(console, "log").mockReturnValue();
});
afterEach(() => {
  Platform.isWeChat = false;
  Object.assign(miniGameHost, { user: undefined });
});

it.each([
  ["", false],
  ["一二三四五六七", false],
  ["沈 舟", false],
  ["沈_舟", false],
  ["沈１", false],
  ["沈😀", false],
  ["一二三四五六", true],
  ["Abc12", true],
])("judges the name %j: %s", (name, isValid) => expect(model.isValidName(name)).toBe(isValid));

it("asks for eleven names at most, each of them allowed, then gives up", () => {
  model.actorLogin();
  // The first request and ten refusals make eleven requests.
  for (let i = 0; i < 10; i++) {
    refuse();
    expect(model.isValidName(asked()[0] as string)).toBe(true);
  }
  expect([publish.mock.calls.length, box.mock.calls.length]).toEqual([11, 0]);
  // The count now stands at 11, above the limit of 10, so no further request goes out.
  refuse();
  expect(publish).toHaveBeenCalledTimes(11);
  expect(box).toHaveBeenCalledWith("创角失败");
});

it("ends at once on a full server", () => {
  refuse(10012);
  expect(publish).not.toHaveBeenCalled();
  expect(box).toHaveBeenCalledWith("注册人数已满");
});

// Gender "0" becomes sex 1. After a refusal the nickname is passed over, but the gender still
// decides the sex.
it("takes name and gender from WeChat, and the name only once", () => {
  Platform.isWeChat = true;
  Object.assign(miniGameHost, { user: { nickName: "小舟", gender: "0" } });
  model.actorLogin();
  expect(publish).toHaveBeenLastCalledWith(createRole, ["小舟", 1]);
  refuse();
  expect([asked()[0] === "小舟", asked()[1]]).toEqual([false, 1]);
});
