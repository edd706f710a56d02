/*
 * Drives NpcCtrl's stay timer in the VIP boss's scene by stepping the clock, and counts the calls
 * of a mocked reqEnterScene. The mock leaves the scene as it is, so later steps can start the
 * timer again.
 */
import { afterEach, expect, test, vi } from "vitest";
import { enterWorld, leaveWorld } from "../../../test/world";
import { GlobalData } from "../../base/GlobalData";
import { LocalData } from "../../base/LocalData";
import { timer } from "../../engine/time/Timer";
import { DungeonCtrl } from "../../modules/dungeon/DungeonCtrl";
import { zhizunFacts } from "../../modules/shangyehua/facts";
import { NpcCtrl } from "./NpcCtrl";

const MINUTE = 60_000;

afterEach(() => {
  leaveWorld();
  vi.restoreAllMocks();
});

function skipTreasures(skips: boolean): void {
  LocalData.set("jumpGrathers", skips ? "1" : "0");
  // checkVipBoss reads the setting while handling this event, so it is stored first.
  GlobalData.dispatcher.event("ZD_VIPBOSS_OUT");
}

test("the VIP boss's tomb is left after five minutes, unless the privileged player skips its treasures", async () => {
  await enterWorld([10, 20], { scene: { type: 12 } });
  const leave = vi.spyOn(DungeonCtrl.instance, "reqEnterScene").mockResolvedValue();
  const isPrivileged = vi.spyOn(zhizunFacts, "isActive").mockReturnValue(true);
  NpcCtrl.instance.setup();
  NpcCtrl.instance.enterScene();
  timer.advance(4 * MINUTE);
  skipTreasures(true);
  timer.advance(10 * MINUTE);
  // Switching the skipping off starts a full five minutes anew: four pass quietly and the fifth
  // leaves.
  skipTreasures(false);
  timer.advance(4 * MINUTE);
  expect(leave).not.toHaveBeenCalled();
  timer.advance(MINUTE);
  expect(leave).toHaveBeenCalledOnce();

  // Without the privilege the stored setting has no effect.
  isPrivileged.mockReturnValue(false);
  skipTreasures(true);
  timer.advance(5 * MINUTE);
  expect(leave).toHaveBeenCalledTimes(2);
  NpcCtrl.instance.enterScene();
  NpcCtrl.instance.leaveScene();
  timer.advance(5 * MINUTE);
  expect(leave).toHaveBeenCalledTimes(2);
});
