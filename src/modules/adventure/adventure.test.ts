/*
 * Tests two things about adventures: how drops are gathered into stacks for the list, and how a
 * new adventure is announced by a notice and by an arrow on its entry. The tests work on the real
 * singletons and a shared stage, so each one takes its view away at the end. Time passes only
 * through timer.advance.
 */
import { afterAll, beforeAll, expect, it } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { SceneModel } from "../../game/scene/SceneModel";
import { LayerManager } from "../layer/LayerManager";
import { EnterItem } from "../main/EnterItem";
import { VaultLogsModel } from "../vaultlogs/VaultLogsModel";
import { AdventureModel } from "./AdventureModel";
import { AdventureMonsterPanel } from "./AdventureMonsterPanel";

const [STONE, SCROLL] = [10120001, 20230001];
const [FIELD, COPY] = [1001, 2071];

beforeAll(async () => {
  const scene = [{ id: FIELD }, { id: COPY, type: 7 }];
  // The stack size of 99 is what splits the stones below, and type 7 sets the copy apart from the
  // field.
  await useTables({ scene, item_material: [STONE, SCROLL].map((id) => ({ id, stack: 99 })) });
  LayerManager.instance.init();
});
afterAll(() => useTables({}));

it("lists what drops, stacks filled up first, until the player has left", () => {
  const model = AdventureModel.instance;
  const panel = Stage.instance.addChild(AdventureMonsterPanel.create());
  for (const [id, count] of [
    [STONE, 95],
    [SCROLL, 1],
    [STONE, 10],
  ] as const)
    model.addDropItem([id, count, 0, null]);
  model.dropItemsUpdated = true;
  // Takes the last child for the list, so this fails if the panel adds another child after it. The
  // 95 and 10 stones make 105, shown as a full 99 in the first place and the remaining 6 behind
  // the scroll.
  const shown = (panel.getChildAt(panel.numChildren - 1) as unknown as { datas: readonly (readonly number[])[] }).datas;
  expect(shown.map(([id, count]) => [id, count])).toEqual([
    [STONE, 99],
    [SCROLL, 1],
    [STONE, 6],
  ]);
  model.clearDrops();
  expect(model.dropItems).toEqual([]);
  panel.destroy();
});

it("announces a new adventure on the field, which flies to its entry; an arrow stays until it has been looked at", () => {
  const model = VaultLogsModel.instance;
  const notices = LayerManager.instance.getLayerById(5);
  const entry = EnterItem.create();
  entry.data = 148;
  // Counted before any event, so that the arrow shows up as one child more.
  const bare = entry.numChildren;
  const find = (mapId: number): number | undefined => {
    SceneModel.instance.setEnterSceneInfo([mapId, 0, 0, 1, 0, 0]);
    model.eventList = [[7, 0, 1, 0, 1, 0, 0, 0]];
    model.updateAdventureEvent([[7, 0, 1, 0, 1, 0, 0, 0], 0, 1]);
    return notices?.numChildren;
  };
  Stage.instance.addChild(entry);
  // In a copy no notice appears, yet the entry already has its arrow.
  expect([find(COPY), entry.numChildren - bare]).toEqual([0, 1]);
  expect(find(FIELD)).toBe(1);
  // After these 3900 ms the notice has gone from its layer, while the arrow waits for notesRead.
  for (const ms of [400, 3000, 500]) timer.advance(ms);
  expect(notices?.numChildren).toBe(0);
  model.notesRead();
  expect(entry.numChildren).toBe(bare);
  entry.removeSelf();
  // With the entry off the stage, not even the field brings a notice.
  expect(find(FIELD)).toBe(0);
  entry.destroy();
});
