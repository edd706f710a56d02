/*
 * Checks when the phone entry is offered and when the host is asked about a bound phone. Platform
 * flags, the reward check and the version check are replaced, while BindPhoneModel and
 * FuncOpenModel do their real work. Host, bind status and entry are put back before a test,
 * because they outlive it.
 */
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { pageGlobals } from "../../base/platform/pageGlobals";
import { superSdk } from "../../base/platform/sdk/superSdk";
import { Platform } from "../../engine/platform/Platform";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MainCtrl } from "../main/MainCtrl";
import { BIND_PHONE, BindPhoneModel } from "./BindPhoneModel";

const hasReward = vi.spyOn(MainCtrl.instance, "checkHasLoginReward");
const model = BindPhoneModel.instance;

const runOn = (host: "web" | "wechat" | "douyin"): void => {
  Platform.isWeChat = Platform.isRealWeChat = host === "wechat";
  Platform.isDouyin = host === "douyin";
};

beforeAll(() => useTables({ action_open: [{ id: BIND_PHONE, name: "绑定手机" }] }));
beforeEach(() => {
  runOn("web");
  model.resetBindStatus();
  FuncOpenModel.instance.setActionOpen(BIND_PHONE, 1);
});

// In WeChat the bind status decides alone, so the last row is offered without a reward; elsewhere
// it takes a reward, no mini game and no version abroad.
it.each([
  { host: "web", reward: true, out: false, offered: true },
  { host: "web", reward: false, out: false, offered: false },
  { host: "web", reward: true, out: true, offered: false },
  { host: "douyin", reward: true, out: false, offered: false },
  { host: "wechat", reward: false, out: false, offered: true },
] as const)("offers it on $host with a reward $reward, abroad $out: $offered", ({ host, reward, out, offered }) => {
  runOn(host);
  hasReward.mockReturnValue(reward);
  vi.spyOn(DeviceInfoManager, "isOutVersion").mockReturnValue(out);
  expect(model.checkShowBindPhone()).toBe(offered);
});

it("closes the entry once WeChat knows a phone, and asks it only when the entry is open", () => {
  const sdk = new superSdk("test");
  // Answers at once, so the whole chain from the question to the closed entry runs inside
  // updateFunction.
  const ask = vi.spyOn(sdk, "checkBindPhone").mockImplementation((answered) => answered("138"));
  pageGlobals.sdk = sdk;
  model.updateFunction([BIND_PHONE]);
  expect(ask).not.toHaveBeenCalled();
  runOn("wechat");
  model.updateFunction([1, 2]);
  expect(ask).not.toHaveBeenCalled();
  model.updateFunction([BIND_PHONE]);
  expect([model.hasBindPhone(), FuncOpenModel.instance.getFuncIsOpen(BIND_PHONE)]).toEqual([true, false]);
  // The entry is closed by now, so updateFunction returns before it could ask again.
  model.updateFunction([BIND_PHONE]);
  expect(ask).toHaveBeenCalledOnce();
});
