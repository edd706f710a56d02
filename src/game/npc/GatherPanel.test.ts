/*
 * Checks what a tap on the panel and the arrival at an NPC each set off, with spies on the
 * outgoing calls. Each test gets a world with a jar and a portal and a new panel; show opens it
 * for a role, and trigger imitates the arrival. NpcModel and the channel are shared instances, so
 * flags are set before a test and spies removed after it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { addNpc, enterWorld, FIELD, leaveWorld } from "../../../test/world";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { DungeonCtrl } from "../../modules/dungeon/DungeonCtrl";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { Channel } from "../../net/Channel";
import { gather } from "../scene/messages";
import { CollectModel } from "./CollectModel";
import { GatherPanel } from "./GatherPanel";
import { NpcModel } from "./NpcModel";

const [JAR, PORTAL, CHEST] = [6, 7, 8];
const [JAR_ROLE, PORTAL_ROLE, CHEST_ROLE] = [901, 902, 903];

let panel: GatherPanel;

beforeEach(async () => {
  await enterWorld([10, 20], {
    tables: {
      npc: [
        { id: JAR, model: 1, funcId: 8, gatherMs: 3000 },
        { id: PORTAL, model: 1, funcId: 13, portal: [88, 4, 5] },
      ],
    },
  });
  addNpc(JAR_ROLE, [12, 20], JAR);
  addNpc(PORTAL_ROLE, [14, 20], PORTAL);
  Object.assign(NpcModel.instance, { isTriggerNew: false, isGathering: false });
  panel = GatherPanel.create();
});
afterEach(() => {
  panel.destroy();
  leaveWorld();
  vi.restoreAllMocks();
});

function show(roleId: number): void {
  panel.setOpenParamInterface(roleId);
  Stage.instance.addChild(panel);
  panel.onOpened();
}

function trigger(roleId: number): void {
  // The event carries no data, so the model has to be filled before it is raised.
  Object.assign(NpcModel.instance, { triggeredNpcId: roleId, isTriggerNew: true });
  GlobalData.dispatcher.event("SCENE_TRIGGERED_NPC_UPDATE");
}

test("nearness only shows the button, a tap sends the role, and gathering begins when it has arrived", () => {
  const sent = vi.spyOn(Channel.instance, "publish").mockReturnValue();
  const gatherings = (): unknown[] => sent.mock.calls.flatMap(([id, body]) => (id === gather ? [body] : []));
  show(JAR_ROLE);
  panel.event("click");
  // The target is named by type 3 and the table id 6, whereas the gather message below carries the
  // role id 901.
  expect([PlayerModel.instance.selectTargetType, PlayerModel.instance.selectTargetId]).toEqual([3, JAR]);
  expect(gatherings()).toEqual([]);
  trigger(JAR_ROLE);
  expect(gatherings()).toEqual([[JAR_ROLE, 0]]);
});

test("on the last of the nine floors a tap gathers the chest that the button is for, not the one of before", async () => {
  await useTables({
    scene: [{ id: FIELD, res: FIELD, type: 14 }],
    npc: [{ id: CHEST, model: 1 }],
    scene_copy_nine: [{ floor: 9, gatherMs: 5000 }],
  });
  const sent = vi.spyOn(Channel.instance, "publish").mockReturnValue();
  addNpc(CHEST_ROLE, [16, 20], CHEST);
  // With the jar as the last NPC triggered, a tap that went by the model would send 901 and not
  // 903.
  NpcModel.instance.triggeredNpcId = JAR_ROLE;
  show(CHEST_ROLE);
  panel.event("click");
  expect(sent.mock.calls).toContainEqual([gather, [CHEST_ROLE, 0]]);
  // Who was sent there begins on arrival.
  sent.mockClear();
  CollectModel.instance.collect([CHEST]);
  trigger(CHEST_ROLE);
  // The calls were cleared after the tap, so its message cannot satisfy this check.
  expect(sent.mock.calls).toContainEqual([gather, [CHEST_ROLE, 0]]);
  // Takes away the timer and the listener that collect has set up.
  CollectModel.instance.stopCollect();
});

test("a portal takes the player away; an NPC that has gone leaves nothing to tap", () => {
  const enter = vi.spyOn(DungeonCtrl.instance, "reqEnterScene").mockResolvedValue();
  show(PORTAL_ROLE);
  expect(panel.descTxt.text).toBe("点击传送");
  trigger(PORTAL_ROLE);
  // Of the row's portal [88, 4, 5] the first number is passed alone and the other two as a pair.
  expect(enter).toHaveBeenCalledWith(88, 1, [], true, [4, 5], false);
  expect(panel.visible).toBe(false);

  trigger(999);
  expect(panel.parent).toBeNull();
  // A tap that still chose an NPC would turn this 1 into 3.
  PlayerModel.instance.selectTarget(1, -1);
  panel.event("click");
  timer.advance(16);
  expect(PlayerModel.instance.selectTargetType).toBe(1);
});
