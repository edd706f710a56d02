/*
 * Checks the top panel on a stage: its VIP badge, the place of the head, and the shade over fallen
 * companions. Before each test the tables are reset and the stage is emptied. The tests then set
 * facts, models or the view's width, and send events or advance the timer so that the panel takes
 * notice.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { PARTNER, PET } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { SceneRoleModel } from "../../game/scene/SceneRoleModel";
import { PANEL, WindowConfig, type WindowRow } from "../core/WindowConfig";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { vipNewFacts } from "../vip_new/facts";
import { TopPanel } from "./TopPanel";

/**
 * The loaders give empty objects, which is enough because the badge asks only whether its window
 * can be opened.
 */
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
  // As soon as vipFacts gives a level, that level wins: the badge changes from 12 to 3 and takes
  // the other skin.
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
  // Set back before the check, so that a failure doesn't leave 800 to later tests. The panel keeps
  // what it worked out on opening: -((800 - 720) / 2 + 119) = -159.
  CommonConfig.viewWidth = 720;
  expect(panel.headContainer.left).toBe(-159);
});

it("lays who has fallen of the companions in the shade, with the seconds until he is back", () => {
  const [partner, pet] = [PARTNER, PET].map((type, i) => GameCenter.instance.createRole(9000 + i, type));
  partner?.property.set("groupType", 2);
  const { actorId } = PlayerModel.instance;
  SceneRoleModel.instance.addPlayerPartners(actorId, 9000);
  const panel = open();
  // The slots follow their roles in a deferred call, so time has to pass before the second one
  // knows the partner of groupType 2.
  timer.advance(16);
  SceneRoleModel.instance.addPlayerPet(actorId, 9001);
  PlayerModel.instance.setPartnerReliveTimeByRole(9000, GlobalData.serverTime + 4500);
  partner?.property.set("died", true);
  const shade = (): unknown[] => [panel.head1, panel.head2, panel.head4].map(({ cdClicle }) => cdClicle.visible);
  // The 4500 ms that are left come out as 5 seconds.
  expect([shade(), panel.head2.txtCd.text]).toEqual([[false, true, false], "5"]);
  partner?.property.set("died", false);
  // The pet joined after the slots were last matched, so they are matched once more before it
  // falls.
  GlobalData.dispatcher.event("SCENE_ADD_HUMANS");
  timer.advance(16);
  pet?.property.set("died", true);
  expect(shade()).toEqual([false, false, true]);
});
