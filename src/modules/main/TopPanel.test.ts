import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { Stage } from "../../engine/stage/Stage";
import { PANEL, WindowConfig, type WindowRow } from "../core/WindowConfig";
import { vipFacts } from "../vip/facts";
import { vipNewFacts } from "../vip_new/facts";
import { TopPanel } from "./TopPanel";

const vipWindows = [104, 367].map((id): WindowRow => [id, PANEL, () => Promise.resolve({}), null, 0, 0]);
const open = (): TopPanel => Stage.instance.addChild(TopPanel.create());

beforeEach(async () => {
  await useTables({});
  Stage.instance.removeChildren();
});

it("shows no badge before its windows are there", () => expect(open().vipBox.visible).toBe(false));

it("shows the paid VIP level, or the free one of who has none", () => {
  WindowConfig.register(vipWindows);
  vi.spyOn(vipNewFacts, "vipLevel").mockReturnValue(12);
  const panel = open();
  const shown = (): unknown[] => [panel.vipBox.visible, panel.vipBtn.skin, panel.vipNum.value];
  expect(shown()).toEqual([true, "top/btn_zjm_vip.png", "12"]);
  vi.spyOn(vipFacts, "vipLevel").mockReturnValue(3);
  GlobalData.dispatcher.event("VIP_UPDATE");
  expect(shown()).toEqual([true, "top/btn_zjm_svip.png", "3"]);
  vi.spyOn(DeviceInfoManager, "isIOSShenhe").mockReturnValue(true);
  GlobalData.dispatcher.event("VIP_UPDATE");
  expect(panel.vipBox.visible).toBe(false);
});

it("keeps the head at the edge of a wide screen", () => {
  CommonConfig.viewWidth = 800;
  const panel = open();
  CommonConfig.viewWidth = 720;
  expect(panel.headContainer.left).toBe(-159);
});
