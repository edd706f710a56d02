import { afterAll, beforeAll, expect, it } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { AdventureModel } from "./AdventureModel";
import { AdventureMonsterPanel } from "./AdventureMonsterPanel";

const [STONE, SCROLL] = [10120001, 20230001];

beforeAll(() => useTables({ item_material: [STONE, SCROLL].map((id) => ({ id, stack: 99 })) }));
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
