/*
 * Walks the own role towards an NPC and away again, and checks the bubble there: when it comes and
 * goes, what it says, and what a tap does while the price can or can't be paid. Walking means
 * setting the avatar's x and letting the timer run. Requests end in a spy on publish, so the last
 * lines can tell exactly what would have been sent.
 */
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import type { Node } from "../../engine/display/Node";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { LayerManager } from "../../modules/layer/LayerManager";
import { SystemNoticeManager } from "../../modules/notice/SystemNoticeManager";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { vaultlogsFacts } from "../../modules/vaultlogs/facts";
import { Channel } from "../../net/Channel";
import { RoleAvatar } from "../avatar/RoleAvatar";
import { MASTER, NPC, Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { MapUtils } from "../map/MapUtils";
import { unlockMap } from "../scene/messages";
import { createWorld } from "../world/createWorld";
import { NpcBubbleComponent } from "./NpcBubbleComponent";
import type { NpcBubbleUI } from "./ui/NpcBubbleUI";

const GATE_KEEPER = 6;
const COPPER = 90330001;
const MAP = 77;

// The map costs 10 copper and asks for level 5; the NPC notices the player within 200.
beforeAll(() =>
  useTables({
    item_material: [{ id: COPPER, name: "铜钱" }],
    npc: [{ id: GATE_KEEPER, distance: 200 }],
    scene: [{ id: MAP, name: "东原" }],
    scene_group: [{ mapId: MAP, groupId: 1, unlockNpc: GATE_KEEPER, costItem: [[COPPER, 10]], copyLevel: 5 }],
  }),
);
afterAll(() => useTables({}));

it("says near its NPC what a closed map costs, and opens it for who has that and stays", () => {
  const publish = vi.spyOn(Channel.instance, "publish").mockReturnValue();
  createWorld();
  // The map stays closed throughout, so the bubble keeps its reason to appear.
  MapUtils.isUnlockMap = () => false;
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  const owned = vi.spyOn(PlayerModel.instance, "getCurrencyById").mockReturnValue(9);
  vi.spyOn(vaultlogsFacts, "currentLayer").mockReturnValue(5);
  let bubble: NpcBubbleUI | undefined;
  // Catches the bubble when it is first laid on its layer and puts it on the stage instead, where
  // it can be tapped and its parent tells whether it is shown.
  vi.spyOn(LayerManager.instance, "addToMidUILayer").mockImplementation((node: Node) => {
    bubble = Stage.instance.addChild(node) as NpcBubbleUI;
  });

  const own = GameCenter.instance.createRole(PlayerModel.instance.actorId, MASTER);
  const [me, keeper] = [new RoleAvatar(), new RoleAvatar()];
  own.property.set("transform", me.transform);
  const npc = new Role(2);
  for (const [name, value] of [
    ["type", NPC],
    ["occ", GATE_KEEPER],
  ] as const)
    npc.property.set(name, value);
  npc.property.set("avatar", keeper);
  npc.property.set("transform", keeper.transform);
  npc.addComponent(NpcBubbleComponent);
  // The move alone does nothing; the component takes notice when the timer advances.
  const go = (distance: number): void => {
    me.x = distance;
    timer.advance(101);
  };

  me.x = 500;
  npc.enter();
  expect(bubble).toBeUndefined();
  // Exactly 200 still counts as near.
  go(200);
  expect(npc.getComponent(NpcBubbleComponent)?.getTalkStr()).toBe(
    "<span style='color:#f5424f'>铜钱x10</span><br>通关<span style='color:#f5424f'>5</span>号墓解锁东原",
  );
  if (!bubble) throw new Error("no bubble");
  // 9 copper of 10, and being on layer 5 doesn't yet mean that 5 is done: no tick, and the tap
  // only brings the notice.
  expect(bubble.tick.visible).toBe(false);
  tap(bubble.background);
  expect(notice).toHaveBeenCalledWith("铜钱数量不足", true);

  owned.mockReturnValue(10);
  // Layer 6 means that 5 has been passed, so with 10 copper both conditions hold.
  vi.spyOn(vaultlogsFacts, "currentLayer").mockReturnValue(6);
  go(500);
  expect(bubble.parent).toBeNull();
  go(100);
  expect([bubble.tick.visible, bubble.text.plainText]).toEqual([true, "铜钱x10通关5号墓解锁东原"]);

  // The player goes away a second after the tap. Some 2.6 seconds after it nothing has been sent:
  // leaving has called the unlocking off.
  tap(bubble.background);
  timer.advance(1000);
  go(500);
  timer.advance(1500);
  expect(publish).not.toHaveBeenCalled();
  go(100);
  tap(bubble.background);
  // 21 steps of 100 ms make 2.1 seconds. This time the player stays near, and one request goes out
  // with the map's id.
  for (let ms = 0; ms < 2100; ms += 100) timer.advance(100);
  expect(publish.mock.calls).toEqual([[unlockMap, [MAP]]]);
});
