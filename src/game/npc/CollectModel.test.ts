/*
 * Plays the server for one run of automatic gathering by replacing subscribe and publish of the
 * channel. Requests caught in publish are answered through the handler caught in subscribe. The
 * role ids that were granted, in their order, are the result.
 */
import { afterEach, expect, test, vi } from "vitest";
import { addNpc, enterWorld, leaveWorld, passUntil } from "../../../test/world";
import "../../../test/views";
import { Stage } from "../../engine/stage/Stage";
import { WindowManager } from "../../modules/core/WindowManager";
import { Channel } from "../../net/Channel";
import { GameCenter } from "../GameCenter";
import { gather, gathering } from "../scene/messages";
import { CollectModel } from "./CollectModel";
import { GatherPanel } from "./GatherPanel";
import { NpcCtrl } from "./NpcCtrl";

const [JAR, CHEST] = [6, 7];
const HERB = 8;
/**
 * Role ids, which the gather messages carry; collect takes the table ids above instead.
 */
const [NEAR, FAR, OTHER] = [901, 902, 903];

afterEach(() => {
  leaveWorld();
  vi.restoreAllMocks();
});

test("gathers the nearest first, then the others, as often as it may, and goes on when somebody was faster", async () => {
  const row = { model: 1, funcId: 8, gatherMs: 1000, distance: 100 };
  await enterWorld([10, 20], { tables: { npc: [JAR, CHEST, HERB].map((id) => ({ id, ...row })) } });
  // From column 10 the herb is 2 columns away, the jar 14 and the chest 30: the herb is nearest,
  // but not asked for.
  addNpc(FAR, [40, 20], CHEST);
  addNpc(OTHER, [12, 20], HERB);
  addNpc(NEAR, [24, 20], JAR);
  vi.spyOn(WindowManager.instance, "isOpened").mockReturnValue(true);
  const { instance } = Channel;
  let tellGathering: (body: readonly [number, number, number]) => void = () => {};
  vi.spyOn(instance, "subscribe").mockImplementation((id, caller, handler) => {
    if (id === gathering) tellGathering = (body) => handler.call(caller, body as never);
    return instance;
  });
  // Has to follow the subscribe spy, which catches only handlers registered after it.
  NpcCtrl.instance.setup();
  const panel = Stage.instance.addChild(GatherPanel.create());
  panel.onOpened();
  const gathered: number[] = [];
  let isEmpty = true;
  // The server lets the role gather, and takes away what it has gathered; of what is empty it says nothing.
  vi.spyOn(instance, "publish").mockImplementation(((id: unknown, body: readonly [number, number]) => {
    if (id !== gather) return;
    const [roleId] = body;
    // The first request leaves no entry in gathered, so NEAR gets there only if it is asked for
    // again.
    if (isEmpty) {
      isEmpty = false;
      return;
    }
    gathered.push(roleId);
    tellGathering([roleId, 1, 1000]);
    GameCenter.instance.leaveRole(roleId);
    tellGathering([roleId, 0, 0]);
  }) as typeof instance.publish);

  const done = vi.fn();
  // gatherChanged takes one off after each gathering, 2 to 1 to 0, and at 0 stopCollect calls
  // done.
  CollectModel.instance.setRemainedTime(2);
  CollectModel.instance.collect([JAR, CHEST], done, true);
  passUntil(() => done.mock.calls.length > 0, 60_000);
  expect(gathered).toEqual([NEAR, FAR]);
  expect(CollectModel.instance.isCollecting).toBe(false);
  panel.destroy();
});
